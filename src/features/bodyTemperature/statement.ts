import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';

const TEXTS = 'bodyTemperatureStatement.questions';

interface Detail {
  id: string;
  text: TextKey;
  type: 'text' | 'date';
  /** Under which the service keeps the answer. */
  answerId: string;
}

export interface YesNoQuestion {
  id: 'Q1' | 'Q3' | 'Q4';
  text: TextKey;
  /** What a yes asks for. */
  details: readonly Detail[];
}

/** Asks for symptoms to be ticked. */
const SYMPTOM_QUESTION = { id: 'Q2', text: `${TEXTS}.Q2` } as const;

const askContact = (id: 'Q3' | 'Q4'): YesNoQuestion => ({
  id,
  text: `${TEXTS}.${id}`,
  details: [
    { id: `${id}_1`, text: `${TEXTS}.Q3_1`, type: 'text', answerId: 'Yes' },
    { id: `${id}_2`, text: `${TEXTS}.Q3_2`, type: 'date', answerId: 'Yes' },
  ],
});

/** The health statement in the order in which it is read. */
export const QUESTIONS: readonly (YesNoQuestion | typeof SYMPTOM_QUESTION)[] = [
  {
    id: 'Q1',
    text: `${TEXTS}.Q1`,
    details: [
      { id: 'Q1_1', text: `${TEXTS}.Q1_1`, type: 'text', answerId: 'A1_1' },
      { id: 'Q1_2', text: `${TEXTS}.Q1_2`, type: 'date', answerId: 'A1_2' },
      { id: 'Q1_3', text: `${TEXTS}.Q1_3`, type: 'date', answerId: 'A1_3' },
    ],
  },
  SYMPTOM_QUESTION,
  askContact('Q3'),
  askContact('Q4'),
];
const YES_NO_QUESTIONS = QUESTIONS.filter((question) => 'details' in question);

export const yesNoOptions = () => [
  { key: 'Yes', label: I18n.t('login.alertYes') },
  { key: 'No', label: I18n.t('login.alertNo') },
];

export const SYMPTOMS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const;
export type Symptom = (typeof SYMPTOMS)[number];
/** Wants to be named. */
export const OTHERS = 12;
/** Rules out all the rest. */
const NONE = 13;
export const symptomText = (symptom: Symptom) => I18n.t(`bodyTemperatureStatement.answers.Q2.${symptom}`);

/** A statement as far as it is filled in. */
export interface Statement {
  /** By question or detail: "Yes" or "No", a text, a day. */
  formData: Readonly<Record<string, string>>;
  /** False for a question whose details are still to be given. */
  validations: Readonly<Record<YesNoQuestion['id'], boolean>>;
  symptoms: readonly Symptom[];
  /** The name of another symptom. */
  other: string;
}

export const newStatement: Statement = {
  formData: { Q1: 'No', Q3: 'No', Q4: 'No' },
  validations: { Q1: true, Q3: true, Q4: true },
  symptoms: [],
  other: '',
};

/** A yes wants all its details, a no drops them. A yes that is chosen once more wants one of them looked at again. */
export function answer(statement: Statement, { id: question, details }: YesNoQuestion, id: string, input: string) {
  const formData = { ...statement.formData, [id]: input };
  const isDetail = id !== question;
  const isNo = !isDetail && input === 'No';
  if (isNo) for (const detail of details) formData[detail.id] = '';
  const isValid = isDetail ? details.every((detail) => formData[detail.id]) : isNo;
  return { ...statement, formData, validations: { ...statement.validations, [question]: isValid } };
}

export function tick(statement: Statement, symptom: Symptom): Statement {
  const wasTicked = statement.symptoms.includes(symptom);
  const others = symptom === NONE ? [] : statement.symptoms.filter((ticked) => ticked !== symptom && ticked !== NONE);
  const symptoms = wasTicked ? others : [...others, symptom];
  return { ...statement, symptoms, other: symptoms.includes(OTHERS) ? statement.other : '' };
}

export const isComplete = ({ validations, symptoms, other }: Statement) =>
  Object.values(validations).every(Boolean) &&
  symptoms.length > 0 &&
  (!symptoms.includes(OTHERS) || other.trim() !== '');

interface Answer {
  questId: string;
  questDescription: string;
  answerId: string;
  answerDescription: string;
  answerComments?: string;
}
export type StatementAnswers = Record<string, Answer>;

const buildAnswer = (
  questId: string,
  questDescription: string,
  answerId: string,
  answerDescription: string,
): Answer => ({ questId, questDescription, answerId, answerDescription });

/** The answers as the service keeps them, with what was asked. */
export function answersOf({ formData, symptoms, other }: Statement): StatementAnswers {
  const answers: StatementAnswers = {};
  for (const { id, text, details } of YES_NO_QUESTIONS) {
    const chosen = yesNoOptions().find(({ key }) => key === formData[id]);
    answers[id] = buildAnswer(id, I18n.t(text), chosen?.key ?? '', chosen?.label ?? '');
    if (chosen?.key !== 'Yes') continue;
    for (const detail of details) {
      const given = formData[detail.id] ?? '';
      answers[detail.id] = buildAnswer(detail.id, I18n.t(detail.text), detail.answerId, given);
    }
  }
  const { id, text } = SYMPTOM_QUESTION;
  for (const symptom of SYMPTOMS.filter((ticked) => symptoms.includes(ticked))) {
    const answerId = symptom === NONE ? 'No' : `A2_${symptom}`;
    answers[`${id}_${symptom}`] = {
      ...buildAnswer(id, I18n.t(text), answerId, symptomText(symptom)),
      ...(symptom === OTHERS && { answerComments: other }),
    };
  }
  return answers;
}
