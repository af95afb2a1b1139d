import { useState } from 'react';
import { OutlinedButton } from '../../../components/fields/OutlinedFields';
import { WheelSheet } from '../../../components/pickers/WheelSheet';

interface Props<Key> {
  name: string;
  options: readonly { key: Key; label: string }[];
  selectedKey: Key;
  onChange: (key: Key) => void;
}

/** A condition that is chosen with a wheel. */
export function WheelField<Key>({ name, options, selectedKey, onChange }: Props<Key>) {
  const [isOpen, setOpen] = useState(false);
  const selected = Math.max(
    options.findIndex(({ key }) => key === selectedKey),
    0,
  );
  return (
    <>
      <OutlinedButton name={name} text={options[selected]?.label ?? ''} onPress={() => setOpen(true)} />
      <WheelSheet
        isVisible={isOpen}
        title={name}
        wheels={[{ name, items: options.map(({ label }) => label), selected }]}
        onCancel={() => setOpen(false)}
        onConfirm={([index = 0]) => {
          const option = options[index];
          if (option) onChange(option.key);
          setOpen(false);
        }}
      />
    </>
  );
}
