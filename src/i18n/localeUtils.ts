import { I18n } from './I18n';

export const IS_EN = I18n.locale === 'en';

/** Between texts that are put together: Chinese sets them side by side. */
export const BLANK = IS_EN ? ' ' : '';

/** The name to show for a source of vital signs; an unknown source keeps its own. */
export const transferSourceName = (name: string) => I18n.find(`sourceName.${name}`, name);
