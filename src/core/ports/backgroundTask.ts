import * as BackgroundTask from 'expo-background-task';
import * as TaskManager from 'expo-task-manager';

const NAME = 'health-data-sync';
let onWakeUp: () => Promise<void> = () => Promise.resolve();

// The phone may start the app for the task alone, so the task must be known as soon as the bundle loads.
TaskManager.defineTask(NAME, async () => {
  try {
    await onWakeUp();
    return BackgroundTask.BackgroundTaskResult.Success;
  } catch (error) {
    console.error('[background-fetch] error:', error);
    return BackgroundTask.BackgroundTaskResult.Failed;
  }
});

/** Has the phone wake the app now and then. The wake-up ends when the promise does. */
export const backgroundTask = {
  configure: async (wakeUp: () => Promise<void>) => {
    onWakeUp = wakeUp;
    await BackgroundTask.registerTaskAsync(NAME);
  },
  getStatus: async () => {
    const status = await BackgroundTask.getStatusAsync();
    return status === BackgroundTask.BackgroundTaskStatus.Available ? 'enabled' : 'restricted';
  },
};
