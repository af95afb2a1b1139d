export { IntroAndSetting } from './screens/IntroAndSetting';
