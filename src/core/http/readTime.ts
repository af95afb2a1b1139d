const MILLISECONDS = /^-?\d{9,}$/;
const SHORT_DAY = /^(\d{4})(\d\d)(\d\d)(?!\d)/;
const DATE_TIME = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d:\d\d(?::\d\d)?)(\.\d+)?(?: ?(Z|[+-]\d\d):?(\d\d)?)?)?$/;

/** Every platform reads other texts in its own way, some even "room 5", so they get the one form that all share. */
function readText(text: string): number {
  const found = DATE_TIME.exec(text.replace(SHORT_DAY, '$1-$2-$3'));
  if (!found) return NaN;
  const [, year, month = '', day = '', clock = '00:00', fraction = '', zone = '', minutes = '00'] = found;
  const date = [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
  // 31 February would count as 3 March.
  if (new Date(date).getUTCDate() !== Number(day)) return NaN;
  const offset = zone === 'Z' ? zone : zone && `${zone}:${minutes}`;
  return Date.parse(`${date}T${clock}${offset}`) + Math.round(Number(`0${fraction}`) * 1000);
}

/**
 * The milliseconds of a time that the service gives as such, as digits in a text or as a date; null for anything else, and
 * for 0, which is a time that was never set. What names no time zone is local, a day begins at its midnight.
 */
export function readTime(given: unknown): number | null {
  const text = typeof given === 'string' ? given.trim() : '';
  const time = typeof given === 'number' ? given : MILLISECONDS.test(text) ? Number(text) : readText(text);
  return time && Number.isFinite(new Date(time).getTime()) ? time : null;
}
