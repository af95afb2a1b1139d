import { Platform } from 'react-native';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { DatabaseClosed, isCodeMissing } from './DatabaseFile';

// In browsers the file belongs to one tab at a time, and some give private windows none at all.
const CLOSED = Platform.select<TextKey>({
  web: 'warnMsg.healthDataInOtherTab',
  default: 'warnMsg.healthDataClosed',
});

/** What people can do when the health data on their device can't be opened. */
export function openingNotice(error: unknown) {
  if (!(error instanceof DatabaseClosed)) return I18n.t(CLOSED);
  if (isCodeMissing(error)) return I18n.t('warnMsg.healthDataNotLoaded');
  return I18n.t(String(error.cause).includes('disk is full') ? 'warnMsg.storageFull' : CLOSED);
}
