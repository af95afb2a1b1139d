import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RowInput } from '../../../components/fields/SettingRow';

/** Its text stands at the edge of the row, and beside the name while somebody types. */
export function ContactUsTextInput({ onFocus, onBlur, ...input }: ComponentProps<typeof RowInput>) {
  const [isFocused, setFocused] = useState(false);
  return (
    <RowInput
      clearButtonMode="while-editing"
      {...input}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={isFocused && styles.typing}
    />
  );
}

const styles = StyleSheet.create({ typing: { textAlign: 'left' } });
