/*
 * Turns short templates into the questionnaires a member has been assigned. GIVEN picks the
 * templates by account id, and an account without an entry there gets an empty list. assign then
 * gives each one its position, a ticket and its dates, counted back from today.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { perMember } from '../service';
import type { Member } from './members';

export const CATEGORIES = { HEALTH: '健康檢查', WORK: '職場健康', VACCINE: '預防接種' };
type Category = keyof typeof CATEGORIES;

/** A questionnaire that the company asks a member to answer. */
export interface AssignedQuestionnaire {
  /**
   * Starts at 1, by position in the member's list.
   */
  index: number;
  /** Opens its page without a login, so nobody can guess it. */
  ticket: string;
  category: Category;
  questionnaireName: string;
  relationMemo: string | null;
  /**
   * The label of the category unless the template gives its own, which may be null.
   */
  title: string | null;
  /**
   * An ISO time, or null. Even an answered questionnaire may lack it.
   */
  recordTime: string | null;
  /**
   * Milliseconds since 1970.
   */
  modifiedTime: number;
  answer: boolean;
}

const nextYear = dayjs().year() + 1;

/**
 * Only assign reads days and time: it takes them out, so they never reach the finished row.
 */
type Given = Pick<AssignedQuestionnaire, 'category' | 'questionnaireName'> &
  Partial<AssignedQuestionnaire> & { days: number; time: string };

/** The latest first. Some lack what others tell. */
const DOZEN: Given[] = [
  {
    category: 'HEALTH',
    questionnaireName: `${nextYear} 年度員工健檢前問卷`,
    days: 1,
    time: '09:00',
    relationMemo: '請於健檢三天前填寫',
  },
  { category: 'WORK', questionnaireName: '工作壓力與過勞自我評估', days: 7, time: '10:30' },
  {
    category: 'VACCINE',
    questionnaireName: '流感疫苗接種意願調查',
    days: 34,
    time: '12:26:41',
    relationMemo: '臺北總公司',
    answer: true,
  },
  { category: 'WORK', questionnaireName: '肌肉骨骼症狀調查表', days: 77, time: '17:03:12', answer: true },
  { category: 'WORK', questionnaireName: '居家辦公環境檢核表', days: 96, time: '08:45', title: null },
  { category: 'HEALTH', questionnaireName: '睡眠品質量表', days: 120, time: '21:10:05', answer: true },
  {
    category: 'HEALTH',
    questionnaireName: '代謝症候群追蹤問卷',
    days: 151,
    time: '13:20:00',
    relationMemo: '第二次追蹤',
    answer: true,
  },
  { category: 'VACCINE', questionnaireName: 'B 型肝炎抗體檢測意願調查', days: 180, time: '11:00' },
  {
    category: 'WORK',
    questionnaireName: '視力與螢幕作業評估',
    days: 214,
    time: '15:42:30',
    answer: true,
    recordTime: null,
  },
  {
    category: 'HEALTH',
    questionnaireName: '健康促進活動滿意度調查',
    days: 247,
    time: '16:05:18',
    relationMemo: '晴川健走月',
    title: null,
    answer: true,
  },
  { category: 'WORK', questionnaireName: '人因性危害預防問卷', days: 290, time: '09:30:00', answer: true },
  {
    category: 'HEALTH',
    questionnaireName: '新進員工健康狀況調查',
    days: 340,
    time: '10:00:00',
    relationMemo: '到職時填寫',
    answer: true,
  },
];

const assign = ({ days, time, ...given }: Given, index: number): AssignedQuestionnaire => {
  // Without a zone the joined text is read as local time: days 1 and "09:00" give yesterday at
  // nine.
  const modified = dayjs(`${dayjs().subtract(days, 'day').format('YYYY-MM-DD')}T${time}`);
  // The template is spread last, so its own fields win over the defaults, an explicit null
  // included.
  return {
    index: index + 1,
    ticket: randomUUID(),
    relationMemo: null,
    title: CATEGORIES[given.category],
    recordTime: given.answer ? modified.toISOString() : null,
    modifiedTime: modified.valueOf(),
    answer: false,
    ...given,
  };
};

const many = (): Given[] =>
  Array.from({ length: 300 }, (_value, index) => {
    // The templates repeat after twelve, so index 12 uses the first again, with days 12 and number
    // 288.
    const given = DOZEN[index % DOZEN.length] as Given;
    return { ...given, days: index, questionnaireName: `${given.questionnaireName}（第 ${300 - index} 份）` };
  });

/**
 * Functions, so that the 300 templates are built only when asked for.
 */
const GIVEN: Record<string, () => Given[]> = { demo: () => DOZEN, large: many };

export const assignedTo = perMember(({ accountId }: Member) => (GIVEN[accountId]?.() ?? []).map(assign));
