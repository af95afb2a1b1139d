/**
 * Holds the questionnaires as data and counts the risks in a set of answers. Small builders make
 * the recurring questions and number their options; riskQuestionnaire and checkupQuestionnaire
 * wrap lists of questions into templates, which TEMPLATES gathers with the maternal forms. An
 * answer is tied to its question by the question's id and to an option by the option's value, so
 * the position of a text in a builder call decides what a stored answer means. countRisks reads
 * the same marks that the builders set.
 */
interface Option {
  value: string;
  text: string;
  /** Counts when the key report is made anew from the answers. */
  isRisk?: boolean;
  /** Rules out all others. */
  isNone?: boolean;
}

/**
 * The id is the key under which countRisks looks up the answer, so it must be unique within one
 * questionnaire, though several questionnaires share ids such as 'family'. Options belong to the
 * two choice types; unit, min, max and riskFrom belong to numbers.
 */
interface Question {
  id: string;
  type: 'choice' | 'choices' | 'number' | 'text';
  title: string;
  isRequired?: boolean;
  options?: Option[];
  unit?: string;
  min?: number;
  max?: number;
  /** A number from here on counts as a risk. */
  riskFrom?: number;
}

/** What the page `Survey.html` draws. */
export interface QuestionnaireTemplate {
  id: string;
  version: number;
  title: string;
  description: string;
  questions: Question[];
}

/** "!" marks an answer that speaks for a risk. */
const options = (...texts: string[]): Option[] =>
  texts.map((text, index) => ({ value: String(index + 1), text: text.replace('!', ''), isRisk: text.startsWith('!') }));
/**
 * The option for none has the value '0', which the others can't take because they count from '1'.
 * It stands last and carries no risk.
 */
const optionsOrNone = (none: string, ...texts: string[]): Option[] => [
  ...options(...texts),
  { value: '0', text: none, isNone: true },
];

/**
 * Yes is '1' and speaks for a risk, no is '2' and doesn't. A question where "no" is the worrying
 * answer can't be built with this.
 */
const yesOrNo = (id: string, title: string): Question => ({
  id,
  type: 'choice',
  title,
  isRequired: true,
  options: options('!是', '否'),
});
/**
 * Puts the "!" before each illness itself, so callers pass bare names. family('中風', '高血壓') gives
 * '1' and '2' as risks and '0' for none of them. The id is fixed, so a questionnaire can hold one
 * such question.
 */
const family = (...illnesses: string[]): Question => ({
  id: 'family',
  type: 'choices',
  title: '父母或兄弟姊妹曾患哪些疾病？',
  isRequired: true,
  options: optionsOrNone('以上皆無', ...illnesses.map((illness) => `!${illness}`)),
});
/**
 * One object shared by several templates, as is `smoking`; changing it in one place changes it in
 * all of them.
 */
const medicine: Question = { id: 'medicine', type: 'text', title: '目前固定服用的藥物' };
/**
 * Only '1', not smoking, is free of risk; '2' and '3' both count.
 */
const smoking: Question = {
  id: 'smoking',
  type: 'choice',
  title: '您平均每天抽幾支菸？',
  isRequired: true,
  options: options('不抽', '!10 支以下', '!更多'),
};
/**
 * The range and the risk limit are independent: min and max only travel with the question, while
 * countRisks looks at riskFrom. For the systolic pressure, with a range of 60 to 260 and a limit
 * of 130, an answer of 130 counts and 129 doesn't.
 */
const measured = (
  id: string,
  title: string,
  unit: string,
  [min, max]: [number, number],
  riskFrom: number,
): Question => ({
  id,
  type: 'number',
  title,
  isRequired: true,
  unit,
  min,
  max,
  riskFrom,
});

/**
 * The id is made from the key code, so 'stroke' becomes 'KR-stroke'. A changed code changes the id
 * by which the template is known.
 */
const riskQuestionnaire = (keyCode: string, title: string, questions: Question[]): QuestionnaireTemplate => ({
  id: `KR-${keyCode}`,
  version: 3,
  title,
  description: '作答後立即重新評估。',
  questions,
});

/** What a company asks whoever is pregnant or has just had a child. */
export const MATERNAL_FORMS: QuestionnaireTemplate[] = [
  {
    id: 'MaternalSelfCheck',
    version: 2,
    title: '母性健康自我評估表',
    description: '請依目前的狀況作答。',
    questions: [
      {
        id: 'discomfort',
        type: 'choices',
        title: '最近一個月有哪些不適？',
        isRequired: true,
        options: optionsOrNone('都沒有', '頭暈或昏倒', '腹痛或出血', '下肢水腫', '情緒低落'),
      },
      yesOrNo('history', '曾經早產或流產嗎？'),
      { id: 'clinic', type: 'text', title: '產檢的醫療院所' },
    ],
  },
  {
    id: 'MaternalWorkplace',
    version: 4,
    title: '工作場所環境及作業危害評估表',
    description: '請與主管一起填寫。',
    questions: [
      {
        id: 'hazards',
        type: 'choices',
        title: '工作中會接觸哪些危害？',
        isRequired: true,
        options: optionsOrNone('都不會', '化學品', '游離輻射', '噪音或振動', '感染風險'),
      },
      {
        id: 'standing',
        type: 'number',
        title: '每天需要久站多久',
        isRequired: true,
        unit: '小時',
        min: 0,
        max: 24,
      },
      yesOrNo('lifting', '需要搬運六公斤以上的物品嗎？'),
    ],
  },
  {
    id: 'MaternalInterview',
    version: 1,
    title: '妊娠及分娩後未滿一年員工健康面談及工作適性安排建議表',
    description: '面談前請先填寫。',
    questions: [
      yesOrNo('night', '目前需要輪值夜班嗎？'),
      {
        id: 'wish',
        type: 'choice',
        title: '您希望怎麼安排工作？',
        isRequired: true,
        options: options('維持現況', '調整工作內容', '縮短工時'),
      },
      { id: 'remark', type: 'text', title: '想在面談時討論的事' },
    ],
  },
];

/**
 * Has a prefix of its own, so that a checkup and a risk questionnaire could bear the same name
 * without sharing an id.
 */
const checkupQuestionnaire = (id: string, title: string, questions: Question[]): QuestionnaireTemplate => ({
  id: `CK-${id}`,
  version: 2,
  title,
  description: '請在健檢前如實填寫，內容僅供健檢醫師參考。',
  questions,
});

/**
 * Ids have to stay distinct across the whole list, the maternal forms included. Their objects are
 * the very ones in MATERNAL_FORMS, not copies.
 */
export const TEMPLATES: QuestionnaireTemplate[] = [
  ...MATERNAL_FORMS,
  checkupQuestionnaire('company', '健檢前健康問卷', [
    yesOrNo('surgery', '過去一年曾住院或動過手術嗎？'),
    family('高血壓', '糖尿病', '大腸癌'),
    medicine,
  ]),
  checkupQuestionnaire('noise', '噪音作業問卷', [
    yesOrNo('ringing', '下班後曾有耳鳴嗎？'),
    measured('hours', '每天在噪音環境工作的時間', '小時', [0, 24], 8),
  ]),
  checkupQuestionnaire('dust', '粉塵作業問卷', [yesOrNo('cough', '工作時經常咳嗽嗎？'), smoking]),
  checkupQuestionnaire('hospital', '示範健檢中心檢查前問卷', [
    yesOrNo('pregnant', '您可能懷孕嗎？'),
    yesOrNo('contrast', '曾對顯影劑或麻醉藥過敏嗎？'),
  ]),
  riskQuestionnaire('stroke', '中風風險問卷', [
    yesOrNo('weakness', '最近三個月曾突然單側無力嗎？'),
    family('中風', '高血壓', '糖尿病'),
    measured('systolic', '最近一次量測的收縮壓', 'mmHg', [60, 260], 130),
    medicine,
    smoking,
  ]),
  riskQuestionnaire('ACS', '心臟風險問卷', [
    yesOrNo('chestPain', '最近爬樓梯時曾胸悶或胸痛嗎？'),
    family('心肌梗塞', '高血脂', '猝死'),
    smoking,
    medicine,
  ]),
  riskQuestionnaire('RespiratorySystem', '呼吸系統風險問卷', [
    yesOrNo('cough', '您咳嗽超過三週了嗎？'),
    family('氣喘', '肺癌'),
    smoking,
  ]),
  riskQuestionnaire('allergy', '過敏風險問卷', [
    {
      id: 'trigger',
      type: 'choices',
      title: '接觸哪些東西會讓您不舒服？',
      isRequired: true,
      options: optionsOrNone('都不會', '!塵蟎或灰塵', '!花粉', '!貓狗毛髮', '!蝦蟹等海鮮'),
    },
    yesOrNo('night', '夜裡會因為鼻塞或咳嗽醒來嗎？'),
  ]),
  riskQuestionnaire('metabolicSyndrome', '代謝症候群風險問卷', [
    measured('waist', '您的腰圍', '公分', [40, 200], 80),
    family('糖尿病', '高血壓', '高血脂'),
    {
      id: 'exercise',
      type: 'choice',
      title: '每週運動幾天？',
      isRequired: true,
      options: options('!幾乎沒有', '一到兩天', '三天以上'),
    },
    medicine,
  ]),
  riskQuestionnaire('KidneyFailure', '腎臟風險問卷', [
    yesOrNo('swelling', '早上起床時臉或腳會水腫嗎？'),
    family('腎臟病', '糖尿病'),
    medicine,
  ]),
  {
    id: 'ACT-hike',
    version: 1,
    title: '活動前測問卷',
    description: '讓我們安排適合您的路線。',
    questions: [
      {
        id: 'walking',
        type: 'choice',
        title: '您平常多久走路或健行一次？',
        isRequired: true,
        options: options('每週', '每月', '很少'),
      },
      { id: 'needs', type: 'text', title: '有什麼需要我們留意的嗎？' },
    ],
  },
];

/** How many of the answers speak for a risk. */
export const countRisks = ({ questions }: QuestionnaireTemplate, answers: Record<string, unknown>) =>
  questions.filter(({ id, options: choices = [], riskFrom = Infinity }) => {
    // An answer may be one value or an array of them; both become a list of strings, so a number 1
    // matches the value '1'. A question left open gives 'undefined', which is no option's value.
    const given = [answers[id]].flat().map(String);
    // A question counts once, however many of its risky options were chosen: a family answer of
    // ['1', '3'] adds one. Without a limit, riskFrom is Infinity and no finite number reaches it;
    // a missing or unreadable number becomes NaN, which fails the comparison as well.
    return choices.some(({ value, isRisk }) => isRisk && given.includes(value)) || Number(answers[id]) >= riskFrom;
  }).length;
