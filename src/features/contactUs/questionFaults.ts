import { I18n } from '../../i18n/I18n';

export interface QuestionForm {
  questionTypeKey: string;
  questionType: string;
  contactEmail: string;
  contactPhone: string;
  content: string;
}

/** Without blanks and line breaks; a single hard blank counts as a character. */
const cleaned = (text: string) =>
  text
    .replaceAll(' ', '')
    .replaceAll('\u00a0\u00a0', '')
    .replace(/[\r\n]/g, '');

const EMAIL = /\S+@\S+\.\S+/;

/** What is missing in a question, by field. */
export const questionFaults = ({ questionType, contactEmail, contactPhone, content }: QuestionForm) => ({
  type: questionType === '' ? I18n.t('contactUs.errorMsgOfType') : undefined,
  email: EMAIL.test(cleaned(contactEmail)) ? undefined : I18n.t('contactUs.errorMsgOfEmail'),
  phone: cleaned(contactPhone) === '' ? I18n.t('contactUs.errorMsgOfPhone') : undefined,
  content: cleaned(content) === '' ? I18n.t('contactUs.errorMsgOfContent') : undefined,
});
