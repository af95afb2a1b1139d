import { type RouteProp, useRoute } from '@react-navigation/native';
import { AfterChanges } from '../../../components/page/AfterChanges';
import type { ScreenParamList } from '../../../navigation/params';
import { DiaryForm } from '../components/DiaryForm';
import { WithItems } from '../components/WithItems';
import { dayOf } from '../dayStamp';
import { ENTRY_CHANGES } from '../diaryChanges';

/** Writes the entry of a day. */
export function DiaryAdd() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'DiaryAdd'>>().params;
  return (
    <AfterChanges of={ENTRY_CHANGES}>
      <WithItems>
        <DiaryForm day={dayOf(model.date)} />
      </WithItems>
    </AfterChanges>
  );
}
