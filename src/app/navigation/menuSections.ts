import { SECTIONS, type SectionName } from '../../core/appConstants';
import { images } from '../../images/images';

const pair = (normal: keyof typeof images, pressed: keyof typeof images) => ({
  normal: images[normal],
  pressed: images[pressed],
});

export const sectionIcons: Record<SectionName, ReturnType<typeof pair>> = {
  HomeNavigator: pair('menu_dashboard_normal', 'menu_dashboard_pressed'),
  HealthKnowledgeNavigator: pair('menu_knowledge_normal', 'menu_knowledge_pressed'),
  HealthRecordNavigator: pair('menu_healthrecord_normal', 'menu_healthrecord_pressed'),
  DiaryNavigator: pair('menu_diary_normal', 'menu_diary_pressed'),
  QuestionnaireNavigator: pair('menu_questionnaire_normal', 'menu_questionnaire_pressed'),
  HealthScheduleNavigator: pair('menu_calender_normal', 'menu_calender_pressed'),
  PregnancyNavigator: pair('menu_pregnancy_normal', 'menu_pregnancy_pressed'),
  GlucoseNavigator: pair('menu_diabetes_normal', 'menu_diabetes_pressed'),
  BodyTemperatureNavigator: pair('menu_dashboard_normal', 'menu_dashboard_pressed'),
  EnterpriseEmergencyInfoNavigator: pair('menu_emergency_normal', 'menu_emergency_pressed'),
  HealthReportNavigator: pair('menu_healthreport_Normal', 'menu_healthreport_pressed'),
  DicomNavigator: pair('menu_dicom_normal', 'menu_dicom_pressed'),
  GeneReportNavigator: pair('menu_genereport_normal', 'menu_genereport_pressed'),
  KeyReportNavigator: pair('menu_keyreport_normal', 'menu_keyreport_pressed'),
  BookingHealthNavigator: pair('menu_healthcheckbooking_normal', 'menu_healthcheckbooking_pressed'),
  BookingActivityNavigator: pair('menu_activitybooking_normal', 'menu_activitybooking_pressed'),
  BookingServiceNavigator: pair('menu_servicebooking_normal', 'menu_servicebooking_pressed'),
  MedicineNavigator: pair('menu_medicine_normal', 'menu_medicine_pressed'),
  AllergyNavigator: pair('menu_allergy_normal', 'menu_allergy_pressed'),
  AnnouncementNavigator: pair('meun_article_normal', 'meun_article_pressed'),
  PushNotificationNavigator: pair('menu_message_normal', 'menu_message_pressed'),
  PersonalProfileNavigator: pair('menu_setting_normal', 'menu_setting_pressed'),
};

/** The sections of a menu group that the service allows, in the group's order. */
export const getSectionNavigators = (group: readonly SectionName[], allowed: readonly string[]) =>
  group.filter((name) => allowed.includes(name));

/** The groups as the menu shows them; a group without a section is left out. */
export const menuGroups = (allowed: readonly string[], excluded: readonly string[]) =>
  SECTIONS.map((group) => getSectionNavigators(group, allowed).filter((name) => !excluded.includes(name))).filter(
    (group) => group.length > 0,
  );

// These stay useful without the service.
const OFFLINE: readonly SectionName[] = ['HomeNavigator', 'HealthRecordNavigator', 'GlucoseNavigator'];
export const isUsable = (name: SectionName, isOffline: boolean) => !isOffline || OFFLINE.includes(name);

const WIDE: readonly SectionName[] = ['PersonalProfileNavigator', 'HealthScheduleNavigator', 'QuestionnaireNavigator'];

const CELL = 64;
const GAP = 16;

/** Width and margins of a cell. A wide one reaches into the gaps, so that all badges stand in their columns. */
export function cellSize(name: SectionName, isEnglish: boolean) {
  const isWidest = isEnglish && name === 'BookingHealthNavigator';
  const width = isWidest ? 74 : WIDE.includes(name) ? 67 : CELL;
  const marginLeft = (CELL - width) / 2;
  return { width, marginLeft, marginRight: GAP + marginLeft };
}
