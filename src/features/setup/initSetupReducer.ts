import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { PersonalInfo } from '../profile/profileService';
import type { PersonalReply, StandardData } from '../profile/personalDataService';
import type { AnswerOf, AnswersOf } from '../../core/store/requestEpic';
import type { getProfileDataEpic } from '../profile/profileEpics';
import type * as actions from './initSetupActions';
import type * as epics from './initSetupEpics';
import { type Norms, NORMS } from '../profile/norms';

type Measure = string | number;

/** What the first setup shows. The settings read some of these fields by name. */
export interface InitSetupState {
  state: ActionType | null;
  isLoading: boolean;
  /** The save of national ID and birthday runs. */
  isLoadingBasicCustom: boolean;
  /** The person may set national ID and birthday, which gives the setup a step more. */
  isPersonalModify: boolean;
  /** The profile, or the answer to the last save. */
  personalInfo: PersonalInfo | PersonalReply | null;
  height: Measure;
  weight: Measure;
  birthday: string;
  govId: string;
  standardData: StandardData | null;
  /** The step that the latest save named. */
  updateType: string;
  error: unknown;
  /** Height and weight that the service hasn't confirmed yet; the next step sends them again. */
  unsavedDetail: actions.SetupBody | null;
  /** The norms as they were sent last. */
  typedNorms: Partial<Norms>;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly initSetup: InitSetupState;
  }
}

type Person = Partial<Pick<InitSetupState, 'isPersonalModify' | 'birthday' | 'govId' | 'height' | 'weight'>>;

type InitSetupAction =
  | ActionsOf<typeof actions>
  | Exclude<AnswersOf<typeof epics>, { type: 'HOME' }>
  | { type: 'GET_PERSONPROFILE_PERSONALINFO_REQUEST' }
  | AnswerOf<typeof getProfileDataEpic>
  | ({ type: Extract<ActionType, `INITSETTING_${string}`> | 'HOME' } & Person);

const initial: InitSetupState = {
  state: null,
  isLoading: false,
  isLoadingBasicCustom: false,
  isPersonalModify: false,
  personalInfo: null,
  height: '',
  weight: '',
  birthday: '',
  govId: '',
  standardData: null,
  updateType: '',
  error: null,
  unsavedDetail: null,
  typedNorms: {},
};

const normsIn = (body: actions.SetupBody): Partial<Norms> =>
  Object.fromEntries(NORMS.filter((name) => name in body).map((name) => [name, String(body[name])]));

/** The record with what was typed last, which goes before what it still holds. */
const withTyped = ({ standardData, typedNorms }: InitSetupState) => standardData && { ...standardData, ...typedNorms };

const personOf = ({ isPersonalModify = false, birthday = '', govId = '', height = '', weight = '' }: Person) => ({
  isPersonalModify,
  birthday,
  govId,
  height,
  weight,
});

export function initSetupReducer(setup: InitSetupState = initial, action: InitSetupAction): InitSetupState {
  const { type } = action;
  switch (type) {
    case 'GET_PERSONPROFILE_PERSONALINFO_REQUEST':
    case 'GET_PERSONAL_DEFINED_DATA_REQUEST':
      return { ...setup, state: type, isLoading: true };
    case 'UPDATE_PERSONAL_DETAIL_REQUEST': {
      const { body } = action.payload;
      const { updateType = '' } = body;
      const unsavedDetail = updateType === 'StandardValue' ? body : null;
      return { ...setup, state: type, isLoading: true, updateType, unsavedDetail };
    }
    case 'UPDATE_PERSONAL_DEFINE_REQUEST': {
      const { body } = action.payload;
      return { ...setup, state: type, isLoading: true, updateType: body.updateType ?? '', typedNorms: normsIn(body) };
    }
    case 'UPDATE_PERSONAL_CUSTOM_REQUEST':
      return { ...setup, state: type, isLoadingBasicCustom: true, updateType: action.payload.body.updateType ?? '' };
    case 'GET_PERSONPROFILE_PERSONALINFO_SUCCESS':
      return { ...setup, state: type, isLoading: false, personalInfo: action.payload };
    case 'UPDATE_PERSONAL_DETAIL_SUCCESS': {
      const { weight, user } = action.payload;
      const { body } = action.request.payload as { body: actions.SetupBody };
      return {
        ...setup,
        unsavedDetail: setup.unsavedDetail === body ? null : setup.unsavedDetail,
        state: type,
        isLoading: false,
        personalInfo: action.payload,
        weight,
        height: user?.height ?? '',
      };
    }
    case 'UPDATE_PERSONAL_CUSTOM_SUCCESS': {
      const { user } = action.payload;
      return {
        ...setup,
        state: type,
        isLoadingBasicCustom: false,
        personalInfo: action.payload,
        birthday: String(user?.birthday ?? ''),
        govId: String(user?.govId ?? ''),
      };
    }
    case 'GET_PERSONAL_DEFINED_DATA_SUCCESS':
      return { ...setup, state: type, isLoading: false, standardData: action.payload };
    case 'UPDATE_PERSONAL_DEFINE_SUCCESS':
      return {
        ...setup,
        state: type,
        isLoading: false,
        standardData: action.payload ?? withTyped(setup),
        unsavedDetail: null,
      };
    case 'GET_PERSONPROFILE_PERSONALINFO_FAILURE':
    case 'UPDATE_PERSONAL_DETAIL_FAILURE':
      return { ...setup, state: type, isLoading: false, error: action.payload };
    case 'UPDATE_PERSONAL_CUSTOM_FAILURE':
      return { ...setup, state: type, isLoadingBasicCustom: false, error: action.payload };
    case 'GET_PERSONAL_DEFINED_DATA_FAILURE':
      return { ...setup, isLoading: false, error: action.payload };
    case 'UPDATE_PERSONAL_DEFINE_FAILURE':
      return { ...setup, isLoading: false, error: action.payload, standardData: withTyped(setup) };
    case 'INITSETTING_DATASYNC':
    case 'INITSETTING_BASICINFO':
    case 'INITSETTING_BASIC_CUSTOM_INFO':
    case 'INITSETTING_BODYMEASUREMENT':
    case 'INITSETTING_STANDARDVALUE':
    case 'INITSETTING_DAILYACHIEVE':
      return { ...setup, ...personOf(action) };
    case 'HOME':
      return { ...setup, ...personOf(action), isLoading: false, unsavedDetail: null };
    default:
      return setup;
  }
}
