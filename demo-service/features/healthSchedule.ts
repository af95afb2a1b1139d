/*
 * Builds a member's health calendar by turning checkup reports, passbook records, checkup
 * bookings, visits and activities into one common entry shape. Both routes check the body, collect
 * the entries of the signed-in member, keep those whose kind the query asks for and group what is
 * left by date. The first answers with the days that have something, by year; the second with the
 * entries of a span of days, by day.
 */
import * as v from 'valibot';
import { activitiesOf } from '../data/registrations';
import { checkupBookings } from '../data/checkupBookings';
import { checkupsOf } from '../data/checkups';
import type { Member } from '../data/members';
import { PASSBOOK_TYPES, type PassbookRecord, passbookOf } from '../data/passbook';
import { visits } from '../data/visits';
import { type DemoService, expectShape, type Feature, memberOf, perMember } from '../service';

/**
 * These keys are also the values of dataType in an entry, which is how isWanted finds the switch
 * for it. A new kind of entry needs a key here, and both queries then demand it.
 */
const kinds = {
  bookingHealth: v.boolean(),
  bookingService: v.boolean(),
  bookingActivity: v.boolean(),
  healthReport: v.boolean(),
  healthBook: v.array(v.string()),
};
const yearQuery = v.strictObject(kinds);
const dateQuery = v.strictObject({
  startDate: v.pipe(v.string(), v.isoDate()),
  endDate: v.pipe(v.string(), v.isoDate()),
  ...kinds,
});

interface Entry {
  /**
   * Must read YYYY-MM-DD: the year is cut from the first four characters, and the span of days is
   * checked by comparing texts.
   */
  date: string;
  id: string | number;
  name: string;
  dataType: keyof typeof kinds;
  mhbType?: string;
}

function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups: Record<string, Item[]> = {};
  for (const item of items) (groups[keyOf(item)] ??= []).push(item);
  return groups;
}

const words = (...texts: (string | null)[]) => texts.filter(Boolean).join(' ');

const HOURS_OF_TAIPEI = 8;
/**
 * Moves the time eight hours ahead so that the UTC text shows the day in Taipei: 17:00 UTC on 1
 * May becomes 01:00 on 2 May, and the result ends in 05-02.
 */
const dayInTaipei = (time: number) => new Date(time + HOURS_OF_TAIPEI * 3_600_000).toISOString().slice(0, 10);

const bookEntry = ({ mainId, mhbType, hospName, dataDate1 }: PassbookRecord): Entry => ({
  date: dataDate1,
  id: mainId,
  name: words(PASSBOOK_TYPES[mhbType], hospName),
  dataType: 'healthBook',
  mhbType,
});

/** The vaccinations of one day are one entry, which names them all. */
function joinVaccinations(entries: readonly Entry[]) {
  // Records of type M009 share their date as key and so meet in one group, while the others are
  // keyed by their own id and stay apart.
  const days = groupBy(entries, ({ date, mhbType, id }) => (mhbType === 'M009' ? date : String(id)));
  // Ids 4, 7 and 9 of one day become the single id "4,7,9"; the name and the other fields come
  // from the first record.
  return Object.values(days).flatMap(([first, ...others]) =>
    first ? [{ ...first, id: [first, ...others].map(({ id }) => id).join(',') }] : [],
  );
}

const recordsOf = perMember((member): Entry[] => [
  ...checkupsOf(member).map(({ id, date, formName, hospitalName }): Entry => ({
    date,
    id,
    name: words(formName, hospitalName),
    dataType: 'healthReport',
  })),
  ...joinVaccinations(passbookOf(member).map(bookEntry)),
]);

/** All that a member has, each under the day that it belongs to. Bookings come and go. */
const entriesOf = (service: DemoService, member: Member): Entry[] => [
  ...recordsOf(member),
  ...checkupBookings(service)
    .of(member)
    .map(({ id, resvDate, progName, subName, hospitalName }): Entry => ({
      date: resvDate.replaceAll('/', '-'),
      id,
      name: words(subName ?? progName, hospitalName),
      dataType: 'bookingHealth',
    })),
  ...visits(service)
    .of(member)
    .map(({ id, visitDate, groupName, typeName }): Entry => ({
      date: visitDate,
      id,
      name: words(groupName, typeName),
      dataType: 'bookingService',
    })),
  ...activitiesOf(service, member).map(({ activity: { defineId, startDate, name } }): Entry => ({
    date: dayInTaipei(startDate),
    id: defineId,
    name,
    dataType: 'bookingActivity',
  })),
];

/**
 * Passbook entries are chosen by their type from a list, so an empty list leaves them all out. The
 * other kinds have a plain switch.
 */
const isWanted = ({ dataType, mhbType = '' }: Entry, query: v.InferOutput<typeof yearQuery>) =>
  dataType === 'healthBook' ? query.healthBook.includes(mhbType) : query[dataType];

/** The calendar: everything that the other features keep, by its dates. */
export const feature: Feature = ({ signedIn }, service) => {
  signedIn.post('/calendar/dataYears', (request, response) => {
    const query = expectShape(request.body, yearQuery);
    const entries = entriesOf(service, memberOf(response)).filter((entry) => isWanted(entry, query));
    // A day with several entries is listed once. The days stand in the order in which entriesOf
    // meets them, not sorted by date.
    const dates = [...new Set(entries.map(({ date }) => date))];
    response.json(groupBy(dates, (date) => date.slice(0, 4)));
  });

  signedIn.post('/calendar/dataList', (request, response) => {
    const query = expectShape(request.body, dateQuery);
    // Both ends belong to the span. Comparing texts gives the order of time because year, month
    // and day have fixed widths; a start after the end finds nothing.
    const entries = entriesOf(service, memberOf(response)).filter(
      (entry) => query.startDate <= entry.date && entry.date <= query.endDate && isWanted(entry, query),
    );
    response.json(groupBy(entries, ({ date }) => date));
  });
};
