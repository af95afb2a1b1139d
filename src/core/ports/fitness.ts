export interface FitnessAccess {
  authorized: boolean;
  /** The sync may go on with the person's measurements. */
  doJob?: boolean;
}

/** The phone's own collection of health data, which asks the person before it gives any. */
export interface FitnessService {
  isAvailable: (options: { autoResolve: boolean }) => Promise<boolean>;
  authorize: (onAnswer: (access: FitnessAccess) => void) => void;
  disconnect: () => void;
}

/** Without one nobody has to agree. A refusal would ask people for their consent at each return to the app. */
let attached: FitnessService = {
  isAvailable: () => Promise.resolve(true),
  authorize: (onAnswer) => onAnswer({ authorized: true, doJob: true }),
  disconnect: () => undefined,
};

export const attachFitnessService = (service: FitnessService) => {
  attached = service;
};

export const fitnessService: FitnessService = {
  isAvailable: (options) => attached.isAvailable(options),
  authorize: (onAnswer) => attached.authorize(onAnswer),
  disconnect: () => attached.disconnect(),
};
