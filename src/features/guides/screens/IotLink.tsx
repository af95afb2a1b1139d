import { Pages } from '../components/Pages';

/** Shows how the app is let read the health data of the phone. */
export const IotLink = () => <Pages isShowNavBar />;
