import type { ComponentType } from 'react';
import { LoginIntroduction } from '../../features/login/screens/LoginIntroduction';
import type { ScreenName } from '../../navigation/routes';

// How a feature adds its screens:
// 1. `features/diary/diaryScreens.ts` exports them, a line for each: `export { DiaryAdd } from './screens/DiaryAdd'`.
//    There it also declares what they are opened with, as a part of `RouteParams`.
// 2. Here the feature gets its `import()`, once, and the route its feature.
// A feature is loaded when the first of its screens opens, so nothing else may import its screens.

/** What has a route's screen: the first one itself, or a feature that is loaded. */
type Feature<Screen> = Screen | (() => Promise<Screen>);

const allergy = () => import('../../features/allergy/allergyScreens');
const announcement = () => import('../../features/announcement/announcementScreens');
const biometrics = () => import('../../features/biometrics/biometricsScreens');
const bodyTemperature = () => import('../../features/bodyTemperature/bodyTemperatureScreens');
const diary = () => import('../../features/diary/diaryScreens');
const bookingCalendar = () => import('../../features/checkupBooking/calendar/bookingCalendarScreens');
const bookingContent = () => import('../../features/checkupBooking/form/bookingContentScreens');
const bookingHealth = () => import('../../features/checkupBooking/start/bookingHealthScreens');
const bookingList = () => import('../../features/checkupBooking/list/bookingListScreens');
const bookingProgram = () => import('../../features/checkupBooking/programs/bookingProgramScreens');
const bookingProposal = () => import('../../features/checkupBooking/packages/bookingProposalScreens');
const bookingService = () => import('../../features/healthRooms/bookingServiceScreens');
const bookingSurvey = () => import('../../features/checkupBooking/survey/bookingSurveyScreens');
const bookingActivity = () => import('../../features/activities/bookingActivityScreens');
const contactUs = () => import('../../features/contactUs/contactUsScreens');
const dataGrant = () => import('../../features/dataGrant/dataGrantScreens');
const demo = () => import('../../features/demo/demoScreens');
const glucose = () => import('../../features/glucose/glucoseScreens');
const guides = () => import('../../features/guides/guidesScreens');
const home = () => import('../../features/home/homeScreens');
const keyReport = () => import('../../features/keyReport/keyReportScreens');
const dicom = () => import('../../features/dicom/dicomScreens');
const geneReport = () => import('../../features/geneReport/geneReportScreens');
const healthKnowledge = () => import('../../features/healthKnowledge/knowledgeScreens');
const healthReport = () => import('../../features/healthReport/healthReportScreens');
const healthBook = () => import('../../features/healthBook/healthBookScreens');
const healthRecord = () => import('../../features/healthRecord/healthRecordScreens');
const healthSchedule = () => import('../../features/healthSchedule/healthScheduleScreens');
const language = () => import('../../features/language/languageScreens');
const login = () => import('../../features/login/loginScreens');
const medicine = () => import('../../features/medicine/medicineScreens');
const messageNotify = () => import('../../features/messageNotify/messageNotifyScreens');
const notification = () => import('../../features/notification/notificationScreens');
const pregnancy = () => import('../../features/pregnancy/pregnancyScreens');
const profile = () => import('../../features/profile/profileScreens');
const questionnaire = () => import('../../features/questionnaire/questionnaireScreens');
const setup = () => import('../../features/setup/setupScreens');

/** What people open after the first screen. */
export const nextFeatures = [login, home];

export const screens: { [Name in ScreenName]: Feature<Record<Name, ComponentType>> } = {
  LoginIntroduction: { LoginIntroduction },
  LoginCompany: login,
  ForgetPassword: login,
  TwoFactorAuthentication: login,
  NonePage: login,
  Privacy: login,

  InitSetup: setup,
  BasicInfo: setup,
  BasicCustomInfo: setup,
  BodyMeasurement: setup,
  StandardValue: setup,
  DailyAchieve: setup,

  Home: home,

  HealthRecord: healthRecord,
  HeartRate: healthRecord,
  BloodPressure: healthRecord,
  Activity: healthRecord,
  Sleep: healthRecord,

  GlucoseManager: glucose,
  GlucoseDetail: glucose,
  GlucoseList: glucose,
  GlucoseSetting: glucose,
  GlucoseIconList: glucose,

  IotApplication: guides,
  IotLink: guides,

  Diary: diary,
  DiaryStatistic: diary,
  DiarySetting: diary,
  DiarySearch: diary,
  DiaryEdit: diary,
  DiaryAllData: diary,
  DiarySelect: diary,
  DiaryAdd: diary,

  Questionnaire: questionnaire,

  HealthSchedule: healthSchedule,
  HealthScheduleFilter: healthSchedule,
  HealthScheduleReport: healthSchedule,
  HealthScheduleBook: healthSchedule,
  HealthScheduleResv: healthSchedule,

  Pregnancy: pregnancy,
  PregnancyDetail: pregnancy,
  PregnancyAdd: pregnancy,
  PregnancyQuestionnaireList: pregnancy,
  PregnancySurvey: pregnancy,
  PregnancySearch: pregnancy,

  BodyTemperature: bodyTemperature,
  BodyTemperatureStatement: bodyTemperature,

  HealthReport: healthReport,
  HealthReportSelector: healthReport,
  OrganSelector: healthReport,
  Hra: healthReport,
  HealthReportGene: geneReport,

  Dicom: dicom,
  DicomView: dicom,

  GeneReport: geneReport,

  KeyReport: keyReport,
  KeyReportSymptomDescription: keyReport,
  KeyReportIntro: keyReport,
  KeyReportSurvey: keyReport,
  KeyReportRiskAssessment: keyReport,
  KeyReportViewDetail: keyReport,

  BookingHealth: bookingHealth,
  BookingSurvey: bookingSurvey,
  BookingProposal: bookingProposal,
  BookingProgram: bookingProgram,
  BookingList: bookingList,
  BookingSatisfaction: bookingList,
  BookingContent: bookingContent,
  BookingCalendar: bookingCalendar,

  BookingActivity: bookingActivity,
  BookingActivityDetail: bookingActivity,
  BookingActivitySignUp: bookingActivity,
  ActivityInvite: bookingActivity,
  ActivityFamily: bookingActivity,
  ActivityFamilyAdd: bookingActivity,
  ActivityFamilyEdit: bookingActivity,
  ActivityPartner: bookingActivity,
  ActivityFeedback: bookingActivity,
  ActivityQRCode: bookingActivity,

  BookingService: bookingService,
  BookingNewCase: bookingService,
  BookingServiceCalendar: bookingService,
  BookingData: bookingService,

  HealthKnowledge: healthKnowledge,
  HealthArticle: healthKnowledge,
  HealthArticleSearch: healthKnowledge,
  HealthArticleList: healthKnowledge,

  Medicine: medicine,
  MedicineDetail: medicine,
  QueryMedicine: medicine,
  QueryMedicineRecord: medicine,

  HealthBook: healthBook,
  HealthBookDetail: healthBook,
  HealthBookSelector: healthBook,
  MhbTypeSelector: healthBook,
  HospitalSelector: healthBook,
  DiseaseSelector: healthBook,
  HealthBookApplication: healthBook,

  Allergy: allergy,

  Announcement: announcement,
  HealthNews: announcement,
  AnnouncementList: announcement,
  AnnouncementSub: announcement,
  AnnouncementSearch: announcement,

  Notification: notification,
  NotificationDetail: notification,
  NotificationArticle: notification,
  NotificationDetailByUser: notification,
  NotificationArticleByUser: notification,

  IntroAndSetting: profile,
  PersonalProfile: profile,
  EditProfile: profile,
  EditPassword: profile,
  StandardSetting: profile,
  DataSync: profile,
  MessageNotify: messageNotify,
  MessageNotifyDetail: messageNotify,
  EnterpriseInfo: profile,
  ContactData: profile,
  AboutTOLVY: profile,
  PrivacyStatement: profile,
  DataGrant: dataGrant,
  FeaturesIntroduce: guides,
  ClearCache: profile,

  ContactUs: contactUs,
  ContactUsHistory: contactUs,
  ContactUsDetail: contactUs,

  Language: language,

  Biometrics: biometrics,
  BiometricsNotice: biometrics,

  EnterpriseEmergencyInfo: profile,

  Demo: demo,
};
