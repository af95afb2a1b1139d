import { requestEpic } from '../../../core/store/requestEpic';
import { getWholeResvListService } from '../../reservations/healthReservation';

export const getUserResvListEpic = requestEpic('GET_BL_USER_RESV_LIST', getWholeResvListService);
