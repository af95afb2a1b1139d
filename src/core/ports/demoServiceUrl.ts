import Constants from 'expo-constants';

/** The demo service of the computer that serves the app, as a phone on the same network reaches it. */
export const demoServiceUrl = () => `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}/service/`;
