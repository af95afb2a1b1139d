import { Platform } from 'react-native';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { DatabaseClosed } from './DatabaseFile';

// In browsers the file belongs to one tab at a time, and some give private windows none at all.
const CLOSED = Platform.select<TextKey>({
  web: 'warnMsg.healthDataInOtherTab',
  default: 'warnMsg.healthDataClosed',
});

const isFull = (error: unknown) => error instanceof DatabaseClosed && String(error.cause).includes('disk is full');

/** What people can do when the health data on their device can't be opened. */
export const openingNotice = (error: unknown) => I18n.t(isFull(error) ? 'warnMsg.storageFull' : CLOSED);
