export { Allergy } from './screens/Allergy';
