import { combineReducers, type Reducer } from 'redux';
import { languageReducer } from '../../features/language/languageReducer';
import { authReducer } from '../../features/login/authReducer';
import { biometricsReducer } from '../../features/biometrics/biometricsReducer';
import { initSetupReducer } from '../../features/login/setup/initSetupReducer';
import { personProfileReducer } from '../../features/profile/personProfileReducer';
import type { Action } from './Action';
import { globalReducer } from './globalReducer';
import { networkReducer } from './networkReducer';

/** Stands where the slice of a feature will be. */
const comingReducer = (state: Readonly<Record<string, never>> = {}) => state;

/** One slice a feature. They see an action in this order. */
const slices = {
  auth: authReducer,
  global: globalReducer,
  healthReport: comingReducer,
  healthBook: comingReducer,
  medicine: comingReducer,
  medicineDetail: comingReducer,
  network: networkReducer,
  bookingHealth: comingReducer,
  personProfile: personProfileReducer,
  editPassword: comingReducer,
  editProfile: comingReducer,
  bookingSurvey: comingReducer,
  bookingList: comingReducer,
  bookingContent: comingReducer,
  bookingProposal: comingReducer,
  bookingProgram: comingReducer,
  bookingCalendar: comingReducer,
  bookingActivity: comingReducer,
  initSetup: initSetupReducer,
  dicom: comingReducer,
  home: comingReducer,
  contactUs: comingReducer,
  keyReport: comingReducer,
  bookingService: comingReducer,
  notification: comingReducer,
  dataGrant: comingReducer,
  questionnaire: comingReducer,
  glucose: comingReducer,
  messageNotify: comingReducer,
  announcement: comingReducer,
  geneReport: comingReducer,
  healthSchedule: comingReducer,
  diary: comingReducer,
  language: languageReducer,
  pregnancy: comingReducer,
  bodyTemperature: comingReducer,
  healthKnowledge: comingReducer,
  biometrics: biometricsReducer,
  enterprise: comingReducer,
};

export type RootState = { readonly [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

// Each reducer knows the few actions it handles, and leaves its slice alone at any other.
const combined = combineReducers(slices as unknown as { [Key in keyof RootState]: Reducer<RootState[Key], Action> });

/** A logout empties the tree, so that every slice begins anew and nothing of the former person stays. */
export const rootReducer: Reducer<RootState, Action> = (state, action) =>
  combined(action.type === 'LOGOUT' ? undefined : state, action);
