import { showDate } from '../../components/dateFormat';
import { AppGlobal } from '../../core/AppGlobal';

/** "2027/01/18 示範健檢中心": tells a checkup from others where it isn't on show. */
export const checkupName = ({ resvDate, hospitalName = '' }: { resvDate: string; hospitalName?: string }) =>
  `${showDate(resvDate, AppGlobal.formatDate, '')} ${hospitalName}`.trim();
