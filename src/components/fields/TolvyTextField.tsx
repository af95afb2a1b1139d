import { Linking, type StyleProp, type TextStyle, TouchableOpacity } from 'react-native';
import { FieldFrame, type FieldLooks, fieldStyles } from './FieldFrame';
import { Text } from '../text/Text';
import { color, ringRoom } from '../theme';

interface Props extends FieldLooks {
  /** The label. */
  name?: string;
  value?: string | number | null;
  /** Look of the value. */
  labelTxtStyle?: StyleProp<TextStyle>;
  /** Cuts a long value; by default it shows whole. */
  numberOfLines?: number;
  /** Makes the value a link that dials it. */
  isTel?: boolean;
}

// Asking first whether the phone can dial fails on Androids that could.
const dial = (number: string) =>
  Linking.openURL(`tel:${number.replaceAll('-', '')}`).catch((error: unknown) =>
    console.warn('Phone number is not available', error),
  );

/** A labelled value that can't be changed. */
export function TolvyTextField({ name = '', value, labelTxtStyle, numberOfLines, isTel = false, ...looks }: Props) {
  const shown = String(value ?? '');
  const text = (
    <Text numberOfLines={numberOfLines} style={[fieldStyles.value, isTel && { color: color.primary }, labelTxtStyle]}>
      {shown}
    </Text>
  );
  return (
    <FieldFrame {...looks} name={name} isReadOnly>
      {isTel && shown ? (
        <TouchableOpacity accessibilityRole="link" onPress={() => dial(shown)} style={ringRoom}>
          {text}
        </TouchableOpacity>
      ) : (
        text
      )}
    </FieldFrame>
  );
}
