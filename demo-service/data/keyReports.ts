/*
 * Builds the key reports on a member's organs from two fixed tables: ORGANS holds the texts, rules
 * and checkup values, and FINDINGS holds the severity and summary by account. The list of latest
 * reports and the checkup report need an entry in both, joined by `keyCode`. A report on
 * questionnaire answers takes its grade from the number of risks instead and doesn't depend on the
 * member. Both detailed reports go through `resultsOf`, which turns an organ's rules into result
 * rows. Null means that there is no report, which differs from a report whose `hraResults` is
 * empty.
 */
import type { Member } from './members';
import { daysAgo } from './daysAgo';

type Severity = 'FATAL' | 'ERROR' | 'WARN' | 'INFO' | 'DEBUG';

interface CheckValue {
  checkDate: string;
  hospitalName: string;
  itemName: string;
  itemValueText: string;
  unit: string | null;
  stdValueDesc: string | null;
  /**
   * Set by hand for each row: 'H' or null. Nothing here compares `itemValueText` with
   * `stdValueDesc`, so whoever changes a value has to check this flag too.
   */
  outlierId: string | null;
}

/** One rule of the risk engine that has something to say. */
interface Rule {
  ruleDescription: string;
  /**
   * HTML, whereas the other texts of a rule are plain and may hold a bare "<" or "&", as under
   * LiverDisease. It must not be empty, because `atLength` divides by its length and `repeat`
   * throws on an infinite count.
   */
  sugMsg: string;
  sugDept: string;
  sugExam: string;
}

interface Organ {
  /**
   * Must be unique and match the keys in FINDINGS letter for letter, capitals included: `organOf`
   * returns the first match, and a misspelt key silently drops the organ from the list.
   */
  keyCode: string;
  name: string;
  definition: string;
  effect: string;
  /**
   * Each rule becomes one result row, so an organ without rules would lose its values in the
   * report as well.
   */
  rules: Rule[];
  values: CheckValue[];
  hasQuestionnaire?: boolean;
  /** The questionnaire was never answered, so that there is no report on the answers. */
  isUnanswered?: boolean;
  /** The answers lead to no finding, whatever they are. */
  findsNothing?: boolean;
}

/**
 * Runs while the module loads, so these dates stay fixed as long as the process lives, while the
 * `runEnd` of a checkup report is worked out anew on each call.
 */
const checkup = (days: number, hospitalName: string) => ({ checkDate: daysAgo(days, 'YYYY/MM/DD'), hospitalName });
// Two hospitals on one day, the name of one within that of the other.
const LAST_YEAR = checkup(284, '示範健檢中心');
const NORTH = checkup(47, '示範醫院北院');
const MAIN = checkup(47, '示範醫院');

/**
 * The standard comes before the unit, and whatever is left out becomes null. A result in words
 * such as '正常' needs only the first three arguments; the ECG row passes null twice to reach
 * `outlierId`.
 */
const value = (
  source: typeof MAIN,
  itemName: string,
  itemValueText: string,
  stdValueDesc: string | null = null,
  unit: string | null = null,
  outlierId: string | null = null,
): CheckValue => ({ ...source, itemName, itemValueText, unit, stdValueDesc, outlierId });

const SEE_A_DOCTOR = `<span style="color:'#CC2B1D';font-weight:bold">請<b>立即</b>就醫</span>`;

/**
 * The order here is the order of the list from `latestKeyReports`. Reports can hand out the
 * `values` arrays themselves rather than copies, so code that receives a report must not change
 * them.
 */
const ORGANS: Organ[] = [
  {
    keyCode: 'stroke',
    name: '中風',
    definition: '中風是腦部血管阻塞或破裂，使腦組織因缺氧而受損的疾病。高血壓與吸菸都會提高風險。',
    effect: '可能造成肢體無力、說話含糊或意識不清，嚴重時會危及生命。',
    rules: [
      {
        ruleDescription: '收縮壓達 140 mmHg 以上，風險列為中度。',
        sugMsg: `<p>請每天早晚各量一次血壓並記錄。減少鹽分攝取，每週運動 150 分鐘，戒菸並節制飲酒。</p><p>臉歪嘴斜、手腳無力或說話不清，${SEE_A_DOCTOR}。</p>`,
        sugDept: '神經內科。',
        sugExam: '頸動脈超音波。',
      },
      {
        ruleDescription: '父母或兄弟姊妹曾經中風，風險提高一級。',
        sugMsg: '<p>請把家族病史告訴醫師。</p>',
        sugDept: '',
        sugExam: '',
      },
    ],
    values: [
      value(LAST_YEAR, '總膽固醇', '186', '<200', 'mg/dL'),
      value(NORTH, '收縮壓', '145', '<120', 'mmHg', 'H'),
      value(NORTH, '舒張壓', '92', '<80', 'mmHg', 'H'),
      value(MAIN, '低密度脂蛋白膽固醇', '118', '<130', 'mg/dL'),
      value(MAIN, '頸動脈超音波', '未見明顯異常請續追蹤'),
    ],
    hasQuestionnaire: true,
  },
  {
    keyCode: 'RespiratorySystem',
    name: '呼吸系統',
    definition: '包括鼻、咽喉、氣管與肺部的疾病，例如氣喘與慢性阻塞性肺病。',
    effect: '長期咳嗽、容易喘，會影響睡眠與運動。',
    rules: [
      {
        ruleDescription: '肺功能 FEV1/FVC 在 70 % 以上，風險列為低度。',
        sugMsg: '<p>目前肺功能良好。空氣品質不佳時，外出請戴口罩。</p>',
        sugDept: '',
        sugExam: '肺功能檢查。',
      },
    ],
    values: [value(MAIN, '肺功能 FEV1/FVC', '84', '≥70', '%'), value(MAIN, '胸部 X 光', '正常')],
    hasQuestionnaire: true,
    isUnanswered: true,
  },
  {
    keyCode: 'ACS',
    name: '急性冠心症',
    definition: '供應心臟血液的冠狀動脈突然狹窄或阻塞，包括不穩定型心絞痛與心肌梗塞。',
    effect: '心肌缺血超過數分鐘就會壞死，可能造成心臟衰竭或猝死。',
    rules: [
      {
        ruleDescription: '運動心電圖出現缺血變化，風險列為最高級。',
        sugMsg: `<p>您的運動心電圖需要儘快由醫師判讀，請在一週內回診。</p><p>胸口悶痛超過 10 分鐘、冒冷汗或痛到左手臂，${SEE_A_DOCTOR}，不要自行開車。</p>`,
        sugDept: '心臟內科。',
        sugExam: '冠狀動脈電腦斷層。',
      },
    ],
    values: [
      value(MAIN, '運動心電圖', 'V4 至 V6 導程 ST 段下降，疑似心肌缺血', null, null, 'H'),
      value(MAIN, '高敏感度 C 反應蛋白', '3.4', '<1.0', 'mg/L', 'H'),
    ],
    hasQuestionnaire: true,
  },
  {
    keyCode: 'LiverDisease',
    name: '肝臟疾病',
    definition: '包括脂肪肝、病毒性肝炎與肝硬化。',
    effect: '肝臟沒有痛覺神經，早期多半沒有症狀。',
    rules: [
      {
        ruleDescription: '超音波有輕度脂肪肝，肝功能 GPT < 40 U/L，風險列為低度。',
        sugMsg: '<p>請維持規律運動，每年追蹤一次：</p><ul><li>腹部超音波</li><li>GOT 與 GPT</li></ul>',
        sugDept: '肝膽腸胃科。',
        sugExam: '腹部超音波 & GPT < 40 U/L 持續追蹤。',
      },
    ],
    values: [value(MAIN, 'GPT', '28', '<40', 'U/L'), value(MAIN, '腹部超音波', '輕度脂肪肝')],
  },
  {
    keyCode: 'allergy',
    name: '過敏',
    definition: '免疫系統對灰塵、花粉或食物等原本無害的東西反應過度。',
    effect: '打噴嚏、皮膚發癢或起疹子；嚴重時會呼吸困難。',
    rules: [
      {
        ruleDescription: '免疫球蛋白 E 高於標準，風險列為中度。',
        sugMsg: '<p>寢具請每週以 55 度以上熱水清洗，臥室濕度保持在 50 % 左右。</p>',
        sugDept: '過敏免疫風濕科。',
        sugExam: '過敏原檢測。',
      },
    ],
    values: [value(LAST_YEAR, '免疫球蛋白 E', '268', '<100', 'IU/mL', 'H')],
    hasQuestionnaire: true,
    findsNothing: true,
  },
  {
    keyCode: 'metabolicSyndrome',
    name: '代謝症候群',
    definition: '腰圍、血壓、血糖與血脂中有三項以上異常。',
    effect: '罹患糖尿病的機率是一般人的六倍，心臟病與中風的機率也會提高。',
    rules: [
      { ruleDescription: '收縮壓高於 130 mmHg。', sugMsg: '<p>每天鹽分不超過 6 公克。</p>', sugDept: '', sugExam: '' },
      {
        ruleDescription: '飯前血糖高於 100 mg/dL。',
        sugMsg: '<p>少喝含糖飲料，以全穀類取代白飯。</p>',
        sugDept: '',
        sugExam: '糖化血色素。',
      },
      {
        ruleDescription: '三酸甘油酯高於 150 mg/dL。',
        sugMsg: '<p>每週至少運動五天，每次 30 分鐘。</p>',
        sugDept: '新陳代謝科。',
        sugExam: '血脂肪檢查。',
      },
    ],
    values: [
      value(NORTH, '收縮壓', '145', '<130', 'mmHg', 'H'),
      value(MAIN, '飯前血糖', '108', '70-100', 'mg/dL', 'H'),
      value(MAIN, '三酸甘油酯', '172', '<150', 'mg/dL', 'H'),
      value(MAIN, '腰圍', '74', '<80', 'cm'),
    ],
    hasQuestionnaire: true,
  },
  {
    keyCode: 'KidneyFailure',
    name: '腎衰竭',
    definition: '腎臟無法排出體內的廢物與多餘水分。',
    effect: '水腫、疲倦、食慾不振，末期需要透析。',
    rules: [
      {
        ruleDescription: '腎絲球過濾率在 60 以上，風險列為低度。',
        sugMsg: '<p>請勿自行長期服用止痛藥，每天喝足 1,500 毫升的水。</p>',
        sugDept: '腎臟內科。',
        sugExam: '尿液白蛋白。',
      },
    ],
    values: [value(MAIN, '腎絲球過濾率', '88', '≥60', 'mL/min')],
    hasQuestionnaire: true,
  },
  {
    keyCode: 'BoneDisease',
    name: '骨骼疾病',
    definition: '包括骨質疏鬆與退化性關節炎。',
    effect: '骨頭變得脆弱，輕輕一跌就可能骨折。',
    rules: [
      {
        ruleDescription: '骨密度 T 值高於 -1.0，風險列為低度。',
        sugMsg: '<p>每天曬太陽 15 分鐘，並攝取足夠的鈣質。</p>',
        sugDept: '骨科。',
        sugExam: '骨密度檢查。',
      },
    ],
    values: [value(MAIN, '骨密度 T 值', '-0.4', '>-1.0')],
  },
];

/** An organ on which there is as much to say as there ever may be. */
const atLength = (organ: Organ): Organ => ({
  ...organ,
  values: Array.from({ length: 200 }, (_, index) => organ.values[index % organ.values.length]).filter(
    (row) => row !== undefined,
  ),
  rules: organ.rules.map((rule) => ({ ...rule, sugMsg: rule.sugMsg.repeat(Math.ceil(10_000 / rule.sugMsg.length)) })),
});

/** What the last run of the engine says of each organ, by account. Nobody else has a key report. */
const FINDINGS: Record<string, Record<string, [Severity, string]>> = {
  demo: {
    stroke: ['ERROR', '未來十年中風風險偏高'],
    RespiratorySystem: ['INFO', '肺功能良好'],
    ACS: ['FATAL', '疑似心肌缺血，請於一週內由心臟內科醫師判讀，期間請避免激烈運動'],
    LiverDisease: ['INFO', '輕度脂肪肝'],
    allergy: ['WARN', '過敏體質'],
    metabolicSyndrome: ['WARN', '五項指標中有三項異常'],
    BoneDisease: ['DEBUG', '資料不足'],
  },
  large: { stroke: ['WARN', '未來十年中風風險為中度'] },
  report: {
    ACS: ['INFO', '風險低'],
    LiverDisease: ['WARN', '輕度脂肪肝'],
    metabolicSyndrome: ['ERROR', '五項指標中有四項異常'],
    KidneyFailure: ['INFO', '腎功能良好'],
    BoneDisease: ['INFO', '骨密度正常'],
  },
};

const findingsOf = ({ accountId }: Member) => FINDINGS[accountId] ?? {};
const organOf = (keyCode: string) => ORGANS.find((organ) => organ.keyCode === keyCode);

/**
 * Gives 'KR-stroke' for 'stroke', and null both for an organ without a questionnaire and for an
 * unknown code.
 */
export const questionnaireIdOf = (keyCode: string) => (organOf(keyCode)?.hasQuestionnaire ? `KR-${keyCode}` : null);

export const latestKeyReports = (member: Member) =>
  ORGANS.flatMap(({ keyCode, definition, effect }) => {
    const finding = findingsOf(member)[keyCode];
    // An empty array makes `flatMap` leave the organ out: 'demo' has no finding for KidneyFailure,
    // so seven of the eight organs are listed.
    return finding ? { keyCode, definition, effect, severity: finding[0], description: finding[1] } : [];
  });

/**
 * Repeats the finding and the organ's texts on each rule's row, but puts the checkup values on the
 * first row alone, so that they appear once. Stroke with its two rules gives two rows, the first
 * with five values and the second with none.
 */
const resultsOf = (organ: Organ, ruleName: string, [severity, description]: [Severity, string]) =>
  organ.rules.map((rule, index) => ({
    ...rule,
    keyCode: organ.keyCode,
    ruleName,
    severity,
    description,
    definition: organ.definition,
    effect: organ.effect,
    dnoteId: questionnaireIdOf(organ.keyCode),
    listKeyReportCheckResultVal: index === 0 ? organ.values : [],
  }));

const TWO_DAYS = 2 * 86_400_000;

/**
 * The index is the number of risks, so the order must stay from low to high.
 */
const GRADES: { severity: Severity; grade: string; percent: number }[] = [
  { severity: 'INFO', grade: '低度', percent: 4 },
  { severity: 'WARN', grade: '中度', percent: 12 },
  { severity: 'ERROR', grade: '高度', percent: 27 },
];

/** The report on the answers to the questionnaire of an organ. */
export function answerReport(keyCode: string, risks: number, runEnd: number) {
  const organ = organOf(keyCode);
  // Two or more risks share the last grade: 5 becomes 2, which is ERROR with 27 percent. A
  // negative or fractional count finds no entry and leads to null.
  const found = GRADES[Math.min(risks, 2)];
  if (!organ || !found) return null;
  if (organ.findsNothing) return { hra: { runEnd, hraResults: [] }, pre: null };
  const description = `依您的作答與健檢數值，未來十年${organ.name}風險為${found.grade}`;
  return {
    hra: { runEnd, hraResults: resultsOf(organ, `${organ.name}風險問卷評估`, [found.severity, description]) },
    pre: { riskRatio: `十年${organ.name}風險為 ${found.percent}%` },
  };
}

/** What came of the answers that a person gave before the app was opened. */
export function formerAnswerReport(keyCode: string) {
  const { hasQuestionnaire, isUnanswered, findsNothing } = organOf(keyCode) ?? {};
  // A count of 1 gives the middle grade, WARN with 12 percent. An organ that finds nothing is
  // excluded here, so it gives null rather than the empty report of `answerReport`.
  return hasQuestionnaire && !isUnanswered && !findsNothing ? answerReport(keyCode, 1, Date.now() - TWO_DAYS) : null;
}

/** The report on the checkups. */
export function checkupReport(member: Member, keyCode: string) {
  const organ = organOf(keyCode);
  const finding = findingsOf(member)[keyCode];
  if (!organ || !finding) return null;
  // Only the 'large' account gets the 200 values and the messages of at least 10,000 characters.
  // `atLength` works on copies, so ORGANS itself keeps its short texts.
  const told = member.accountId === 'large' ? atLength(organ) : organ;
  return { hra: { runEnd: Date.now() - TWO_DAYS, hraResults: resultsOf(told, `${organ.name}風險評估`, finding) } };
}
