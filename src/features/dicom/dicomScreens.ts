import type { DicomStudy } from '../healthReport/healthReportService';

export { Dicom } from './screens/Dicom';
export { DicomView } from './screens/DicomView';

export interface DicomParams {
  DicomView: { model: DicomStudy };
}
