import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const PAGE = readFileSync(join(__dirname, '../pages/questionnaire.html'), 'utf8');

/** A questionnaire on a page of its own, which sends the answer to its own address. */
export const questionnairePage = (name: string, address: string, isAnswered: boolean, method = 'post') =>
  PAGE.replaceAll('{{name}}', name)
    .replace('{{method}}', method)
    .replace('{{address}}', address)
    .replace('{{state}}', isAnswered ? 'done' : 'open');
