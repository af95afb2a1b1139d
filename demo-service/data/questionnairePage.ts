import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const PAGE = readFileSync(join(__dirname, '../pages/questionnaire.html'), 'utf8');

interface Options {
  method?: 'get' | 'post';
  question?: string;
}

/** A questionnaire on a page of its own, which sends the answer to its own address. */
export const questionnairePage = (
  name: string,
  address: string,
  isAnswered: boolean,
  { method = 'post', question = '您最近的健康狀況如何？' }: Options = {},
) =>
  PAGE.replaceAll('{{name}}', name)
    .replace('{{method}}', method)
    .replace('{{question}}', question)
    .replace('{{address}}', address)
    .replace('{{state}}', isAnswered ? 'done' : 'open');
