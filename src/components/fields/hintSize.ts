import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { text } from '../theme';

/** The long hints of English would be cut beside their labels on the narrowest phones. */
export const hintSize = (hint: string, value?: string | null) =>
  IS_SMALLER_DEVICE && !value && hint.length > 16 && text.caption;
