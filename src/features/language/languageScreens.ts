export { Language } from './screens/Language';
