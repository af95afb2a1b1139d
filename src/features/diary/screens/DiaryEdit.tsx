import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParamList } from '../../../navigation/params';
import { DiaryForm } from '../components/DiaryForm';
import { parseUTCTimeToLocalDateTxt } from '../dayStamp';

/** Changes or deletes an entry. */
export function DiaryEdit() {
  const { detail } = useRoute<RouteProp<ScreenParamList, 'DiaryEdit'>>().params.model;
  // Opened for another entry while it still lies in the stack, the screen comes back with new params.
  return <DiaryForm key={detail.id} day={parseUTCTimeToLocalDateTxt(detail.diaryDate)} entry={detail} />;
}
