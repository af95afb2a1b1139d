import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '../../../components/text/TextInput';
import { color } from '../../../components/theme';

interface Props extends ComponentProps<typeof TextInput> {
  placeholder: string;
  /** A button inside the field, at its right. */
  button?: ReactNode;
}

/** A field of the login pages: white on the gradient. */
export function LoginField({ button, editable = true, onFocus, onBlur, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.box, !editable && styles.fixed, isFocused && styles.focused]}>
      <TextInput
        accessibilityLabel={input.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        editable={editable}
        placeholderTextColor="rgba(255,255,255,0.75)"
        {...input}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={styles.input}
      />
      {button}
    </View>
  );
}

export const loginStyles = StyleSheet.create({
  /** White pill with blue text, the one filled button of a login page. */
  button: {
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: color.white,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  buttonText: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: color.primary, textAlign: 'center' },
  buttonOff: { color: color.off },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: 15, lineHeight: 22, color: color.white, textAlign: 'center' },
  form: { padding: 16, gap: 16 },
});

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: color.white,
  },
  focused: { boxShadow: '0 0 0 1px #fff' },
  fixed: { backgroundColor: 'rgba(255,255,255,0.15)' },
  input: { flex: 1, minWidth: 0, height: 42, paddingHorizontal: 20, fontSize: 16, color: color.white },
});
