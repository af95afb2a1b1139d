// All features but the login, whose epics are at hand from the start. A line for each module, which takes part whole.
export * as biometrics from '../../features/biometrics/biometricsEpics';
export * as diary from '../../features/diary/diaryEpics';
export * as dicom from '../../features/dicom/dicomEpics';
export * as geneReport from '../../features/geneReport/geneReportEpics';
export * as glucose from '../../features/glucose/glucoseEpics';
export * as healthBook from '../../features/healthBook/healthBookEpics';
export * as healthReport from '../../features/healthReport/healthReportEpics';
export * as healthSchedule from '../../features/healthSchedule/healthScheduleEpics';
export * as home from '../../features/home/homeEpics';
export * as initSetup from '../../features/setup/initSetupEpics';
export * as keyReport from '../../features/keyReport/keyReportEpics';
export * as language from '../../features/language/languageEpics';
export * as medicine from '../../features/medicine/medicineEpics';
export * as messageNotify from '../../features/messageNotify/messageNotifyEpics';
export * as notification from '../../features/notification/notificationEpics';
export * as profile from '../../features/profile/profileEpics';
