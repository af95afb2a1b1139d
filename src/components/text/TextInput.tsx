import type { ComponentPropsWithRef } from 'react';
import { TextInput as SystemTextInput } from 'react-native';

/** An input at the size the app gives it, whatever font scale the phone is set to. */
export const TextInput = (props: ComponentPropsWithRef<typeof SystemTextInput>) => (
  <SystemTextInput allowFontScaling={false} {...props} />
);
