export { DiseaseSelector } from './screens/DiseaseSelector';
export { HealthBook } from './screens/HealthBook';
export { HealthBookApplication } from './screens/HealthBookApplication';
export { HealthBookDetail } from './screens/HealthBookDetail';
export { HealthBookSelector } from './screens/HealthBookSelector';
export { HospitalSelector } from './screens/HospitalSelector';
export { MhbTypeSelector } from './screens/MhbTypeSelector';

declare module '../../navigation/params' {
  interface RouteParams {
    HealthBookDetail: {
      selectedMainId: string;
      orderCodes: string;
      /** A record, or the page of a whole file. */
      dataType: 'XML' | 'HTML';
      mhbType: string;
    };
    HealthBookSelector: { searchRange: string };
  }
}
