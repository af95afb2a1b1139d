import type { PersonalInfo, Relationship } from './profileService';

export { ContactData } from './screens/ContactData';
export { EditPassword } from './screens/EditPassword';
export { EditProfile } from './screens/EditProfile';
export { EnterpriseEmergencyInfo } from './screens/EnterpriseEmergencyInfo';
export { EnterpriseInfo } from './screens/EnterpriseInfo';
export { IntroAndSetting } from './screens/IntroAndSetting';
export { PersonalProfile } from './screens/PersonalProfile';

declare module '../../navigation/params' {
  interface RouteParams {
    EditProfile: { userData: PersonalInfo; emrRelationships: readonly Relationship[] };
    EnterpriseInfo: { userData: PersonalInfo };
  }
}
