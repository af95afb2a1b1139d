/*
 * Keeps each member's questions to support and lets an open route play the support side. Members
 * list and add questions through the signed-in routes, while /demo/reply fills in the answer on
 * the same objects. An answer of null marks a question as open, and new ones go to the end of the
 * list, which the reply depends on.
 */
import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { daysAgo } from '../data/daysAgo';
import { expectShape, memberOf, perMember, type Feature, Refusal, sayOK } from '../service';

const TYPES = [
  { groupCode: 'account', groupName: '帳號及登入' },
  { groupCode: 'passbook', groupName: '健康存摺' },
  { groupCode: 'report', groupName: '檢查報告' },
];

/**
 * Answer and answerTime are null together while a question is open and are filled together by a
 * reply.
 */
interface Question {
  questionTypeName: string;
  contactEmail: string;
  contactPhone: string;
  questionTime: string;
  question: string;
  answer: string | null;
  answerTime: string | null;
}

/**
 * Sample questions without contact data, which is added for the member. They must stand oldest
 * first, here 96, 6, 4 and 3 days back, because the list is sent unsorted.
 */
const ASKED = [
  {
    questionTypeName: '檢查報告',
    questionTime: `${daysAgo(96)} 09:12`,
    question: '請問今年的健檢報告什麼時候可以在APP上看到？',
    answer: '您好，報告於健檢後約十四個工作天上傳，上傳後會以訊息通知您。',
    answerTime: `${daysAgo(95)} 14:30`,
  },
  {
    questionTypeName: '健康存摺',
    questionTime: `${daysAgo(6)} 09:42`,
    question: '上週下載的健康存摺只看得到西醫門診，沒有牙醫紀錄。請問要重新下載嗎？',
    answer: '您好，牙醫院所的資料通常晚兩到三週才會上傳。請於月初再下載一次，系統會自動補上缺少的紀錄，不會重複。',
    answerTime: `${daysAgo(5)} 14:05`,
  },
  {
    questionTypeName: '檢查報告',
    questionTime: `${daysAgo(4)} 16:20`,
    question: '可以把前一家公司的健檢報告也放進來嗎？',
    answer: null,
    answerTime: null,
  },
  {
    questionTypeName: '帳號及登入',
    questionTime: `${daysAgo(3)} 11:47`,
    question: '我的手機號碼換了，登入時收不到驗證碼。',
    answer: null,
    answerTime: null,
  },
];

/**
 * Trimming comes before the check for emptiness, so a text of blanks is refused. Keys not named
 * here are dropped.
 */
const form = v.object({
  questionType: v.picklist(TYPES.map(({ groupCode }) => groupCode)),
  contactEmail: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  contactPhone: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  question: v.pipe(v.string(), v.trim(), v.nonEmpty()),
});

const reply = v.strictObject({ account: v.string(), answer: v.string() });

const now = () => daysAgo(0, 'YYYY-MM-DD HH:mm');

/** Questions to those who look after the service, the oldest first. */
export const feature: Feature = ({ open, signedIn }, { members }) => {
  // New questions are pushed onto the array this returns, so it must be the same one at every call
  // for a member.
  const questionsOf = perMember((member): Question[] => {
    const { emailOffice: contactEmail, mobile: contactPhone } = contactOf(member);
    const asked = member.accountId === 'demo' ? ASKED : [];
    // Copies each sample, so a reply written to a question leaves ASKED untouched.
    return asked.map((question) => ({ ...question, contactEmail, contactPhone }));
  });

  signedIn
    .get('/client/contactUs/questionTypeList', (_request, response) => response.json(TYPES))
    .get('/client/contactUs/list', (_request, response) => response.json(questionsOf(memberOf(response))))
    .post('/client/contactUs', (request, response) => {
      // The type is taken out because a question stores the group's name, not its code. The schema
      // allows just codes from TYPES, so the fallback to an empty name serves the type checker.
      const { questionType, ...given } = expectShape(request.body, form);
      questionsOf(memberOf(response)).push({
        ...given,
        questionTypeName: TYPES.find(({ groupCode }) => groupCode === questionType)?.groupName ?? '',
        questionTime: now(),
        answer: null,
        answerTime: null,
      });
      sayOK(response);
    });

  // What they write to the last question that is still open.
  open.post('/demo/reply', (request, response) => {
    const { account, answer } = expectShape(request.body, reply);
    const member = members.find(({ accountId }) => accountId === account);
    // Searches from the newest. With the samples untouched, a first reply for demo goes to the
    // question of 3 days ago, a second to that of 4 days ago, and a third finds none. An unknown
    // account ends in the same 404.
    const asked = member && questionsOf(member).findLast((question) => question.answer === null);
    if (!asked) throw new Refusal(404, `${account} has no open question`);
    Object.assign(asked, { answer, answerTime: now() });
    response.json(asked);
  });
};
