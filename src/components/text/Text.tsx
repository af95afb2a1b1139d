import { Text as SystemText, type TextProps } from 'react-native';

/** Text at the size the app gives it, whatever font scale the phone is set to. */
export const Text = (props: TextProps) => <SystemText allowFontScaling={false} {...props} />;
