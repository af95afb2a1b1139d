import { showDate } from '../../../components/dateFormat';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import type { DetailAnswer, DetailRow, PassbookRecord } from '../healthBookService';
import { MHB_TYPES, type TableName } from './mhbTypes';

export type Separator = '/' | '-';

/** The day of a date, wherever it was told; empty when there is none. */
export const getFormattedDatefromStr = (date: string | number | null, separator: Separator) =>
  showDate(date, ['YYYY', 'MM', 'DD'].join(separator), '');

export interface Cell {
  text: string;
  /** Stands smaller below the text. */
  note?: string;
  /** Share of the row's width. */
  weight: number;
  align?: 'center' | 'right';
}

/** A line under the card of a record. */
export interface RecordRow {
  /** Titles over a value or over columns, titles of groups, and what stands below them. */
  look: 'title' | 'narrowTitle' | 'group' | 'row' | 'narrowRow';
  cells: readonly Cell[];
  /** A drug has green texts, a test of one only its group's title. */
  isGreen?: boolean;
  /** Of the drug whose page the row opens. */
  orderCode?: string;
}

const t = (key: TextKey) => I18n.t(key);
const words = (...texts: string[]) => texts.filter(Boolean).join(' ');

const alone = (text: string): Cell[] => [{ text, weight: 1 }];
const title = (text: string): RecordRow => ({ look: 'title', cells: alone(text) });
const summary = (name: TextKey, value: string): RecordRow[] => [title(t(name)), { look: 'row', cells: alone(value) }];

const isDrug = ({ orderCode }: DetailRow) => orderCode.length === 10;
const drugOf = (row: DetailRow) => (isDrug(row) ? { isGreen: true, orderCode: row.orderCode } : {});

/** Drugs have the longest codes and so come first. The keys are compared as texts. */
const orderKey = ({ orderCode }: DetailRow) => `${30 - orderCode.length}${orderCode}`;
const byKey = <Item, Key extends string | number>(items: readonly Item[], keyOf: (item: Item) => Key) =>
  items
    .map((item) => ({ item, key: keyOf(item) }))
    .sort((one, other) => (one.key < other.key ? -1 : Number(one.key > other.key)))
    .map(({ item }) => item);

/** As wide as a digit, so that the slashes stand below each other. */
const NO_DIGIT = '\u2007';
const countOf = ({ totalCount, medDays }: DetailRow) => `${totalCount} / ${medDays || NO_DIGIT}`;

const shortDate = (date: string) => (date.length > 8 ? date.slice(2) : date);

/** A title over the first of the rows that share a group, then the row itself. */
const grouped = (
  rows: readonly DetailRow[],
  keyOf: (row: DetailRow) => string,
  groupOf: (row: DetailRow) => RecordRow,
  rowOf: (row: DetailRow) => RecordRow,
) =>
  rows.flatMap((row, index) => {
    const previous = rows[index - 1];
    return keyOf(row) === (previous ? keyOf(previous) : '') ? [rowOf(row)] : [groupOf(row), rowOf(row)];
  });
const orderTitle = ({ orderCode, orderName }: DetailRow) => alone(words(orderCode && `[${orderCode}]`, orderName));

const STAY = [
  ['seq', 1],
  ['beginDate', 2],
  ['endDate', 2],
  ['orderName', 4],
  ['totalCount', 1],
] as const;

const tables: Record<TableName, (rows: readonly DetailRow[]) => RecordRow[]> = {
  orders: (rows) => [
    ...(rows.length > 0
      ? [
          {
            look: 'title' as const,
            cells: [
              { text: t('healthBook.orderName'), weight: 7 },
              { text: t('healthBook.meddayWithCount'), weight: 4, align: 'right' as const },
            ],
          },
        ]
      : []),
    ...byKey(rows, orderKey).map((row): RecordRow => ({
      look: 'row',
      cells: [
        { text: row.orderName, weight: 7 },
        { text: countOf(row), weight: 3, align: 'right' },
      ],
      ...drugOf(row),
    })),
  ],

  dental: (rows) => [
    {
      look: 'title',
      cells: [
        { text: t('healthBook.orderName'), weight: 5 },
        { text: t('healthBook.teethName'), weight: 3 },
        { text: t('healthBook.meddayWithCount'), weight: 4, align: 'right' },
      ],
    },
    ...byKey(rows, orderKey).map((row): RecordRow => ({
      look: 'row',
      cells: [
        { text: row.orderName, weight: 5 },
        { text: row.teethName, weight: 3 },
        { text: countOf(row), weight: 4, align: 'right' },
      ],
      ...drugOf(row),
    })),
  ],

  stay: (rows) => [
    {
      look: 'narrowTitle',
      cells: STAY.map(([name, weight]) => ({ text: t(`healthBook.${name}`), weight, align: 'center' })),
    },
    ...byKey(rows, ({ seq }) => seq ?? Infinity).map((row): RecordRow => {
      const texts = {
        ...row,
        seq: String(row.seq ?? ''),
        beginDate: shortDate(row.beginDate),
        endDate: shortDate(row.endDate),
      };
      return {
        look: 'narrowRow',
        cells: STAY.map(([name, weight]) => ({
          text: texts[name],
          weight,
          align: name === 'seq' ? 'center' : undefined,
        })),
        ...drugOf(row),
      };
    }),
  ],

  tests: (rows) =>
    grouped(
      rows,
      ({ orderCode }) => orderCode,
      (row) => ({ look: 'group', cells: orderTitle(row), isGreen: isDrug(row) }),
      (row) => ({
        look: 'row',
        cells: [
          { text: row.itemName, weight: 7 },
          { text: row.itemValue, note: row.itemStd, weight: 5, align: 'right' },
        ],
        ...drugOf(row),
        isGreen: false,
      }),
    ),

  findings: (rows) =>
    rows.flatMap((row): RecordRow[] => [
      { look: 'group', cells: orderTitle(row) },
      { look: 'row', cells: alone(row.itemValue) },
    ]),

  checkup: (rows) =>
    grouped(
      rows,
      ({ gname }) => gname,
      ({ gname }) => ({ look: 'group', cells: alone(gname) }),
      ({ fname, memo, valueTxt, unit }) => ({
        look: 'row',
        cells: [
          { text: fname, weight: 7 },
          { text: memo || valueTxt, note: unit, weight: 5, align: 'right' },
        ],
      }),
    ),
};

function summaryRows(record: PassbookRecord, separator: Separator): RecordRow[] {
  const kind = MHB_TYPES[record.mhbType];
  if (kind?.describedBy === 'other') return summary('healthBook.diagnosis', record.otherName);
  if (kind?.describedBy !== 'disease') return [];
  const secondDate = getFormattedDatefromStr(record.dataDate2, separator);
  const treatment = words(record.procedureCode, record.procedureName);
  return [
    ...(kind.secondDateLabel && secondDate ? summary(kind.secondDateLabel, secondDate) : []),
    ...summary('healthBook.diagnosis', words(record.diseaseCode, record.diseaseName)),
    ...(treatment ? summary('healthBook.treatment', treatment) : []),
  ];
}

/** What stands under the card of a record, from top to bottom. */
export function recordRows(record: DetailAnswer, separator: Separator): RecordRow[] {
  if (Array.isArray(record)) return [];
  const table = MHB_TYPES[record.mhbType]?.table;
  return [...summaryRows(record, separator), ...(table ? tables[table](record.list) : [])];
}

/** Titles of the columns that stay in place while the rows scroll, for results and checkups. */
export function recordHead(mhbType: string): RecordRow | null {
  const heads = {
    tests: ['healthBook.itemName', 'healthBook.itemValue', 'healthBook.itemStd'],
    checkup: ['healthBook.examineProject', 'healthBook.examineResult', 'healthBook.unit'],
  } as const;
  const table = MHB_TYPES[mhbType]?.table;
  if (table !== 'tests' && table !== 'checkup') return null;
  const [name, value, note] = heads[table];
  return {
    look: 'title',
    cells: [
      { text: t(name), weight: 7 },
      { text: `${t(value)} / ${t(note)}`, weight: 5, align: 'right' },
    ],
  };
}
