import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { Sheet } from './Sheet';
import { Wheel } from './Wheel';

interface WheelOfSheet {
  /** What a screen reader calls the wheel. */
  name: string;
  items: readonly string[];
  selected: number;
}

interface Props {
  isVisible: boolean;
  title?: string;
  wheels: readonly WheelOfSheet[];
  onCancel: () => void;
  /** Takes the chosen position of each wheel. */
  onConfirm: (selected: number[]) => void;
}

/** A sheet of wheels side by side. It opens on what its owner holds each time. */
export const WheelSheet = ({ isVisible, ...props }: Props) => (isVisible ? <OpenSheet {...props} /> : null);

function OpenSheet({ title, wheels, onCancel, onConfirm }: Omit<Props, 'isVisible'>) {
  const [selected, setSelected] = useState(wheels.map((wheel) => wheel.selected));
  return (
    <Sheet
      title={title}
      name={wheels[0]?.name}
      confirmText={I18n.t('common.complete')}
      onCancel={onCancel}
      onConfirm={() => onConfirm(selected)}
    >
      <View style={styles.wheels}>
        {wheels.map(({ name, items }, at) => (
          <Wheel
            key={name}
            name={name}
            items={items}
            selected={selected[at] ?? 0}
            onSelect={(index) =>
              setSelected((others) => others.map((other, position) => (position === at ? index : other)))
            }
          />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', paddingHorizontal: 48 } });
