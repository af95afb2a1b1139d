import { Platform } from 'react-native';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { DatabaseClosed } from './DatabaseFile';

// In browsers the file belongs to one tab at a time, and some give private windows none at all.
const CLOSED = Platform.select<TextKey>({
  web: 'warnMsg.healthDataInOtherTab',
  default: 'warnMsg.healthDataClosed',
});

const REASONS: [words: string, notice: TextKey][] = [
  ['disk is full', 'warnMsg.storageFull'],
  ['The code of the database', 'warnMsg.healthDataNotLoaded'],
];

/** What people can do when the health data on their device can't be opened. */
export function openingNotice(error: unknown) {
  const reason = error instanceof DatabaseClosed ? String(error.cause) : '';
  return I18n.t(REASONS.find(([words]) => reason.includes(words))?.[1] ?? CLOSED);
}
