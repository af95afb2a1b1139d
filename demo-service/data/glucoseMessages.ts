import { daysAgo } from './daysAgo';

/** Pushed to everybody who keeps a glucose diary. */
export const createGlucoseMessages = () =>
  [
    {
      pushTitle: '飯後血糖偏高，試試飯後散步',
      pushContent: '<p>過去一週有幾次飯後血糖偏高。飯後散步 15 分鐘，有助於血糖平穩。</p>',
      days: 1,
    },
    {
      pushTitle: '本週的血糖紀錄',
      pushContent: '<p>您這週有五天完成了血糖紀錄，請繼續保持！</p>',
      days: 4,
    },
  ].map(({ days, ...message }, index) => ({
    ...message,
    detailId: 901 + index,
    pushId: 801 + index,
    pushTime: daysAgo(days, 'YYYY-MM-DDTHH:mm:ssZ'),
    isViewed: false,
    pushArticleId: null,
    pushArticleSrc: null,
    pushActivityId: null,
    pushMode: null,
    questionnaireRecordPair: [],
    eMailApendFile: '',
  }));
