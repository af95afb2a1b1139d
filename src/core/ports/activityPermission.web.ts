/** Browsers count no steps, so there is nothing to ask for. */
export const getActivityRecognitionPermission = () => Promise.resolve(true);
