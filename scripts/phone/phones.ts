/** A common phone of each kind: its screen, what the system takes above and below, and the keyboard with that. */
export const phones = {
  android: { width: 360, height: 780, top: 24, bar: 48, keyboard: 300, language: 'zh_TW' },
  ios: { width: 390, height: 844, top: 47, bar: 34, keyboard: 330, language: 'en_US' },
};

export interface Task {
  os: keyof typeof phones;
  /** Where the demo service answers. */
  url: string;
  /** The share of the sections to walk through: this one of so many. */
  part: number;
  parts: number;
  /** Where the drawn screens go. */
  folder: string;
}

/** What one walk has to do. */
export const readTask = () => JSON.parse(String(process.env.PHONE)) as Task;

/** What the app has drawn, as data. */
export interface Drawn {
  type: string;
  style: Record<string, string | number | undefined>;
  contentStyle?: Drawn['style'];
  label?: string;
  canPress?: boolean;
  isField?: boolean;
  isHorizontal?: boolean;
  isMultiline?: boolean;
  lines?: number;
  growsForKeyboard?: boolean;
  isUntouched?: boolean;
  children: (Drawn | string)[];
}

/** One state of a screen. */
export interface State {
  /** How it was reached. */
  name: string;
  tree: Drawn[];
  /** The same with the keyboard, where something can be typed. */
  withKeyboard?: Drawn[];
}
