export interface SwitchProps {
  /** What a screen reader calls it; usually the text beside it. */
  name: string;
  value: boolean;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
}
