import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';

/** Memos that weigh more than this are cut to so many characters. */
const [HEAVIEST, KEPT] = IS_SMALLER_DEVICE ? [48, 32] : [60, 40];

/** Chinese characters are half as wide again as letters. */
const weightOf = (memo: string) =>
  Math.floor(memo.split('').reduce((sum, unit) => sum + (unit.charCodeAt(0) < 256 ? 1 : 1.5), 0));

/** The beginning of a memo that is too long for two lines; null for one that fits. */
export const cutMemo = (memo: string) =>
  // A cut in the middle of an emoji would leave half of it.
  weightOf(memo) > HEAVIEST ? memo.slice(0, KEPT).replace(/[\uD800-\uDBFF]$/, '') : null;
