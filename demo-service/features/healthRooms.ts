/*
 * Lets members look up health rooms, book slots and cancel visits. A client goes from the menu to
 * a subject, then to the days with places left, the slots of a doctor on a day, and the
 * registration by slot id. Free places are computed by `slotsOf` from the service on request, and
 * registration checks them again before it adds a visit. Contact details given with a booking are
 * kept for the next one.
 */
import dayjs from 'dayjs';
import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { findSubject, roomsOf, slotsOf } from '../data/healthRooms';
import { visits } from '../data/visits';
import { expectShape, type Feature, memberOf, perMember, Refusal, sayOK } from '../service';

/**
 * Both dates are times in milliseconds, and the day of `endDate` itself isn't part of the answer.
 */
const dayQuery = v.strictObject({ roomTopic: v.string(), startDate: v.number(), endDate: v.number() });
const timeQuery = v.strictObject({ roomTopic: v.string(), startDate: v.number(), doctor: v.number() });
const registration = v.strictObject({ id: v.string(), phone: v.string(), cellMobile: v.string(), email: v.string() });

/** Days are asked for by their midnights in UTC. */
const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** How a member could be reached the last time. */
const lastContact = perMember((member): { current: object } => {
  // The details start out from the member's contact. They sit in a holder so that registering can
  // replace `current`, which relies on `perMember` giving the same holder for later requests.
  const { phone, mobile, emailOffice } = contactOf(member);
  return { current: { officePhone: phone, mobile, officeEmail: emailOffice } };
});

/** The health rooms with their subjects, and the slots that can be booked there. */
export const feature: Feature = ({ signedIn }, service) => {
  signedIn
    .get('/client/visit/visitMenu', (_request, response) => {
      const rooms = roomsOf(memberOf(response));
      response.json({
        groupMenu: rooms.map(({ key, name }) => ({ key, name })),
        subMenu: Object.fromEntries(
          rooms.map(({ key, subjects }) => [
            key,
            subjects.map((subject) => ({ key: subject.key, name: subject.name })),
          ]),
        ),
      });
    })
    .get('/client/visit/visitSetting/:subject', (request, response) => {
      // An unknown subject gives undefined here and no refusal, unlike the query for days.
      response.json(findSubject(memberOf(response), request.params.subject)?.subject.setting);
    })
    .get('/client/visit/resvInfo/:subject', (request, response) => {
      const member = memberOf(response);
      const found = findSubject(member, request.params.subject);
      // Visits store the names of subject and room and not their keys. Both are compared, because
      // a subject name alone doesn't tell the room.
      const own = visits(service)
        .of(member)
        .filter(({ typeName, groupName }) => typeName === found?.subject.name && groupName === found.room.name);
      response.json(own.map(({ status, isFinished }) => ({ status, isFinished })));
    })
    .get('/client/visit/lastContactInfo', (_request, response) => {
      response.json(lastContact(memberOf(response)).current);
    });

  signedIn.post('/client/visit/resvQuantityForDay', (request, response) => {
    const { roomTopic, startDate, endDate } = expectShape(request.body, dayQuery);
    const found = findSubject(memberOf(response), roomTopic);
    if (!found) throw new Refusal(404, `There is no subject ${roomTopic}`);
    // One entry per day of 86,400,000 ms, the start included and the end not: midnights three days
    // apart give three days.
    const days = Array.from({ length: (endDate - startDate) / 86_400_000 }, (_day, at) =>
      dateOf(startDate + at * 86_400_000),
    );
    response.json(
      days.flatMap((date) => {
        const slots = slotsOf(service, found.subject, date);
        // One entry per doctor and day. A doctor without slots is left out, while one whose slots
        // are full stays with a remainCnt of 0.
        return found.subject.doctors.flatMap((doctor) => {
          // Compares the objects themselves, so `slotsOf` has to hand out the doctors of the
          // subject and not copies.
          const own = slots.filter((slot) => slot.doctor === doctor);
          const remainCnt = own.reduce((sum, slot) => sum + slot.remainCnt, 0);
          return own.length > 0 ? [{ visitDate: date, doctor: doctor.id, remainCnt }] : [];
        });
      }),
    );
  });

  signedIn.post('/client/visit/resvQuantityForTime', (request, response) => {
    const { roomTopic, startDate, doctor } = expectShape(request.body, timeQuery);
    const found = findSubject(memberOf(response), roomTopic);
    // An unknown subject gives an empty list here instead of a 404.
    const slots = found ? slotsOf(service, found.subject, dateOf(startDate)) : [];
    // Replaces the doctor object by its name and, in the same pass, drops the slots of other
    // doctors.
    response.json(
      slots.flatMap(({ doctor: { id, name }, ...slot }) => (id === doctor ? [{ ...slot, doctorName: name }] : [])),
    );
  });

  signedIn.post('/client/visit/registerResv', (request, response) => {
    const { id, phone, cellMobile, email } = expectShape(request.body, registration);
    const member = memberOf(response);
    // The id of a slot begins with doctor and date, joined by '_'. The defaults keep a malformed
    // id from yielding undefined.
    const [doctor = '', date = ''] = id.split('_');
    // The subject is the doctor's number without its last digit: doctor 123 belongs to subject 12.
    const found = findSubject(member, String(Math.floor(Number(doctor) / 10)));
    // The parts of the id just narrow the search; the slot counts as found when its complete id
    // matches.
    const slot = found && slotsOf(service, found.subject, date).find((candidate) => candidate.id === id);
    if (!slot) throw new Refusal(404, `There is no slot ${id}`);
    const all = visits(service);
    // The first reason wins: a refusal of the subject, then a booking of the same slot, then no
    // places left, then a start in the past. Someone who took the last place therefore reads that
    // they are booked, and not that the slot is full.
    const refusal =
      found.subject.refusal ??
      (all.of(member).some(({ spot }) => spot === id) ? '您已預約此時段，請至預約單查看' : undefined) ??
      (slot.remainCnt <= 0 ? '此時段已額滿，請選擇其他時段' : undefined) ??
      (dayjs(`${date}T${slot.startTime}`).isBefore(dayjs()) ? '此時段已開始，請選擇其他時段' : undefined);
    // A refusal is answered as a JSON text without an error status, so clients tell it from
    // success by the body, which is 'ok' then.
    if (refusal) return void response.json(refusal);
    // Done after the checks, so a refused booking leaves the earlier details in place.
    lastContact(member).current = { officePhone: phone, mobile: cellMobile, officeEmail: email };
    // `spot` holds the slot id, by which the check above finds a second booking. Date, start time
    // and `preCancelHour` are what cancelling reads later.
    all.add({
      member,
      status: 'VISIT-APPLY',
      spot: id,
      visitDate: date,
      period: slot.period,
      startTime: slot.startTime,
      endTime: slot.endTime,
      typeName: found.subject.name,
      groupName: found.room.name,
      doctorName: slot.doctor.name,
      preCancelHour: 24,
      isFinished: '0',
    });
    response.send('ok');
  });

  signedIn.get('/client/visit/doCancel/:id', (request, response) => {
    const all = visits(service);
    // The search is given the member along with the id, and the date and times come from the
    // stored visit.
    const visit = all.find(memberOf(response), request.params.id);
    // The deadline lies `preCancelHour` hours before the start: with 24, a visit on 2030-05-06 at
    // 09:00 can be cancelled until 09:00 on 2030-05-05. That very moment still counts, since
    // `isAfter` is strict.
    const until = dayjs(`${visit.visitDate}T${visit.startTime}`).subtract(visit.preCancelHour, 'hour');
    if (dayjs().isAfter(until)) throw new Refusal(409, `Visit ${visit.id} can't be cancelled any more`);
    all.remove(visit);
    sayOK(response);
  });
};
