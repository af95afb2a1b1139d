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

let attached: FitnessService = {
  isAvailable: () =>
    Promise.reject(Object.assign(new Error('No fitness service is attached'), { code: 'unavailable' })),
  authorize: (onAnswer) => onAnswer({ authorized: false }),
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
