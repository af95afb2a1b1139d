import { I18n } from './I18n';

/** Names that only screen readers say, for what shows no text of its own. */
const names = {
  year: { 'zh-TW': '年', 'zh-CN': '年', en: 'Year' },
  month: { 'zh-TW': '月', 'zh-CN': '月', en: 'Month' },
  date: { 'zh-TW': '日', 'zh-CN': '日', en: 'Day' },
  hour: { 'zh-TW': '時', 'zh-CN': '时', en: 'Hour' },
  minute: { 'zh-TW': '分', 'zh-CN': '分', en: 'Minute' },
  feet: { 'zh-TW': '英尺', 'zh-CN': '英尺', en: 'Feet' },
  inches: { 'zh-TW': '英吋', 'zh-CN': '英寸', en: 'Inches' },
  clear: { 'zh-TW': '清除', 'zh-CN': '清除', en: 'Clear' },
  required: { 'zh-TW': '必填', 'zh-CN': '必填', en: 'Required' },
  logout: { 'zh-TW': '登出', 'zh-CN': '登出', en: 'Log out' },
  showPassword: { 'zh-TW': '顯示密碼', 'zh-CN': '显示密码', en: 'Show password' },
  menu: { 'zh-TW': '選單', 'zh-CN': '菜单', en: 'Menu' },
  more: { 'zh-TW': '更多', 'zh-CN': '更多', en: 'More' },
  green: { 'zh-TW': '綠燈', 'zh-CN': '绿灯', en: 'Green light' },
  orange: { 'zh-TW': '橘燈', 'zh-CN': '橘灯', en: 'Orange light' },
  red: { 'zh-TW': '紅燈', 'zh-CN': '红灯', en: 'Red light' },
  abnormal: { 'zh-TW': '異常', 'zh-CN': '异常', en: 'Abnormal' },
  undo: { 'zh-TW': '還原', 'zh-CN': '还原', en: 'Undo' },
  today: { 'zh-TW': '今天', 'zh-CN': '今天', en: 'Today' },
  reserved: { 'zh-TW': '已預約', 'zh-CN': '已预约', en: 'Booked' },
  special: { 'zh-TW': '特殊日', 'zh-CN': '特殊日', en: 'Special day' },
  loading: { 'zh-TW': '載入中', 'zh-CN': '加载中', en: 'Loading' },
  syncing: { 'zh-TW': '同步中', 'zh-CN': '同步中', en: 'Syncing' },
  explained: { 'zh-TW': '說明', 'zh-CN': '说明', en: 'Explanation' },
  unread: { 'zh-TW': '有未讀', 'zh-CN': '有未读', en: 'unread' },
  notRead: { 'zh-TW': '未讀', 'zh-CN': '未读', en: 'Unread' },
  markRead: { 'zh-TW': '標示為已讀', 'zh-CN': '标记为已读', en: 'Mark as read' },
  previous: { 'zh-TW': '上一頁', 'zh-CN': '上一页', en: 'Earlier' },
  next: { 'zh-TW': '下一頁', 'zh-CN': '下一页', en: 'Later' },
  previousImage: { 'zh-TW': '上一張影像', 'zh-CN': '上一张影像', en: 'Previous image' },
  nextImage: { 'zh-TW': '下一張影像', 'zh-CN': '下一张影像', en: 'Next image' },
};

export const spoken = (name: keyof typeof names) => names[name][I18n.locale];
