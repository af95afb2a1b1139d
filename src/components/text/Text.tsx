import type { ComponentPropsWithRef } from 'react';
import { Text as SystemText } from 'react-native';

/** Text at the size the app gives it, whatever font scale the phone is set to. */
export const Text = (props: ComponentPropsWithRef<typeof SystemText>) => (
  <SystemText allowFontScaling={false} {...props} />
);
