import { parseDate } from '../../../components/dateFormat';
import { AppGlobal } from '../../../core/AppGlobal';

/** A day as the service writes it, in the form that people know. It is a local day wherever they are. */
export const reportDate = (date: string) => parseDate(date, 'YYYY-MM-DD')?.format(AppGlobal.formatDate) ?? date;
