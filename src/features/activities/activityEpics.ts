import { from, lastValueFrom } from 'rxjs';
import { mergeMap, toArray } from 'rxjs/operators';
import { HttpError } from '../../core/http/HttpError';
import type { Sent } from '../../core/store/Action';
import { failedAs, requestEpic, stepEpic } from '../../core/store/requestEpic';
import { getDNoteTemplate, getProfilesService } from '../surveyPage/surveyService';
import {
  type ActivityContent,
  type ActivityReservation,
  getActivityContent,
} from '../reservations/activityReservation';
import type * as actions from './activityActions';
import * as service from './activityService';
import type { AvailableActivity, Id } from './activityService';

/** Hundreds of calls in one go would hold up the screen. */
const AT_ONCE = 10;

/**
 * What the activity of each row says of itself, in their order. The lists only take files and questionnaires from it: one
 * that can't be read is null. So is each one after a time-out, or people would wait for all of them in turn.
 */
async function contentsOf(rows: readonly { defineId: Id }[]) {
  let isLate = false;
  const contentOf = async (id: Id): Promise<ActivityContent | null> => {
    if (isLate) return null;
    try {
      return await getActivityContent(id);
    } catch (error) {
      console.warn('[activityEpics] An activity could not be read:', error);
      isLate ||= error instanceof HttpError && error.message === 'timeout';
      return null;
    }
  };
  const answers = from(rows).pipe(
    mergeMap(async ({ defineId }, index) => ({ index, content: await contentOf(defineId) }), AT_ONCE),
    toArray(),
  );
  return (await lastValueFrom(answers)).sort((one, other) => one.index - other.index).map(({ content }) => content);
}

// Only the year, the list, the activity, the family and the colleagues that were asked for last are of interest.
const YEAR = { abandonedBy: ['GET_BKACTIVITY_DATA_REQUEST', 'BACK_TO_BOOKING_ACTIVITY'] } as const;
const LIST = { abandonedBy: ['GET_BKACTIVITY_LIST_REQUEST'] } as const;
const CONTENT = { abandonedBy: ['GET_BKACTIVITY_CONTENT_REQUEST'] } as const;
const FAMILY = { abandonedBy: ['GET_RELATIONSHIP_REQUEST'] } as const;
const SEARCH = { abandonedBy: ['FIND_COLLEAGUES_REQUEST'] } as const;
/** What is answered doesn't matter. */
const SILENT = { empty: 'success' } as const;

export const getBKActivityDataEpic = stepEpic(
  ['GET_BKACTIVITY_DATA_REQUEST', 'BACK_TO_BOOKING_ACTIVITY'],
  async ({ year }: Sent<typeof actions.getBKActivityDataAction>) => {
    const resvData = await service.getActivityReservation(year);
    return resvData.length > 0
      ? { type: 'GET_BKACTIVITY_DETAIL_DATA_REQUEST' as const, payload: resvData }
      : { type: 'GET_BKACTIVITY_DETAIL_DATA_SUCCESS' as const, payload: { resvData, detailData: [] } };
  },
  failedAs('GET_BKACTIVITY_DATA_FAILURE'),
  YEAR,
);
export const getBKActivityDetailDataEpic = stepEpic(
  'GET_BKACTIVITY_DETAIL_DATA_REQUEST',
  async ({ payload }: { type: 'GET_BKACTIVITY_DETAIL_DATA_REQUEST'; payload: ActivityReservation[] }) => ({
    type: 'GET_BKACTIVITY_DETAIL_DATA_SUCCESS' as const,
    payload: { resvData: payload, detailData: await contentsOf(payload) },
  }),
  failedAs('GET_BKACTIVITY_DETAIL_DATA_FAILURE'),
  YEAR,
);

export const getActivityListEpic = stepEpic(
  'GET_BKACTIVITY_LIST_REQUEST',
  async (_action: Sent<typeof actions.getBKActivityListAction>) => {
    const resvList = await service.getActivityList();
    return resvList.length > 0
      ? { type: 'GET_BKACTIVITY_LIST_DATA_REQUEST' as const, payload: resvList }
      : { type: 'GET_BKACTIVITY_LIST_DATA_SUCCESS' as const, payload: { resvList, listData: [] } };
  },
  failedAs('GET_BKACTIVITY_LIST_FAILURE'),
  LIST,
);
export const getBKActivityListDataEpic = stepEpic(
  'GET_BKACTIVITY_LIST_DATA_REQUEST',
  async ({ payload }: { type: 'GET_BKACTIVITY_LIST_DATA_REQUEST'; payload: AvailableActivity[] }) => ({
    type: 'GET_BKACTIVITY_LIST_DATA_SUCCESS' as const,
    payload: { resvList: payload, listData: await contentsOf(payload) },
  }),
  failedAs('GET_BKACTIVITY_LIST_DATA_FAILURE'),
  LIST,
);

export const getBKActivityContentEpic = requestEpic(
  'GET_BKACTIVITY_CONTENT',
  ({ id }: Sent<typeof actions.getBKActivityContentAction>) => getActivityContent(id),
  CONTENT,
);

export const makeRegisterSelfEpic = requestEpic(
  'MAKE_REGISTERSELF',
  ({ id, answer, answerHtml, propertyJson }: Sent<typeof actions.makeRegisterSelfAction>) =>
    service.makeRegisterSelf(id, { answer, answerHtml, propertyJson }),
);
export const cancelActivityRegisterEpic = requestEpic(
  'CANCEL_ACTIVITY_REGISTER',
  ({ id }: Sent<typeof actions.cancelActivityRegisterAction>) => service.cancelActivityRegister(id),
  SILENT,
);
export const cancelActivityInviteEpic = requestEpic(
  'CANCEL_ACTIVITY_INVITE',
  ({ id }: Sent<typeof actions.cancelActivityInviteAction>) => service.cancelActivityInvite(id),
  SILENT,
);
export const doAcceptColleaguesEpic = requestEpic(
  'ACCEPT_COLLEAGUES',
  ({ id, answer, answerHtml, propertyJson }: Sent<typeof actions.doAcceptColleaguesAction>) =>
    service.doAcceptColleagues(id, { answer, answerHtml, propertyJson }),
);
export const doRejectColleaguesEpic = requestEpic(
  'REJECT_COLLEAGUES',
  ({ id }: Sent<typeof actions.doRejectColleaguesAction>) => service.doRejectColleagues(id),
  SILENT,
);

export const getActivityRelationEpic = requestEpic('GET_BKACTIVITY_RELATION', service.getActivityRelation);
export const getRelationshipEpic = requestEpic('GET_RELATIONSHIP', service.getFamily, FAMILY);
export const setRelationshipEpic = requestEpic(
  'SET_RELATIONSHIP',
  ({ params }: Sent<typeof actions.setRelationshipAction>) => service.setRelationship(params),
);
export const delRelationshipEpic = requestEpic(
  'DEL_RELATIONSHIP',
  ({ id }: Sent<typeof actions.delRelationshipAction>) => service.delRelationship(id),
  SILENT,
);
export const checkFamilyEpic = requestEpic('CHECK_FAMILY', ({ parameters }: Sent<typeof actions.checkFamilyAction>) =>
  service.doValidateFamily(parameters),
);
export const makeRegisterFamilyEpic = requestEpic(
  'MAKE_REGISTERFAMILY',
  ({ parameters }: Sent<typeof actions.makeRegisterFamilyAction>) => service.makeRegisterFamily(parameters),
);

export const findColleaguesEpic = requestEpic(
  'FIND_COLLEAGUES',
  ({ parameters }: Sent<typeof actions.findColleaguesAction>) => service.findColleagues(parameters),
  SEARCH,
);
export const checkColleaguesEpic = requestEpic(
  'CHECK_COLLEAGUES',
  ({ parameters }: Sent<typeof actions.checkColleaguesAction>) => service.doValidateColleagues(parameters),
);
export const makeRegisterColleaguesEpic = requestEpic(
  'MAKE_REGISTERCOLLEAGUES',
  ({ parameters }: Sent<typeof actions.makeRegisterColleaguesAction>) => service.makeRegisterColleagues(parameters),
);

export const getDNoteData = requestEpic(
  'GET_BOOKING_ACTIVITY_DNOTE_DATA',
  async ({ dNoteId, version }: Sent<typeof actions.getDNoteData>) => {
    const [dnoteData, personalProfile] = await Promise.all([getDNoteTemplate(dNoteId, version), getProfilesService()]);
    return { personalProfile, dnoteData };
  },
);
