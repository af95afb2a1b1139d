import { fitnessService } from '../ports/fitness';

/** The phone's fitness service under the name that the app's settings use. */
export const GoogleFit = {
  ...fitnessService,
  isAvailable: ({ autoResolve = true } = {}) => fitnessService.isAvailable({ autoResolve }),
};
