import { showAlert } from '../../components/dialogs/showAlert';
import { Database } from '../../core/database/Database';
import { openingNotice } from '../../core/database/openingNotice';

/** Says what people can do where their health data can't be opened. */
export const openHealthData = () => Database.db.catch((error: unknown) => showAlert({ content: openingNotice(error) }));
