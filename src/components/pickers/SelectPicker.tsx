import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { OptionSheetProps } from './OptionSheet';
import { Opener } from '../touch/Opener';
import { type OptionLooks, type PickerOption, SelectSheet } from './SelectSheet';

interface Props<Option extends PickerOption> extends Omit<OptionSheetProps, 'name' | 'onCancel'>, OptionLooks {
  data: readonly Option[];
  /** Key of the option to begin with. Another one moves the mark, also back; the same one leaves it on the choice. */
  initValue?: Option['key'] | null;
  /** Takes the whole option, before the sheet closes. */
  onChange?: (option: Option) => void;
  /** What a screen reader calls the sheet, and a face without text. */
  name?: string;
  /** Look of the face's pressable area. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The face: a press on it opens the options. */
  children: ReactNode;
}

/** Lets people choose one option from a sheet. */
export function SelectPicker<Option extends PickerOption>({
  data,
  initValue = '',
  onChange,
  name,
  style,
  containerStyle,
  children,
  ...sheet
}: Props<Option>) {
  const [isOpen, setOpen] = useState(false);
  const [{ given, selected }, setKeys] = useState({ given: initValue, selected: initValue });
  if (initValue !== given) setKeys({ given: initValue, selected: initValue });

  const close = () => setOpen(false);
  const select = (option: Option) => {
    onChange?.(option);
    setKeys({ given, selected: option.key });
    close();
  };
  return (
    <View style={containerStyle}>
      <Opener accessibilityRole="button" accessibilityLabel={name} onPress={() => setOpen(true)} style={style}>
        {children}
      </Opener>
      {isOpen && (
        <SelectSheet {...sheet} name={name} data={data} selectedKey={selected} onSelect={select} onCancel={close} />
      )}
    </View>
  );
}
