import type { TempInfo } from './bodyTemperatureService';

/** Digits, if wanted a point and one more digit, and above 0. The field itself also takes "+36" and ".5". */
export const isTemperature = (text: string) => /^\d+(\.\d?)?$/.test(text) && Number.parseFloat(text) > 0;

/** Whether the person has yet to sign the statement in force. The number 7 and the text "7" are two versions. */
export const isStatementDue = ({ versionInfo, signedUpFile }: TempInfo) => signedUpFile?.id !== versionInfo.id;
