import { type RouteProp, useRoute } from '@react-navigation/native';
import { AfterChanges } from '../../../components/page/AfterChanges';
import type { ScreenParamList } from '../../../navigation/params';
import { DiaryForm } from '../components/DiaryForm';
import { parseUTCTimeToLocalDateTxt } from '../dayStamp';
import { ENTRY_CHANGES } from '../diaryChanges';

/** Changes or deletes an entry. */
export function DiaryEdit() {
  const { detail } = useRoute<RouteProp<ScreenParamList, 'DiaryEdit'>>().params.model;
  // Opened for another entry while it still lies in the stack, the screen comes back with new params.
  return (
    <AfterChanges of={ENTRY_CHANGES}>
      <DiaryForm key={detail.id} day={parseUTCTimeToLocalDateTxt(detail.diaryDate)} entry={detail} />
    </AfterChanges>
  );
}
