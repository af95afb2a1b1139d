const MILLISECONDS = /^-?\d{9,}$/;
const SHORT_DAY = /^(\d{4})(\d\d)(\d\d)(?!\d)/;
const DATE_TIME = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d:\d\d(?::\d\d)?)(\.\d+)?(?: ?(Z|[+-]\d\d):?(\d\d)?)?)?$/;

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** As in "Tue, 05 Mar 2024 10:00:00 GMT". */
const OF_HEADERS = /^\w{3}, (\d\d?) (\w{3}) (\d{4}) (\d\d:\d\d:\d\d) GMT$/;
/** As in "Mar 5, 2024 10:00:00 AM". */
const OF_LETTERS = /^(\w{3}) (\d\d?), (\d{4}),? (\d\d?)(:\d\d:\d\d)\s([AP])M$/;
/** As in "2024-03-05T10:00:00Z[UTC]". */
const ZONE_NAME = /\[[\w/+-]+\]$/;

/** Brings the ways in which Java writes a time into the usual one. */
const inDigits = (text: string) =>
  text
    .replace(ZONE_NAME, '')
    .replace(OF_HEADERS, (_text, day: string, month: string, year: string, clock: string) =>
      [year, MONTHS.indexOf(month) + 1, `${day} ${clock}Z`].join('-'),
    )
    .replace(
      OF_LETTERS,
      (_text, month: string, day: string, year: string, hour: string, rest: string, half: string) => {
        const hours = (Number(hour) % 12) + (half === 'P' ? 12 : 0);
        return [year, MONTHS.indexOf(month) + 1, `${day} ${String(hours).padStart(2, '0')}${rest}`].join('-');
      },
    );

/** Every platform reads other texts in its own way, some even "room 5", so they get the one form that all share. */
function readText(text: string): number {
  const found = DATE_TIME.exec(text.replace(SHORT_DAY, '$1-$2-$3')) ?? DATE_TIME.exec(inDigits(text));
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
