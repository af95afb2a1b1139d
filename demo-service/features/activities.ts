/*
 * Answers what a member's app asks about activities: those they take part in, by person or by
 * year, the coming ones, the details of one with its participants, and its files. Wording, flags
 * and Taipei times are worked out anew on each call from the activity, the member's standing and
 * the registrations. The only thing written here is the answers to a questionnaire: the details
 * hand out a link to its page, the page stores what is sent to it in the registration, and the
 * next details report it as answered.
 */
import { join } from 'node:path';
import type { Request } from 'express';
import { type Activity, activities } from '../data/activities';
import { findActivity, isOver, standingOf } from '../data/activityRules';
import { FILES } from '../data/companies';
import type { Member } from '../data/members';
import { questionnairePage } from '../data/questionnairePage';
import { activitiesOf, type Registration, registrations, statusName, takesPart } from '../data/registrations';
import { type DemoService, type Feature, memberOf, Refusal, serviceOf } from '../service';

/** The questionnaires on pages of their own. */
const SURVEYS = { pre: '前測問卷', activity: '活動問卷' };

/** As people in Taipei read it. */
const textOf = (time: number) =>
  new Date(time + 8 * 3_600_000).toISOString().slice(0, 16).replaceAll('-', '/').replace('T', ' ');
const span = ({ startDate, endDate }: Activity) => ({
  startDateString: textOf(startDate),
  endDateString: textOf(endDate),
});

/** What people should know before they read on, and how many places there are for them or why there is none. */
function noticesOf(service: DemoService, activity: Activity, member: Member): [string | null, string | number] {
  const { isOpen, remainNum, isRegistered } = standingOf(service, activity, member);
  // The first case that fits decides, so the order matters: a cancelled activity says so even to
  // those registered.
  if (activity.isCancelled) return ['活動已取消', '已取消'];
  // Comes before the checks for closing and places, so that members who have a place aren't told
  // that registration has closed or that the activity is full.
  if (isRegistered || isOver(activity)) return [null, '已報名'];
  if (!isOpen) return ['報名已截止', '報名已截止'];
  if (remainNum === 0) return ['名額已滿', '已額滿'];
  return [`請於 ${textOf(activity.regEndDate)} 前完成報名。`, remainNum];
}

/** Both questionnaires of somebody who takes part. Whoever has registered them answers, each on a page of its own. */
function surveysOf(request: Request, activity: Activity, row: Registration, member: Member) {
  // The same row is shown to the member who takes part and to whoever invited them; the inviter
  // sees that there is a questionnaire, but gets null for its address.
  const canAnswer = row.member === member && row.status !== 'ACTIVITY-WAIT';
  const page = `${serviceOf(request)}/activitySurvey/${row.id}`;
  const showPreSurvey = takesPart(row) && activity.preSurveyId !== null;
  const showSurvey = takesPart(row) && activity.hasSurvey && isOver(activity);
  return {
    showPreSurvey,
    preSurveyUrl: showPreSurvey && canAnswer ? `${page}/pre` : null,
    preSurveyEdited: row.answers.pre !== undefined,
    showSurvey,
    surveyUrl: showSurvey && canAnswer ? `${page}/activity` : null,
    surveyEdited: row.answers.activity !== undefined,
  };
}

/** Who takes part through a member, and whom they have invited. */
function participantsOf(service: DemoService, request: Request, activity: Activity, member: Member) {
  const rows = registrations(service)
    .at(String(activity.defineId))
    .filter((row) => row.member === member || row.inviter === member);
  // Somebody invited again has several rows here. The last one counts as their own; with none,
  // this is undefined and matches no row below.
  const invitation = rows.findLast((row) => row.member === member && row.kind === 'colleague');
  return rows.map((row) => ({
    id: row.id,
    name: row.name,
    rName: row.inviter?.accountName ?? null,
    rType: row.kind,
    rDesc: row.relation,
    status: row.status,
    statusDesc: statusName(row),
    // Whoever was invited before finds that among the partners.
    selfFlag: row.member === member && (row.kind === 'self' || row === invitation),
    invitable: row.member === member,
    resvInviteFlag: row.inviter === member,
    survey: surveysOf(request, activity, row, member),
  }));
}

/** What there is to take part in, and who does. */
export const feature: Feature = ({ open, signedIn }, service) => {
  signedIn
    // A row for each person who takes part.
    .get('/client/activity/getReservationBySysDate', (_request, response) => {
      // An activity with two participants gives two rows. The participant's status comes after the
      // spread, so it would win over a field of that name in the activity.
      response.json(
        activitiesOf(service, memberOf(response)).flatMap(({ activity, participants }) =>
          participants.map((participant) => ({
            ...activity,
            ...span(activity),
            status: participant.status,
            statusName: statusName(participant),
            relationship_type: participant.kind,
            relationship: participant.relation,
          })),
        ),
      );
    })
    .get('/client/activity/getReservationByYear/:year', (request, response) => {
      const rows = activitiesOf(service, memberOf(response)).map(({ activity, participants }) => {
        // The year lists each activity once, so one participant has to stand for it: the last who
        // isn't a dependent, which prefers a new registration to an earlier cancelled one, or else
        // the first dependent.
        const own = participants.findLast(({ kind }) => kind !== 'dependents') ?? participants[0];
        return { ...activity, ...span(activity), statusDesc: own && statusName(own) };
      });
      // Compares the Taipei text, not UTC: a start at 16:30 UTC on 31 December 2024 reads
      // "2025/01/01 00:30" and belongs to 2025.
      const ofYear = rows.filter(({ startDateString }) => startDateString.startsWith(request.params.year));
      response.json(ofYear.sort((one, other) => other.startDate - one.startDate));
    })
    .get('/client/activity/availableAllActivityByGroup', (_request, response) => {
      const member = memberOf(response);
      // Activities without a series aren't offered here, nor those that have begun. Without isFor
      // an activity is for everybody, as the member is then compared with themselves.
      const listed = activities(service).filter(
        ({ series, startDate, isFor }) =>
          series !== null && startDate > Date.now() && (isFor ?? member.accountId) === member.accountId,
      );
      // A set keeps the order in which titles first appear, so activities of series A, B, A come
      // out as A, A, B.
      const titles = [...new Set(listed.map(({ series }) => series))];
      response.json(
        titles.flatMap((title) =>
          listed
            .filter(({ series }) => series === title)
            .map((activity) => ({
              defineId: activity.defineId,
              title,
              restriction: activity.isOncePerSeries ? '1' : '0',
              actName: activity.name,
              place: activity.place,
              ...span(activity),
              regStartDateString: textOf(activity.regStartDate),
              regEndDateString: textOf(activity.regEndDate),
              statusDesc: noticesOf(service, activity, member)[1],
            })),
        ),
      );
    })
    .get('/client/activity/activeContent/:id', (request, response) => {
      const member = memberOf(response);
      const activity = findActivity(service, request.params.id);
      const { isOpen, remainNum, isRegistered, isSeriesUsedUp } = standingOf(service, activity, member);
      response.json({
        valid: !activity.isCancelled,
        warnMsg: noticesOf(service, activity, member)[0],
        remainNum,
        availableFlag: isOpen && remainNum > 0,
        restrictionFlag: activity.isOncePerSeries,
        selfGroupFlag: isSeriesUsedUp,
        selfFlag: isRegistered,
        actDefine: { ...activity, ...span(activity), preSurveyVersion: activity.preSurveyId && 1 },
        fileList: activity.files.map((fileName) => ({ id: fileName, fileName })),
        reservations: participantsOf(service, request, activity, member),
      });
    })
    .get('/client/activity/uploadFile/:id', (request, response) => {
      const { id } = request.params;
      // The id is a file name, as the details give it. Only a name that some activity lists gets
      // as far as the path.
      if (!activities(service).some(({ files }) => files.includes(id)))
        throw new Refusal(404, `There is no file ${id}`);
      response.sendFile(join(FILES, 'attachments', id));
    });

  // Inside the app the page has no origin, and the development server turns away what such a page posts.
  open.get('/activitySurvey/:registration/:kind', (request, response) => {
    const { registration, kind } = request.params;
    const found = registrations(service).get(registration);
    if (!found || (kind !== 'pre' && kind !== 'activity')) throw new Refusal(404, 'There is no such questionnaire');
    const [address = ''] = request.originalUrl.split('?');
    // The form sends its answers as a query to its own address. The field "health" tells that from
    // merely opening the page, which must not overwrite earlier answers. Storing comes first, so
    // the page below already counts as answered.
    if ('health' in request.query) found.answers[kind] = request.query;
    response.send(questionnairePage(SURVEYS[kind], address, found.answers[kind] !== undefined, { method: 'get' }));
  });
};
