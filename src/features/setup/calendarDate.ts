/** Writes a birthday in another form. It is a date of the calendar, so no time zone may ever shift it. */
export function calendarDate(date: string, format: string): string {
  const [, year, month, day] = /^(\d{4})\D?(\d{2})\D?(\d{2})/.exec(date) ?? [];
  if (!year || !month || !day) return '';
  return format.replace('YYYY', year).replace('MM', month).replace('DD', day);
}
