/** What the app tells the worker that fills the tables of vital signs. */
export interface SyncMessage {
  /** Run a sync, stop because of a logout, or forget everything because the account or the phone changed. */
  task: 'execute' | 'terminate' | 'reset';
  uid?: string;
  token?: string;
  url?: string;
  allowIot?: boolean;
  height?: string | number;
  weight?: string | number;
  disabledAnalyzeStep?: boolean;
}

interface SyncWorker {
  deliver: (message: SyncMessage) => void;
}

let worker: SyncWorker | undefined;
let listener: (text: string) => void = () => undefined;

/**
 * A build may attach a worker; without one the tables keep what they hold. The worker reports with JSON texts: {"sync": true}
 * when it begins, {"sync": false} when it has ended or finds nothing to do, with "hasFailed": true if data are missing, and
 * {"isBackgroundFetch": true} after a wake-up.
 */
export const attachSyncWorker = (create: (report: (text: string) => void) => SyncWorker) => {
  worker = create((text) => listener(text));
};

export const syncWorker = {
  /** Shows that a sync is coming while the app prepares it. The worker's own reports follow, unless it is called off. */
  announce: () => {
    if (worker) listener('{"sync":true}');
  },
  callOff: () => {
    if (worker) listener('{"sync":false}');
  },
  /** False where there is no worker. */
  deliver: (message: SyncMessage) => {
    worker?.deliver(message);
    return worker !== undefined;
  },
  listen: (onReport: (text: string) => void) => {
    listener = onReport;
  },
};
