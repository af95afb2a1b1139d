import { combineReducers, type Reducer } from 'redux';
import { glucoseReducer, type GlucoseState } from '../../features/glucose/glucoseReducer';
import { homeReducer, type HomeState } from '../../features/home/homeReducer';
import { keyReportReducer, type KeyReportState } from '../../features/keyReport/keyReportReducer';
import { dicomReducer, type DicomState } from '../../features/dicom/dicomReducer';
import { geneReportReducer, type GeneReportState } from '../../features/geneReport/geneReportReducer';
import { healthReportReducer, type HealthReportState } from '../../features/healthReport/healthReportReducer';
import { healthScheduleReducer, type HealthScheduleState } from '../../features/healthSchedule/healthScheduleReducer';
import { languageReducer, type LanguageState } from '../../features/language/languageReducer';
import { authReducer } from '../../features/login/authReducer';
import type { AuthState } from '../../features/login/authState';
import { biometricsReducer, type BiometricsState } from '../../features/biometrics/biometricsReducer';
import { healthBookReducer, type HealthBookState } from '../../features/healthBook/healthBookReducer';
import { initSetupReducer, type InitSetupState } from '../../features/login/setup/initSetupReducer';
import { medicineDetailReducer, type MedicineDetailState } from '../../features/medicine/medicineDetailReducer';
import { medicineReducer, type MedicineState } from '../../features/medicine/medicineReducer';
import { personProfileReducer, type PersonProfileState } from '../../features/profile/personProfileReducer';
import type { Action } from './Action';
import { globalReducer, type GlobalState } from './globalReducer';
import { networkReducer, type NetworkState } from './networkReducer';

/** Stands where the slice of a feature will be. */
type ComingState = Readonly<Record<string, never>>;
const comingReducer = (state: ComingState = {}) => state;

/** The whole state: a slice for each feature. */
export interface RootState {
  readonly auth: AuthState;
  readonly global: GlobalState;
  readonly healthReport: HealthReportState;
  readonly healthBook: HealthBookState;
  readonly medicine: MedicineState;
  readonly medicineDetail: MedicineDetailState;
  readonly network: NetworkState;
  readonly bookingHealth: ComingState;
  readonly personProfile: PersonProfileState;
  readonly editPassword: ComingState;
  readonly editProfile: ComingState;
  readonly bookingSurvey: ComingState;
  readonly bookingList: ComingState;
  readonly bookingContent: ComingState;
  readonly bookingProposal: ComingState;
  readonly bookingProgram: ComingState;
  readonly bookingCalendar: ComingState;
  readonly bookingActivity: ComingState;
  readonly initSetup: InitSetupState;
  readonly dicom: DicomState;
  readonly home: HomeState;
  readonly contactUs: ComingState;
  readonly keyReport: KeyReportState;
  readonly bookingService: ComingState;
  readonly notification: ComingState;
  readonly dataGrant: ComingState;
  readonly questionnaire: ComingState;
  readonly glucose: GlucoseState;
  readonly messageNotify: ComingState;
  readonly announcement: ComingState;
  readonly geneReport: GeneReportState;
  readonly healthSchedule: HealthScheduleState;
  readonly diary: ComingState;
  readonly language: LanguageState;
  readonly pregnancy: ComingState;
  readonly bodyTemperature: ComingState;
  readonly healthKnowledge: ComingState;
  readonly biometrics: BiometricsState;
  readonly enterprise: ComingState;
}

/** The reducers in the order in which they see an action. */
const slices = {
  auth: authReducer,
  global: globalReducer,
  healthReport: healthReportReducer,
  healthBook: healthBookReducer,
  medicine: medicineReducer,
  medicineDetail: medicineDetailReducer,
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
  dicom: dicomReducer,
  home: homeReducer,
  contactUs: comingReducer,
  keyReport: keyReportReducer,
  bookingService: comingReducer,
  notification: comingReducer,
  dataGrant: comingReducer,
  questionnaire: comingReducer,
  glucose: glucoseReducer,
  messageNotify: comingReducer,
  announcement: comingReducer,
  geneReport: geneReportReducer,
  healthSchedule: healthScheduleReducer,
  diary: comingReducer,
  language: languageReducer,
  pregnancy: comingReducer,
  bodyTemperature: comingReducer,
  healthKnowledge: comingReducer,
  biometrics: biometricsReducer,
  enterprise: comingReducer,
} satisfies { [Key in keyof RootState]: (state: RootState[Key] | undefined, action: never) => RootState[Key] };

// Each reducer knows the few actions it handles, and leaves its slice alone at any other.
const combined = combineReducers(slices as unknown as { [Key in keyof RootState]: Reducer<RootState[Key], Action> });

/** A logout empties the tree, so that every slice begins anew and nothing of the former person stays. */
export const rootReducer: Reducer<RootState, Action> = (state, action) =>
  combined(action.type === 'LOGOUT' ? undefined : state, action);
