/*
 * Shows the present choice of a picker row and opens a wheel or a list to change it, as `isWheel`
 * says. Both end in `choose`, which reports the option's key, not its label, and closes the sheet.
 */
import { useState } from 'react';
import { RowChoice } from '../fields/SettingRow';
import { SelectSheet } from '../pickers/SelectSheet';
import { WheelSheet } from '../pickers/WheelSheet';
import { color } from '../theme';
import type { PickerRow } from './formRows';

interface Props {
  row: PickerRow;
  value: string;
  isMissing: boolean;
  onChange: (value: string) => void;
}

/** A choice from a sheet. */
export function ChoiceField({ row, value, isMissing, onChange }: Props) {
  const { label, options, text = '', placeholder, isWheel = false } = row;
  const [isOpen, setOpen] = useState(false);
  // This is -1 when no option has the key: `options[-1]` is undefined, so the row falls back to
  // `text`, and `Math.max` starts the wheel at 0.
  const at = options.findIndex(({ key }) => key === value);
  // With empty `options` the wheel's index finds nothing, so the sheet closes without reporting a
  // change.
  const choose = (option?: (typeof options)[number]) => {
    if (option) onChange(option.key);
    setOpen(false);
  };
  const close = () => setOpen(false);
  return (
    <>
      <RowChoice
        name={label}
        value={options[at]?.label ?? text}
        placeholder={placeholder}
        hintColor={color.primary}
        isMissing={isMissing}
        onPress={() => setOpen(true)}
      />
      <WheelSheet
        isVisible={isOpen && isWheel}
        title={label}
        wheels={[{ name: label, items: options.map((option) => option.label), selected: Math.max(at, 0) }]}
        onCancel={close}
        onConfirm={([chosen = 0]) => choose(options[chosen])}
      />
      {isOpen && !isWheel && (
        <SelectSheet name={label} data={options} selectedKey={value} onSelect={choose} onCancel={close} />
      )}
    </>
  );
}
