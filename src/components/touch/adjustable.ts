import { type AccessibilityActionEvent, Platform } from 'react-native';

interface Props {
  /** What a screen reader calls it. */
  name: string;
  value: number;
  min: number;
  max: number;
  /** What it says of the value. */
  text: string;
  onStep: (distance: 1 | -1) => void;
}

/** Makes a view one control whose value people step through with a screen reader. */
export const adjustable = ({ name, value, min, max, text, onStep }: Props) => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  accessibilityLabel: name,
  ...(Platform.OS === 'web'
    ? { 'aria-valuemin': min, 'aria-valuemax': max, 'aria-valuenow': value, 'aria-valuetext': text }
    : {
        // Of numbers phones would say how many percent they are.
        accessibilityValue: { text },
        // iPhones have both steps of their own, and would offer these beside them.
        accessibilityActions: Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined,
        onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
          onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
      }),
});
