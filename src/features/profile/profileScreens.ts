import type { PersonalInfo, Relationship } from './profileService';

export { AboutTOLVY } from './screens/AboutTOLVY';
export { ClearCache } from './screens/ClearCache';
export { ContactData } from './screens/ContactData';
export { DataSync } from './screens/DataSync';
export { EditPassword } from './screens/EditPassword';
export { EditProfile } from './screens/EditProfile';
export { EnterpriseEmergencyInfo } from './screens/EnterpriseEmergencyInfo';
export { EnterpriseInfo } from './screens/EnterpriseInfo';
export { IntroAndSetting } from './screens/IntroAndSetting';
export { PersonalProfile } from './screens/PersonalProfile';
export { PrivacyStatement } from './screens/PrivacyStatement';
export { StandardSetting } from './screens/StandardSetting';

declare module '../../navigation/params' {
  interface RouteParams {
    EditProfile: { userData: PersonalInfo; emrRelationships: readonly Relationship[] };
    EnterpriseInfo: { userData: PersonalInfo };
  }
}
