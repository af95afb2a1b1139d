import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParamList } from '../../../navigation/params';
import { DiaryForm } from '../components/DiaryForm';
import { WithItems } from '../components/WithItems';
import { dayOf } from '../dayStamp';

/** Writes the entry of a day. */
export function DiaryAdd() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'DiaryAdd'>>().params;
  return (
    <WithItems>
      <DiaryForm day={dayOf(model.date)} />
    </WithItems>
  );
}
