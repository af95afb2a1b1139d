import { Platform } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { DatabaseClosed } from './DatabaseFile';

const FULL = {
  'zh-TW': '儲存空間已滿，無法保存健康資料。請先清出一些空間，再重新啟動應用程式。',
  'zh-CN': '存储空间已满，无法保存健康数据。请先清理出一些空间，再重新启动应用程序。',
  en: 'Storage is full, so your health data can’t be kept. Please free up some space and restart the app.',
};

// In browsers the file belongs to one tab at a time, and some give private windows none at all.
const TEXTS = Platform.select({
  web: {
    'zh-TW': '健康資料正在另一個分頁中使用。請關閉那個分頁，再重新整理本頁。若沒有其他分頁，請離開私密瀏覽。',
    'zh-CN': '健康数据正在另一个标签页中使用。请关闭那个标签页，再刷新本页。若没有其他标签页，请离开隐私浏览。',
    en: 'Your health data are in use in another tab. Please close it and reload this page. If there is none, please leave private browsing.',
  },
  default: {
    'zh-TW': '無法開啟健康資料，請重新啟動應用程式。',
    'zh-CN': '无法打开健康数据，请重新启动应用程序。',
    en: 'Your health data can’t be opened. Please restart the app.',
  },
});

const isFull = (error: unknown) => error instanceof DatabaseClosed && String(error.cause).includes('disk is full');

/** What people can do when the health data on their device can't be opened. */
export const openingNotice = (error: unknown) => (isFull(error) ? FULL : TEXTS)[I18n.locale];
