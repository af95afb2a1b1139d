import type { DicomStudy } from '../healthReport/healthReportService';

export { Dicom } from './screens/Dicom';
export { DicomView } from './screens/DicomView';

declare module '../../navigation/params' {
  interface RouteParams {
    DicomView: { model: DicomStudy };
  }
}
