import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';

/** The organs of the body map, from the top. Places are in units from the upper left corner of the body. */
export const KEY_REPORT = [
  { keyCode: 'Brain', text: I18n.t('keyReport.brain'), pointLeft: 43, pointTop: 35, btnTop: 16 },
  { keyCode: 'stroke', text: I18n.t('keyReport.stroke'), pointLeft: 43, pointTop: 35, btnTop: 74.6 },
  {
    keyCode: 'RespiratorySystem',
    text: I18n.t('keyReport.respiratorySystem'),
    pointLeft: 43,
    pointTop: 124,
    btnTop: 133,
  },
  { keyCode: 'ACS', text: I18n.t('keyReport.acs'), pointLeft: 50, pointTop: 172, btnTop: 191 },
  { keyCode: 'LiverDisease', text: I18n.t('keyReport.liverDisease'), pointLeft: 35, pointTop: 194, btnTop: 250.2 },
  { keyCode: 'LiverCancer', text: I18n.t('keyReport.liverCancer'), pointLeft: 35, pointTop: 194, btnTop: 309 },
  { keyCode: 'allergy', text: I18n.t('keyReport.allergy'), pointLeft: 152, pointTop: 338, btnTop: 367.3 },
  {
    keyCode: 'metabolicSyndrome',
    text: I18n.t('keyReport.metabolicSyndrome'),
    pointLeft: 50,
    pointTop: 220,
    btnTop: 426.3,
  },
  { keyCode: 'KidneyFailure', text: I18n.t('keyReport.kidneyFailure'), pointLeft: 26, pointTop: 250, btnTop: 485.9 },
  { keyCode: 'BoneDisease', text: I18n.t('keyReport.boneDisease'), pointLeft: 69, pointTop: 484, btnTop: 544.4 },
] as const;
export type Organ = (typeof KEY_REPORT)[number];

const organIcons = new Map([
  ['Stroke', images.ic_stroke],
  ['stroke', images.ic_stroke],
  ['Brain', images.ic_stroke],
  ['ACS', images.ic_acs],
  ['BloodSyndrome', images.ic_bloodsyndrome],
  ['allergy', images.ic_allergy],
  ['StomachDisease', images.ic_stomach_disease],
  ['LiverCancer', images.ic_liver_disease],
  ['LiverDisease', images.ic_liver_disease],
  ['metabolicSyndrome', images.ic_metabolicsyndrome],
  ['Diabetes', images.ic_metabolicsyndrome],
  ['Gallstone', images.ic_gallstone],
  ['KidneyFailure', images.ic_kidney_failure],
  ['BoneDisease', images.ic_bone_disease],
  ['RespiratorySystem', images.ic_respiratorysystem],
]);
export const getOrganIcon = (keyCode: string) => organIcons.get(keyCode);

const severityIcons = new Map([
  ['INFO', images.ic_info],
  ['WARN', images.ic_warn],
  ['FATAL', images.ic_fatal],
  ['ERROR', images.ic_error],
]);
/** Findings that are none of people's business have no sign. */
export const getSeverityIcon = (severity: string) => severityIcons.get(severity);
