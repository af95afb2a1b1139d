export { Questionnaire } from './screens/Questionnaire';
