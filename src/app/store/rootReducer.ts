import { combineReducers, type Reducer } from 'redux';
import { bodyTemperatureReducer } from '../../features/bodyTemperature/bodyTemperatureReducer';
import { bookingActivityReducer } from '../../features/activities/bookingActivityReducer';
import { diaryReducer } from '../../features/diary/diaryReducer';
import { bookingCalendarReducer } from '../../features/checkupBooking/calendar/bookingCalendarReducer';
import { untiedReducer } from '../../features/checkupBooking/calendar/untiedReducer';
import { bookingContentReducer } from '../../features/checkupBooking/form/bookingContentReducer';
import { bookingHealthReducer } from '../../features/checkupBooking/start/bookingHealthReducer';
import { bookingListReducer } from '../../features/checkupBooking/list/bookingListReducer';
import { bookingServiceReducer } from '../../features/healthRooms/bookingServiceReducer';
import { announcementReducer } from '../../features/announcement/announcementReducer';
import { healthReducer } from '../../features/healthKnowledge/healthReducer';
import { bookingProgramReducer } from '../../features/checkupBooking/programs/bookingProgramReducer';
import { bookingProposalReducer } from '../../features/checkupBooking/packages/bookingProposalReducer';
import { bookingSurveyReducer } from '../../features/checkupBooking/survey/bookingSurveyReducer';
import { contactUsReducer } from '../../features/contactUs/contactUsReducer';
import { dataGrantReducer } from '../../features/dataGrant/dataGrantReducer';
import { glucoseReducer } from '../../features/glucose/glucoseReducer';
import { homeReducer } from '../../features/home/homeReducer';
import { keyReportReducer } from '../../features/keyReport/keyReportReducer';
import { dicomReducer } from '../../features/dicom/dicomReducer';
import { geneReportReducer } from '../../features/geneReport/geneReportReducer';
import { healthReportReducer } from '../../features/healthReport/healthReportReducer';
import { healthScheduleReducer } from '../../features/healthSchedule/healthScheduleReducer';
import { languageReducer } from '../../features/language/languageReducer';
import { authReducer } from '../../features/login/authReducer';
import { biometricsReducer } from '../../features/biometrics/biometricsReducer';
import { healthBookReducer } from '../../features/healthBook/healthBookReducer';
import { initSetupReducer } from '../../features/setup/initSetupReducer';
import { medicineDetailReducer } from '../../features/medicine/medicineDetailReducer';
import { medicineReducer } from '../../features/medicine/medicineReducer';
import { messageNotifyReducer } from '../../features/messageNotify/messageNotifyReducer';
import { notificationReducer } from '../../features/notification/notificationReducer';
import { pregnancyReducer } from '../../features/pregnancy/pregnancyReducer';
import { personProfileReducer } from '../../features/profile/personProfileReducer';
import { editPasswordReducer, editProfileReducer, enterpriseReducer } from '../../features/profile/settingsReducers';
import { questionnaireReducer } from '../../features/questionnaire/questionnaireReducer';
import type { Action } from '../../core/store/Action';
import { globalReducer } from '../../core/store/globalReducer';
import { networkReducer } from '../../core/store/networkReducer';
import type { RootState } from '../../core/store/RootState';
import { underWayReducer } from '../../core/store/underWay';

type Slices = { [Key in keyof RootState]: (state: RootState[Key] | undefined, action: never) => RootState[Key] };

/** The reducers in the order in which they see an action. */
const slices = {
  auth: authReducer,
  global: globalReducer,
  healthReport: healthReportReducer,
  healthBook: healthBookReducer,
  medicine: medicineReducer,
  medicineDetail: medicineDetailReducer,
  network: networkReducer,
  underWay: underWayReducer,
  bookingHealth: bookingHealthReducer,
  personProfile: personProfileReducer,
  editPassword: editPasswordReducer,
  editProfile: editProfileReducer,
  bookingSurvey: bookingSurveyReducer,
  bookingList: bookingListReducer,
  bookingContent: bookingContentReducer,
  bookingProposal: bookingProposalReducer,
  bookingProgram: bookingProgramReducer,
  bookingCalendar: bookingCalendarReducer,
  untied: untiedReducer,
  bookingActivity: bookingActivityReducer,
  initSetup: initSetupReducer,
  dicom: dicomReducer,
  home: homeReducer,
  contactUs: contactUsReducer,
  keyReport: keyReportReducer,
  bookingService: bookingServiceReducer,
  notification: notificationReducer,
  dataGrant: dataGrantReducer,
  questionnaire: questionnaireReducer,
  glucose: glucoseReducer,
  messageNotify: messageNotifyReducer,
  announcement: announcementReducer,
  geneReport: geneReportReducer,
  healthSchedule: healthScheduleReducer,
  diary: diaryReducer,
  language: languageReducer,
  pregnancy: pregnancyReducer,
  bodyTemperature: bodyTemperatureReducer,
  healthKnowledge: healthReducer,
  biometrics: biometricsReducer,
  enterprise: enterpriseReducer,
} satisfies Slices & Record<string, unknown>;

// Each reducer knows the few actions it handles, and leaves its slice alone at any other.
const combined = combineReducers(slices as unknown as { [Key in keyof RootState]: Reducer<RootState[Key], Action> });

/** A logout empties the tree, so that every slice begins anew and nothing of the former person stays. */
export const rootReducer: Reducer<RootState, Action> = (state, action) =>
  combined(action.type === 'LOGOUT' ? undefined : state, action);
