/*
 * Takes a member's checkup booking from registration through editing and applying to rollback or
 * removal. Registering adds a booking for a free spot; the later routes look it up again with the
 * member and its id, then change it in place. Status and spot on that row drive the rest: the
 * status decides whether the member may register another, and the spot is checked for room before
 * a move.
 */
import type { Request, Response } from 'express';
import * as v from 'valibot';
import {
  bookedBy,
  type CheckupBooking,
  checkupAnswer,
  checkupBookings,
  formAnswer,
  isFull,
  newBooking,
} from '../data/checkupBookings';
import { findSpot, programOf } from '../data/checkupPrograms';
import { expectShape, type Feature, memberOf, Refusal, serviceOf, sayOK } from '../service';

const id = v.union([v.string(), v.number()]);
const text = v.nullable(v.string());
const registration = v.strictObject({
  resvCntId: v.string(),
  dataFrom: v.literal('TOLVY-APP'),
  type: v.picklist(['', 'TOUR']),
  progYear: id,
  locationCode: v.string(),
});
/**
 * A plain object schema, which drops unknown keys instead of refusing them. The keep function
 * relies on this to pick the contact fields out of a whole form; a strict schema would fail on id
 * and status.
 */
const contact = v.object({
  contactAddr: text,
  contactEmail: text,
  otherEmail: text,
  contactMobile: text,
  contactCmobile: text,
  officePhone: text,
  contactName: text,
  contactPhone: text,
  deptContact: text,
  deptPhone: text,
  resvMemo: text,
});
/**
 * Accepts the contact fields beside those of the booking itself. The status must be sent but is
 * not stored: apply and rollback set their own.
 */
const form = v.strictObject({
  id,
  status: v.string(),
  ...contact.entries,
  resvDate: v.string(),
  resvNotice: text,
  resvCntId: v.string(),
});

/** Nobody books a second checkup beside one of these. */
const OPEN: readonly string[] = ['CR-PENDING', 'CR-APPLY', 'CR-APPROVE'];

/** The life of a booked checkup. */
export const feature: Feature = ({ signedIn }, service) => {
  const bookings = checkupBookings(service);
  const find = (response: Response, resvId: string | number) => bookings.find(memberOf(response), resvId);

  /** Keeps what was filled in, and moves the booking if another place was chosen. Null when that one is gone. */
  const keep = ({ body }: Request, response: Response) => {
    const given = expectShape(body, form);
    const row = find(response, given.id);
    // An unchanged spot gives undefined, which skips the check for room. The booking already holds
    // its place there, so it can still be edited when the day is full.
    const spot = given.resvCntId === row.spot ? undefined : findSpot(given.resvCntId);
    // Leaves before anything is written, so a refused move keeps the old spot and the old contact.
    if (spot && isFull(service, spot)) return null;
    if (spot) Object.assign(row, { spot: spot.spot, resvDate: spot.date });
    row.contact = expectShape(given, contact);
    return row;
  };

  // Takes the request first and the row second, so the result can be handed to map. A booking
  // without a survey keeps its empty surveyUrl instead of getting a prefix.
  const answerTo = (request: Request) => (row: CheckupBooking) => ({
    ...checkupAnswer(row),
    surveyUrl: row.surveyUrl && `${serviceOf(request)}/${row.surveyUrl}`,
  });
  signedIn.get('/client/booking/userResvList', (request, response) => {
    response.json(bookedBy(service, memberOf(response)).map(answerTo(request)));
  });
  signedIn.get('/calendar/chkReservation/:id', (request, response) => {
    response.json(answerTo(request)(find(response, request.params.id)));
  });

  signedIn.post('/client/booking/registerReservation', (request, response) => {
    const { resvCntId } = expectShape(request.body, registration);
    const member = memberOf(response);
    const spot = findSpot(resvCntId);
    // Stays undefined both for an unknown spot and for a package without a program, so the one
    // check below covers both.
    const program = spot && programOf(spot.packageId);
    if (!program) throw new Refusal(404, `There is no day or slot ${resvCntId}`);
    // Looked up before the state of the spot. A member with an open booking is told of that one,
    // even if the day asked for is closed or full.
    const former = bookings.of(member).find(({ status }) => OPEN.includes(status));
    if (former) return void response.json({ id: former.id, resvDate: former.resvDate, duplicated: true });
    // Closed is tested before full: errMsg 1 stands for a spot that isn't open, 2 for one without
    // room, so a spot that is both answers 1.
    if (!spot.isOpen) return void response.json({ errMsg: 1 });
    if (isFull(service, spot)) return void response.json({ errMsg: 2 });
    const { id: resvId, resvDate } = bookings.add(newBooking(member, spot, program));
    response.json({ id: resvId, resvDate });
  });

  signedIn.get('/client/booking/reservContent/:id', (request, response) => {
    response.json(formAnswer(find(response, request.params.id)));
  });
  signedIn.post('/client/booking/reservation', (request, response) => {
    // Both callers of keep must handle null. This route turns it into a 409, while apply answers
    // normally with isFull.
    const row = keep(request, response);
    if (!row) throw new Refusal(409, 'That day is full');
    response.json(formAnswer(row));
  });
  signedIn.post('/client/booking/apply', (request, response) => {
    const row = keep(request, response);
    if (!row) return void response.json({ isFull: true });
    // Set after keep has succeeded, so a full day leaves the status as it was.
    row.status = 'CR-APPLY';
    response.json({ perDays: 5 });
  });
  signedIn.post('/client/booking/rollback', (request, response) => {
    // CR-PENDING still counts as open, so a booking rolled back goes on blocking a second one
    // until it is deleted.
    find(response, expectShape(request.body, v.strictObject({ id })).id).status = 'CR-PENDING';
    sayOK(response);
  });
  signedIn.delete('/client/booking/reservation/:id', (request, response) => {
    bookings.remove(find(response, request.params.id));
    sayOK(response);
  });
};
