export { FeaturesIntroduce } from './screens/FeaturesIntroduce';
export { IotApplication } from './screens/IotApplication';
export { IotLink } from './screens/IotLink';
