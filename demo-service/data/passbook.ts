/*
 * Creates the health insurance records of a member, newest first, as a list for `passbookOf` and
 * as whole files for `applicationFilesOf`. Small builders turn an id prefix and an age in days
 * into records, and `tenYears` and `veryMany` combine them. The account decides which of the two
 * runs; 'files' has an empty passbook but gets the ten years as files. Dates are counted back from
 * the day on which a builder runs, and the records of a cold visit point at each other by
 * `mainId`.
 */
import { perMember } from '../service';
import { daysAgo } from './daysAgo';
import { drugOrder } from './drugs';

/** The kinds of records that the national health insurance keeps, as people read them. */
export const PASSBOOK_TYPES = {
  M001: '西醫門診',
  M002: '住院',
  M003: '牙醫門診',
  M004: '過敏紀錄',
  M005: '檢驗結果',
  M006: '影像及病理檢查報告',
  M007: '醫療意願',
  M008: '出院摘要',
  M009: '預防接種',
  M010: '中醫門診',
  M011: '成人健檢',
};
export type PassbookType = keyof typeof PASSBOOK_TYPES;

export interface PassbookRecord {
  mainId: string;
  mhbType: PassbookType;
  hospName: string | null;
  /** "YYYY-MM-DD", as is the second one. */
  dataDate1: string;
  /**
   * Equals the first date for cold and dental visits and lies four days later for hospital stays;
   * the other records built here leave it out.
   */
  dataDate2?: string;
  diseaseCode?: string;
  diseaseName?: string;
  procedureCode?: string | null;
  procedureName?: string | null;
  otherName?: string;
  /** Records that belong to this one, by their `mainId`. */
  refM005?: string;
  refM006?: string;
  /**
   * The way back: the tests and the film name the visit's `mainId` here, while the visit names
   * theirs in `refM005` and `refM006`. Both directions must be changed together.
   */
  hosRec?: string;
  /**
   * The fields of a row depend on `mhbType`: orders with counts, test values or checkup items. The
   * type therefore permits any field name, and the compiler doesn't notice a missing one.
   */
  list?: Record<string, string | number | null>[];
}

const CLINIC = '示範診所';
const HOSPITAL = '示範醫院';

const fee = (orderCode: string, orderName: string, count = 1, days: number | null = null) => ({
  orderCode,
  orderName,
  totalCount: count,
  medDays: days,
});

const test = (itemName: string, itemValue: string, itemStd: string) => ({ itemName, itemValue, itemStd });
/**
 * Shared by several rows, so that one order can have several results: the four blood counts of a
 * cold visit carry the same `orderCode`.
 */
const BLOOD_COUNT = { orderCode: '08011C', orderName: '全血球計數' };
const PROTEIN = { orderCode: '12015C', orderName: 'C 反應性蛋白' };

/** A cold with what was tested and found at the visit. */
const coldVisit = (id: string, days: number): PassbookRecord[] => {
  // Worked out once, so that the three records can't end up on different days if midnight passes
  // meanwhile.
  const dataDate1 = daysAgo(days);
  // The prefix must be unique within a passbook, since the references rest on it: 'y3' gives
  // 'y3-visit', 'y3-tests' and 'y3-film'.
  const [visit, tests, film] = [`${id}-visit`, `${id}-tests`, `${id}-film`];
  return [
    {
      mainId: visit,
      mhbType: 'M001',
      hospName: CLINIC,
      dataDate1,
      dataDate2: dataDate1,
      diseaseCode: 'J00',
      diseaseName: '急性鼻咽炎（感冒）',
      refM005: tests,
      refM006: film,
      list: [
        fee('00109C', '門診診察費'),
        // The pharmacy sends no code for its own work.
        { orderName: '門診藥事服務費', totalCount: 1, medDays: null },
        fee('08011C', '全血球計數', 1, 1),
        fee('12015C', 'C 反應性蛋白', 1, 1),
        fee('32001C', '胸部 X 光', 1, 1),
        drugOrder('晴安止咳液 120 毫升', 1, 3),
        drugOrder('晴安胃錠', 9, 3),
        drugOrder('晴安抗敏錠 10 毫克', 3, 3),
        drugOrder('晴安止痛錠 500 毫克', 12, 3),
      ],
    },
    {
      mainId: tests,
      mhbType: 'M005',
      hospName: CLINIC,
      dataDate1,
      hosRec: visit,
      list: [
        { ...BLOOD_COUNT, ...test('白血球', '11.2', '4.0 - 10.0 10³/µL') },
        { ...BLOOD_COUNT, ...test('紅血球', '4.6', '3.8 - 5.2 10⁶/µL') },
        { ...BLOOD_COUNT, ...test('血色素', '13.4', '11.5 - 15.5 g/dL') },
        { ...BLOOD_COUNT, ...test('血小板', '268', '130 - 400 10³/µL') },
        { ...PROTEIN, ...test('C 反應性蛋白', '1.8', '< 0.5 mg/dL') },
      ],
    },
    {
      mainId: film,
      mhbType: 'M006',
      hospName: CLINIC,
      dataDate1,
      hosRec: visit,
      list: [
        {
          orderCode: '32001C',
          orderName: '胸部 X 光',
          itemValue: '兩側肺野清晰，心臟大小正常，無肋膜積液。\n結論：無明顯異常。',
        },
      ],
    },
  ];
};

const dentalVisit = (id: string, days: number): PassbookRecord => ({
  mainId: `${id}-dental`,
  mhbType: 'M003',
  hospName: '晴川牙醫診所',
  dataDate1: daysAgo(days),
  dataDate2: daysAgo(days),
  diseaseCode: 'K02.9',
  diseaseName: '齲齒',
  procedureCode: '89013C',
  procedureName: '複合樹脂充填',
  list: [
    { ...fee('00315C', '牙醫門診診察費'), teethName: null },
    { ...fee('89013C', '複合樹脂充填'), teethName: '右下第一大臼齒' },
    { ...fee('91004C', '全口牙結石清除'), teethName: '全口' },
    { ...drugOrder('晴安止痛錠 500 毫克', 6, 2), teethName: null },
  ],
});

const vaccination = (id: string, days: number, otherName: string): PassbookRecord => ({
  mainId: `${id}-vaccine`,
  mhbType: 'M009',
  hospName: HOSPITAL,
  dataDate1: daysAgo(days),
  otherName,
});

const checkupItem = (
  gname: string,
  fname: string,
  valueTxt: string,
  unit: string | null,
  memo: string | null = null,
) => ({
  gname,
  fname,
  valueTxt,
  unit,
  memo,
});
const checkup = (id: string, days: number): PassbookRecord => ({
  mainId: `${id}-checkup`,
  mhbType: 'M011',
  hospName: HOSPITAL,
  dataDate1: daysAgo(days),
  list: [
    checkupItem('一般檢查', '身高', '162', '公分'),
    checkupItem('一般檢查', '體重', '55.2', '公斤'),
    checkupItem('一般檢查', '收縮壓 / 舒張壓', '118 / 76', 'mmHg'),
    checkupItem('血液檢查', '飯前血糖（標準值 70 - 100）', '96', 'mg/dL'),
    checkupItem('血液檢查', '總膽固醇（標準值 < 200）', '188', 'mg/dL'),
    checkupItem('尿液檢查', '尿蛋白', '0', null, '陰性（-）'),
  ],
});

/**
 * Lasts four days: with `days` at 184 it begins 184 days ago and ends 180 days ago. Below 4, the
 * stay would end in the future.
 */
const hospitalStay = (id: string, days: number, list: PassbookRecord['list']): PassbookRecord => ({
  mainId: `${id}-stay`,
  mhbType: 'M002',
  hospName: HOSPITAL,
  dataDate1: daysAgo(days),
  dataDate2: daysAgo(days - 4),
  diseaseCode: 'K35.80',
  diseaseName: '急性闌尾炎',
  procedureCode: '0DTJ4ZZ',
  procedureName: '腹腔鏡闌尾切除術',
  list,
});

/**
 * Counts days back from today, not from the start of the stay: 183 and 3 run from 183 to 180 days
 * ago, the last day of the appendix stay. `seq` is independent of the position in the list, where
 * the appendix rows come as 10, 2, 1, 3; `latestFirst` sorts records, not these rows.
 */
const stayOrder = (seq: number, days: number, lasting: number, order: ReturnType<typeof fee>) => ({
  ...order,
  seq,
  beginDate: daysAgo(days),
  endDate: daysAgo(days - lasting),
});

/** Ten years with records of every kind. */
const tenYears = (): PassbookRecord[] => [
  ...Array.from({ length: 10 }, (_item, year) => [
    ...coldVisit(`y${year}`, 4 + year * 365),
    dentalVisit(`y${year}`, 26 + year * 357),
    vaccination(`y${year}`, 68 + year * 364, '流感疫苗'),
    checkup(`y${year}`, 260 + year * 365),
  ]).flat(),
  vaccination('second', 68, '肺炎鏈球菌疫苗'),
  hospitalStay('appendix', 184, [
    stayOrder(10, 181, 1, fee('02006K', '藥師調劑費')),
    stayOrder(2, 184, 0, fee('74213B', '腹腔鏡闌尾切除術')),
    stayOrder(1, 184, 4, fee('03010E', '三人病房費', 4)),
    stayOrder(3, 183, 3, drugOrder('晴安止痛錠 500 毫克', 12, 3)),
  ]),
  {
    mainId: 'summary',
    mhbType: 'M008',
    hospName: HOSPITAL,
    dataDate1: daysAgo(180),
    otherName: '急性闌尾炎，腹腔鏡手術後恢復良好。一週後回診拆線，兩週內避免提重物。',
  },
  {
    mainId: 'neck',
    mhbType: 'M010',
    hospName: null,
    dataDate1: daysAgo(232),
    diseaseCode: 'M54.2',
    diseaseName: '頸痛',
    list: [fee('A01', '中醫門診診察費'), fee('D01', '針灸治療', 1, 1), fee('A21', '內服藥費', 21, 7)],
  },
  {
    mainId: 'level',
    mhbType: 'M005',
    hospName: HOSPITAL,
    dataDate1: daysAgo(410),
    list: [
      { ...drugOrder('晴安止痛錠 500 毫克', 1, 1), ...test('藥物血中濃度', '8.4', '< 20 µg/mL') },
      { ...BLOOD_COUNT, ...test('白血球', '6.1', '4.0 - 10.0 10³/µL') },
    ],
  },
  {
    mainId: 'allergy',
    mhbType: 'M004',
    hospName: CLINIC,
    dataDate1: daysAgo(700),
    otherName: '盤尼西林類藥物：皮膚紅疹',
  },
  { mainId: 'will', mhbType: 'M007', hospName: null, dataDate1: daysAgo(900) },
];

/** 400 records, the latest of them with 200 rows. */
const veryMany = (): PassbookRecord[] => [
  hospitalStay(
    'long',
    10,
    Array.from({ length: 200 }, (_item, index) =>
      stayOrder(200 - index, 10, index % 5, index % 3 ? fee('03010E', '三人病房費') : drugOrder('晴安胃錠', 3, 1)),
    ),
  ),
  ...Array.from({ length: 133 }, (_item, index) => coldVisit(`v${index}`, 12 + index * 27)).flat(),
];

/**
 * Sorts the given array itself, so it should get a freshly built one. Comparing text gives the
 * order of time because the dates are "YYYY-MM-DD". Records of one day keep the order in which
 * they were built, so a visit stays ahead of its tests and film.
 */
const latestFirst = (records: PassbookRecord[]) =>
  records.sort((one, other) => other.dataDate1.localeCompare(one.dataDate1));

/** What a member's passbook holds. */
export const passbookOf = perMember(({ accountId }) => {
  // Holds the functions, not their results, so only the chosen set is built. An account that isn't
  // named here gets an empty list.
  const create = { demo: tenYears, large: veryMany }[accountId];
  return latestFirst(create?.() ?? []);
});

/** Whole files as the insurance sent them, for a member whose records were never read out of them. */
export const applicationFilesOf = perMember(({ accountId }) =>
  accountId === 'files' ? latestFirst(tenYears()).map((record) => ({ ...record, applyDate: daysAgo(3) })) : [],
);
