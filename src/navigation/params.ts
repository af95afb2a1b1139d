import type { GlucoseParams } from '../features/glucose/glucoseScreens';
import type { HealthBookParams } from '../features/healthBook/healthBookScreens';
import type { HealthRecordParams } from '../features/healthRecord/healthRecordScreens';
import type { HealthScheduleParams } from '../features/healthSchedule/healthScheduleScreens';
import type { KeyReportParams } from '../features/keyReport/keyReportScreens';
import type { DicomParams } from '../features/dicom/dicomScreens';
import type { GeneReportParams } from '../features/geneReport/geneReportScreens';
import type { LoginParams } from '../features/login/loginScreens';
import type { SetupParams } from '../features/login/setup/setupScreens';
import type { MedicineParams } from '../features/medicine/medicineScreens';
import type { ScreenName } from './routes';

/**
 * What a screen is opened with, as its feature says; what stands here belongs to features that have no screens yet.
 * A screen that isn't listed takes nothing.
 */
export interface RouteParams
  extends
    HealthBookParams,
    GeneReportParams,
    DicomParams,
    LoginParams,
    SetupParams,
    GlucoseParams,
    HealthRecordParams,
    HealthScheduleParams,
    KeyReportParams,
    MedicineParams {
  ActivityQRCode: { activityId: string };
  HealthArticle: { articleId: number };
  /** From the questionnaire of the key report, back leads to the body map. */
  ContactUs: { fromKeyReportSurvey?: boolean } | undefined;
  NotificationDetailByUser: { pushId: number | string };
  /** From where it lists the messages. */
  Notification: { isFromHome?: true; isFromGlucose?: true } | undefined;
}

export type ParamsOf<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Any screen may keep the drawer closed while it shows. */
export type AnyParams = Partial<Record<string, unknown>> & { drawerLockMode?: 'locked-closed' };

export type ScreenParamList = { [Name in ScreenName]: ParamsOf<Name> & AnyParams };
