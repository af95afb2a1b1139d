import * as v from 'valibot';
import { checkupsOf } from '../data/checkups';
import { PASSBOOK_TYPES, type PassbookRecord, passbookOf } from '../data/passbook';
import { reservationsOf } from '../data/reservations';
import { expectShape, type Feature, memberOf, perMember, Refusal } from '../service';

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
  const days = groupBy(entries, ({ date, mhbType, id }) => (mhbType === 'M009' ? date : String(id)));
  return Object.values(days).flatMap(([first, ...others]) =>
    first ? [{ ...first, id: [first, ...others].map(({ id }) => id).join(',') }] : [],
  );
}

/** All records of a member, each under the day that it belongs to. */
const entriesOf = perMember((member): Entry[] => {
  const { checkups, visits, activities } = reservationsOf(member);
  return [
    ...checkupsOf(member).map(({ id, date, formName, hospitalName }): Entry => ({
      date,
      id,
      name: words(formName, hospitalName),
      dataType: 'healthReport',
    })),
    ...joinVaccinations(passbookOf(member).map(bookEntry)),
    ...checkups.map(({ id, resvDate, progName, subName, hospitalName }): Entry => ({
      date: resvDate.replaceAll('/', '-'),
      id,
      name: words(subName ?? progName, hospitalName),
      dataType: 'bookingHealth',
    })),
    ...visits.map(({ id, visitDate, groupName, typeName }): Entry => ({
      date: visitDate,
      id,
      name: words(groupName, typeName),
      dataType: 'bookingService',
    })),
    ...activities.map(({ defineId, startDate, name }): Entry => ({
      date: dayInTaipei(startDate),
      id: defineId,
      name,
      dataType: 'bookingActivity',
    })),
  ];
});

const isWanted = ({ dataType, mhbType = '' }: Entry, query: v.InferOutput<typeof yearQuery>) =>
  dataType === 'healthBook' ? query.healthBook.includes(mhbType) : query[dataType];

/** One of a list, by the id in a path. */
function find<Item>(items: readonly Item[], idOf: (item: Item) => number, id: string) {
  const found = items.find((item) => String(idOf(item)) === id);
  if (!found) throw new Refusal(404, `Nothing was booked under ${id}`);
  return found;
}

/** The calendar: everything that the other features keep, by its dates. */
export const feature: Feature = ({ signedIn }) => {
  signedIn.post('/calendar/dataYears', (request, response) => {
    const query = expectShape(request.body, yearQuery);
    const entries = entriesOf(memberOf(response)).filter((entry) => isWanted(entry, query));
    const dates = [...new Set(entries.map(({ date }) => date))];
    response.json(groupBy(dates, (date) => date.slice(0, 4)));
  });

  signedIn.post('/calendar/dataList', (request, response) => {
    const query = expectShape(request.body, dateQuery);
    const entries = entriesOf(memberOf(response)).filter(
      (entry) => query.startDate <= entry.date && entry.date <= query.endDate && isWanted(entry, query),
    );
    response.json(groupBy(entries, ({ date }) => date));
  });

  signedIn.get('/client/activity/activeContent/:id', (request, response) => {
    const { activities } = reservationsOf(memberOf(response));
    const { participants, ...actDefine } = find(activities, ({ defineId }) => defineId, request.params.id);
    response.json({
      actDefine,
      reservations: participants.map(({ relationship_type: rType, relationship: name, status }) => ({
        rType,
        name,
        status,
      })),
    });
  });
  signedIn.get('/calendar/visitData/:id', (request, response) => {
    response.json(find(reservationsOf(memberOf(response)).visits, ({ id }) => id, request.params.id));
  });
  signedIn.get('/calendar/chkReservation/:id', (request, response) => {
    response.json(find(reservationsOf(memberOf(response)).checkups, ({ id }) => id, request.params.id));
  });
};
