import type { DetailRow, PassbookRecord } from '../healthBookService';
import { recordPages } from './recordPages';
import { getFormattedDatefromStr, recordHead, recordRows } from './recordRows';

const row = (fields: Partial<DetailRow>): DetailRow => ({
  orderCode: '',
  orderName: '',
  totalCount: '',
  medDays: '',
  teethName: '',
  seq: null,
  beginDate: '',
  endDate: '',
  itemName: '',
  itemValue: '',
  itemStd: '',
  gname: '',
  fname: '',
  valueTxt: '',
  memo: '',
  unit: '',
  ...fields,
});
const record = (mhbType: string, fields: Partial<PassbookRecord> = {}): PassbookRecord => ({
  mainId: 'own',
  mhbType,
  hospName: '',
  dataDate1: null,
  dataDate2: null,
  diseaseCode: '',
  diseaseName: '',
  procedureCode: '',
  procedureName: '',
  otherName: '',
  refM005: '',
  refM006: '',
  hosRec: '',
  list: [],
  ...fields,
});
const DRUG = 'AC12345678';

/** The rows as people read them: columns apart, notes in brackets, drugs marked. */
const read = (given: PassbookRecord) =>
  recordRows(given, '/').map(
    ({ cells, orderCode }) =>
      cells.map(({ text, note }) => (note ? `${text} (${note})` : text)).join(' | ') + (orderCode ? ' >' : ''),
  );

test.each([
  ['a visit alone', record('M001'), [], ['hosRec own']],
  ['a visit with results', record('M002', { refM005: 't', refM006: 'f' }), [], ['hosRec own', 'M005 t', 'M006 f']],
  ['results of a visit', record('M005', { hosRec: 'v' }), [], ['M005 own', 'hosRec v']],
  ['what refers to its own kind', record('M001', { hosRec: 'v' }), [], ['hosRec own', 'hosRec v']],
  ['a checkup that refers to results', record('M011', { refM005: 't' }), [], ['M011 own', 'M005 t']],
  ['a checkup alone', record('M011'), [], []],
  ['several vaccinations', record('M009'), ['own', 'b'], ['M009 own', 'M009 b']],
  ['nothing', [] as [], ['own'], []],
] as const)('the pages begin with the opened record: %s', (_case, given, ref009, pages) => {
  expect(recordPages(given, 'own', ref009).map(({ kind, id }) => `${kind} ${id}`)).toEqual(pages);
});

test('a visit shows dates, diagnosis and treatment, then drugs before all else', () => {
  const list = [
    row({ orderCode: '00109C', orderName: 'Fee', totalCount: '1' }),
    row({ orderName: 'Without code', totalCount: '2' }),
    row({ orderCode: DRUG, orderName: 'Drug', totalCount: '12', medDays: '3' }),
  ];
  const visit = record('M001', {
    dataDate2: new Date(2024, 2, 5).getTime(),
    diseaseCode: 'J00',
    diseaseName: 'Cold',
    procedureName: 'Rest',
    list,
  });
  expect(read(visit)).toEqual([
    '領藥、檢查（檢驗）或復健治療日期',
    '2024/03/05',
    '診斷',
    'J00 Cold',
    '處置',
    'Rest',
    '醫囑名稱 | 總量/天數',
    'Drug | 12 / 3 >',
    'Fee | 1 / \u2007',
    'Without code | 2 / \u2007',
  ]);
  expect(read({ ...visit, mhbType: 'M010', procedureName: '', list: [] })).toEqual(['診斷', 'J00 Cold']);
});

test('a hospital stay is ordered by number, with short dates', () => {
  const list = [10, 2, 1].map((seq) =>
    row({ seq, beginDate: '2019/05/12', endDate: '19/05/13', orderName: `No. ${seq}` }),
  );
  expect(read(record('M002', { list })).slice(-3)).toEqual([
    '1 | 19/05/12 | 19/05/13 | No. 1 | ',
    '2 | 19/05/12 | 19/05/13 | No. 2 | ',
    '10 | 19/05/12 | 19/05/13 | No. 10 | ',
  ]);
  expect(list[0]?.beginDate).toBe('2019/05/12');
});

test('results stand in groups; a drug among them opens from its rows', () => {
  const tests = [
    row({ itemName: 'First' }),
    row({ orderCode: 'A', orderName: 'Blood', itemName: 'Red', itemValue: '4', itemStd: '3 - 5' }),
    row({ orderCode: 'A', orderName: 'Blood', itemName: 'White', itemValue: '6' }),
    row({ orderCode: DRUG, orderName: 'Drug', itemName: 'Level', itemValue: '8' }),
  ];
  expect(read(record('M005', { list: tests }))).toEqual([
    'First | ',
    '[A] Blood',
    'Red | 4 (3 - 5)',
    'White | 6',
    `[${DRUG}] Drug`,
    'Level | 8 >',
  ]);
  const findings = [row({ orderCode: DRUG, orderName: 'Film', itemValue: 'Clear' })];
  expect(read(record('M006', { list: findings }))).toEqual([`[${DRUG}] Film`, 'Clear']);
  const items = [
    row({ gname: 'Urine', fname: 'Protein', valueTxt: '0', memo: 'none' }),
    row({ gname: 'Urine', fname: 'Sugar', valueTxt: '5', unit: 'mg' }),
  ];
  expect(read(record('M011', { list: items }))).toEqual(['Urine', 'Protein | none', 'Sugar | 5 (mg)']);
});

test('only results and checkups have titles that stay in place', () => {
  expect(recordHead('M005')?.cells.map(({ text }) => text)).toEqual(['檢驗項目', '檢驗結果 / 參考值']);
  expect(recordHead('M011')).not.toBeNull();
  expect(recordHead('M003')).toBeNull();
});

test.each([
  ['2024-03-05', '/', '2024/03/05'],
  ['2024-03-05T23:30:00', '-', '2024-03-05'],
  ['', '/', ''],
  ['soon', '/', ''],
] as const)('the date "%s" is a local day', (date, separator, shown) => {
  expect(getFormattedDatefromStr(date, separator)).toBe(shown);
});
