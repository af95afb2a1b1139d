export { DataGrant } from './screens/DataGrant';
