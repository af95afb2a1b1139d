/**
 * Lists the diagnoses that count as sensitive, flattened to one entry per code with its group
 * beside it. Most codes are put together from three tables, the others are written out in GROUPS,
 * and SENSITIVE_CODES joins them. The position of a substance here is the digit after "F1" in its
 * codes, so the order must not change, and an eleventh name would no longer fit in one digit.
 */
const SUBSTANCES = '酒精 鴉片類 大麻 鎮靜安眠藥 古柯鹼 興奮劑 致幻劑 尼古丁 吸入劑 其他精神作用物質'.split(' ');
/**
 * The key is the first digit after the point.
 */
const USES = { 1: '濫用', 2: '依賴', 9: '使用' };
/**
 * The key follows the digit of the use: substance 0, use 1 and complication 20 give 'F10.120'.
 * Whole numbers as keys are walked in rising order, so 4 comes before 20 whatever the order here.
 */
const COMPLICATIONS = {
  0: '無併發症',
  20: '伴有中毒',
  21: '伴有中毒譫妄',
  22: '伴有中毒及知覺障礙',
  29: '伴有未明示之中毒',
  30: '伴有戒斷',
  31: '伴有戒斷譫妄',
  32: '伴有戒斷及知覺障礙',
  39: '伴有未明示之戒斷',
  4: '伴有情緒障礙',
  50: '伴有妄想',
  51: '伴有幻覺',
  59: '伴有精神病症',
  6: '伴有失憶症',
  7: '伴有失智症',
  80: '伴有焦慮症',
  81: '伴有性功能障礙',
  82: '伴有睡眠障礙',
  88: '伴有其他障礙',
  99: '伴有未明示之障礙',
};

/** 600 codes: each substance in each way of use, with each of its complications. */
const substanceCodes = () =>
  Object.fromEntries(
    SUBSTANCES.flatMap((substance, number) =>
      Object.entries(USES).flatMap(([use, useName]) =>
        Object.entries(COMPLICATIONS).map(([complication, name]) => [
          `F1${number}.${use}${complication}`,
          `${substance}${useName}，${name}`,
        ]),
      ),
    ),
  ) as Record<string, string>;

/** The diagnoses that count as sensitive: a code and a name of the group, then its codes. */
const GROUPS: readonly [string, string, Record<string, string>][] = [
  [
    'F',
    '精神疾病',
    {
      'F20.0': '妄想型思覺失調症',
      'F25.9': '情感思覺失調症',
      'F31.9': '雙相情緒障礙症',
      'F32.9': '重鬱症，單次發作',
      'F33.9': '重鬱症，復發',
      'F40.10': '社交恐懼症',
      'F41.1': '廣泛性焦慮症',
      'F42.9': '強迫症',
      'F43.10': '創傷後壓力症',
      'F50.00': '厭食症',
    },
  ],
  ['F1', '物質使用疾患', substanceCodes()],
  [
    'A',
    '性傳染病',
    {
      'A51.0': '原發性生殖器梅毒',
      'A53.9': '梅毒',
      'A54.9': '淋菌感染',
      'A56.8': '衣原體感染',
      'A60.00': '泌尿生殖系統疱疹病毒感染',
      'A63.0': '肛門生殖器疣',
    },
  ],
  ['B2', '人類免疫缺乏病毒', { B20: '人類免疫缺乏病毒疾病', Z21: '無症狀之人類免疫缺乏病毒感染狀態' }],
  [
    'O',
    '妊娠與流產',
    { 'O03.9': '自然流產', 'O04.80': '終止妊娠併發症', 'Z33.2': '選擇性終止妊娠', 'O20.0': '先兆性流產' },
  ],
  ['N', '生殖系統疾病', { 'N46.9': '男性不孕症', 'N52.9': '男性勃起功能障礙', 'N97.9': '女性不孕症' }],
  ['F0', '失智症', { 'F01.50': '血管性失智症', 'F03.90': '失智症', 'G30.9': '阿茲海默病' }],
  ['G', '癲癇', { 'G40.309': '全身性癲癇', 'G40.909': '癲癇' }],
  ['A1', '結核病', { 'A15.0': '肺結核', 'A17.0': '結核性腦膜炎', 'A18.01': '脊椎結核' }],
  ['B1', '病毒性肝炎', { 'B18.1': '慢性 B 型肝炎', 'B18.2': '慢性 C 型肝炎' }],
  ['Q', '遺傳性疾病', { D66: 'A 型血友病', G10: '亨丁頓舞蹈症', 'Q90.9': '唐氏症' }],
  ['T', '受暴與自傷', { 'T74.11': '成人身體受虐', 'T74.21': '成人性受虐', 'T14.91': '自殺企圖' }],
];

/**
 * The group is copied into each entry because it can't be told from the code: 'Z21' belongs to
 * 'B2' and 'G30.9' to 'F0'. With 600 codes put together and 41 written out, the list has 641
 * entries.
 */
export const SENSITIVE_CODES = GROUPS.flatMap(([groupCode, groupName, codes]) =>
  Object.entries(codes).map(([icd10, icd10Name]) => ({ groupCode, groupName, icd10, icd10Name })),
);
