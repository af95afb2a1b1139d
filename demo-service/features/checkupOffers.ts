/*
 * Answers what a member needs before booking a checkup: the rule that applies, programs and their
 * packages, and the days and slots with their places. The calendar routes start from a package id,
 * collect its spots and count taken places against the bookings kept in the service. Nothing here
 * changes a booking.
 */
import { join } from 'node:path';
import type { Request } from 'express';
import * as v from 'valibot';
import { bookedBy, takenAt } from '../data/checkupBookings';
import { type CheckupSpot, isLocationOpen, PRE_DAYS, programOf, programsOf, spotsOf } from '../data/checkupPrograms';
import { ruleOf } from '../data/checkupRules';
import { FILES } from '../data/companies';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

const id = v.union([v.string(), v.number()]);
const monthQuery = v.strictObject({
  ruleId: id,
  hospitalId: id,
  progSubId: id,
  start: v.number(),
  end: v.number(),
  locationCode: v.string(),
  checkupYear: id,
});

/** What the files are played by, by their ids. */
const SAMPLE_FILES = ['report.pdf', 'weight.png', 'report.pdf', 'walk.jpg'];

/**
 * An unknown package gives an empty list, so the calendars come back empty rather than with a 404.
 */
const spotsOfPackage = (packageId: string | number) => {
  const program = programOf(Number(packageId));
  return program ? spotsOf(program, Number(packageId)) : [];
};

/** Who may book a checkup, what there is to choose from, and the days that are free. */
export const feature: Feature = ({ signedIn }, service) => {
  signedIn.get('/client/booking/checkResvRule', (_request, response) => {
    response.json(ruleOf(memberOf(response)));
  });
  signedIn.get('/client/booking/reservationNum', (_request, response) => {
    response.json({ num: bookedBy(service, memberOf(response)).length });
  });
  signedIn.get('/client/booking/file', (_request, response) => {
    response.sendFile(join(FILES, 'bookings/rule.pdf'));
  });
  signedIn.get('/client/booking/uploadfile/:id', (request, response) => {
    // Ids count from 1: "1" gives report.pdf and "4" gives walk.jpg. "0", "5" or "abc" hit no
    // element and end in the 404.
    const name = SAMPLE_FILES[Number(request.params.id) - 1];
    if (!name) throw new Refusal(404, `There is no file ${request.params.id}`);
    response.sendFile(join(FILES, 'attachments', name));
  });

  signedIn.get('/client/booking/programList/:ruleId/:type', (request, response) => {
    // Filters by type alone; the ruleId in the path is not read.
    const programs = programsOf(memberOf(response)).filter(({ type }) => type === request.params.type);
    // Packages are split off here and fetched for one program through programSubList.
    response.json(programs.map(({ packages: _packages, ...program }) => program));
  });
  signedIn.get('/client/booking/programSubList/:id', (request, response) => {
    // Compares as text, because the path parameter is a string whatever type the program's id has.
    const program = programsOf(memberOf(response)).find((candidate) => String(candidate.id) === request.params.id);
    if (!program) throw new Refusal(404, `There is no program ${request.params.id}`);
    response.json(program.packages);
  });

  /** The places of a day or slot, and how many of them are gone. */
  const countPlaces = (spots: readonly CheckupSpot[]) => ({
    resvCnt: spots.reduce((sum, { places }) => sum + places, 0),
    resvNum: spots.reduce((sum, spot) => sum + takenAt(service, spot), 0),
  });
  // Merges the spots of a package into one row for each day. Of the body, just the package and the
  // span are used, though the strict schema demands the other fields too.
  const month = ({ body }: Request) => {
    const { progSubId, start, end } = expectShape(body, monthQuery);
    // Start and end are instants in milliseconds, and both count as inside the span.
    const spots = spotsOfPackage(progSubId).filter(({ date }) => {
      const time = new Date(date).getTime();
      return time >= start && time <= end;
    });
    // A Set keeps the order of first appearance, so days follow the order of the spots. As each
    // day comes from a spot, ofDay below has at least one element.
    const days = [...new Set(spots.map(({ date }) => date))];
    return {
      preDays: PRE_DAYS,
      list: days.map((resvDate) => {
        const ofDay = spots.filter(({ date }) => date === resvDate);
        // A day is special when all its spots are, and then shows the first one's text. One spot
        // with a text beside one without gives null.
        const isSpecial = ofDay.every(({ specialDesc }) => specialDesc);
        // The row carries the id of the day's first spot. Slots of 10 and 5 places with 4 and 5
        // taken add up to resvCnt 15 and resvNum 9.
        return {
          id: ofDay[0]?.spot,
          resvDate,
          ...countPlaces(ofDay),
          specialDesc: isSpecial ? ofDay[0]?.specialDesc : null,
        };
      }),
    };
  };
  signedIn.post('/client/booking/reserveEvents', (request, response) => void response.json(month(request)));
  signedIn.post('/client/booking/tourReserveEvents', (request, response) => void response.json(month(request)));
  signedIn.get(
    '/client/booking/locationReserveEvents/:location/:date/:hospitalId/:progSubId/:year',
    ({ params }, response) => {
      // Turns "2031-3-7" into "2031/03/07", the spelling that spot dates are compared with.
      // Without the padding, one-digit months and days would find nothing.
      const date = params.date
        .split('-')
        .map((part) => part.padStart(2, '0'))
        .join('/');
      const slots = spotsOfPackage(params.progSubId).filter((spot) => spot.date === date);
      // Here each slot is a row of its own, counted alone. The slot's fields are spread last and
      // would win over the same names above; an empty specialDesc becomes null.
      response.json({
        locList: slots.map((spot) => ({
          id: spot.spot,
          ...countPlaces([spot]),
          specialDesc: spot.specialDesc || null,
          ...spot.slot,
        })),
      });
    },
  );
  signedIn.get('/client/booking/checkRunRule/:location', (request, response) => {
    response.json(isLocationOpen(request.params.location));
  });
};
