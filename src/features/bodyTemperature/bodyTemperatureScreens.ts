export { BodyTemperature } from './screens/BodyTemperature';
export { BodyTemperatureStatement } from './screens/BodyTemperatureStatement';

declare module '../../navigation/params' {
  interface RouteParams {
    /** Whoever has just signed the statement needs no hint that there is one. */
    BodyTemperature: { isFromStatement?: boolean } | undefined;
    /** Nobody reports a temperature without having signed the statement in force. */
    BodyTemperatureStatement: { isForce?: boolean } | undefined;
  }
}
