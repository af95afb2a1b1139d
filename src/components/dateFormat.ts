import dayjs, { type Dayjs } from 'dayjs';
import { readTime } from '../core/http/readTime';

const TOKENS = /YYYY|MM|DD|HH|mm/g;

/** Reads a text by its format. What is no date counts as none, 31 February included. */
export function parseDate(value: string, format: string): Dayjs | null {
  const names: string[] = [];
  const pattern = format.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(TOKENS, (token) => {
    names.push(token);
    return `(\\d{${token.length}})`;
  });
  const found = new RegExp(`^${pattern}$`).exec(value.trim());
  if (!found) return null;
  const part = (name: string, otherwise: number) => {
    const at = names.indexOf(name);
    return at < 0 ? otherwise : Number(found[at + 1]);
  };
  const now = dayjs();
  const date = dayjs(
    new Date(
      part('YYYY', now.year()),
      part('MM', now.month() + 1) - 1,
      part('DD', now.date()),
      part('HH', 0),
      part('mm', 0),
    ),
  );
  return date.format(format) === value.trim() ? date : null;
}

/** Writes a local time. Of thousands at once, as in a long list, `dayjs` would make people wait. */
export function writeDate(date: Date, format: string): string {
  const parts: Record<string, number> = {
    YYYY: date.getFullYear(),
    MM: date.getMonth() + 1,
    DD: date.getDate(),
    HH: date.getHours(),
    mm: date.getMinutes(),
  };
  return format.replace(TOKENS, (token) => String(parts[token]).padStart(token.length, '0'));
}

/** A time of the service in any form, as people read it. A day without a time is a local day. What is no time shows "-". */
export function showDate(value: string | number | null | undefined, format: string, otherwise = '-'): string {
  const time = readTime(value);
  return time === null ? otherwise : dayjs(time).format(format);
}
