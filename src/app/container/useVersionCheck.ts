import { useCallback, useState } from 'react';
import { deleteDicomFolder } from '../../features/dicom/dicomCache';
import { VersionCheck } from '../../core/VersionCheck';

/** Asks for a newer version, and holds what the dialogs say about it. */
export function useVersionCheck() {
  const [isUpdateNeeded, setUpdateNeeded] = useState(false);
  const [updateMessage, setUpdateMessage] = useState('');

  const checkAppVersion = useCallback(async () => {
    console.log('VersionCheck.getCurrentVersion: ', VersionCheck.getCurrentVersion());
    const answer = await VersionCheck.needUpdate();
    console.log('VersionCheck.needUpdate: ', JSON.stringify(answer));
    if (answer.isNeeded) setUpdateNeeded(true);
    // The first message of a run stays; a later one would only interrupt again.
    else if (answer.content) setUpdateMessage((message) => message || (answer.content ?? ''));
    await deleteDicomFolder();
  }, []);

  return { isUpdateNeeded, closeUpdate: () => setUpdateNeeded(false), updateMessage, checkAppVersion };
}
