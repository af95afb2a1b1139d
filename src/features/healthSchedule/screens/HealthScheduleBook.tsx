import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParamList } from '../../../navigation/params';
import { RecordView } from '../../healthBook/shared/RecordView';
import { useCloseButton } from '../useCloseButton';

/** A record of the passbook. */
export function HealthScheduleBook() {
  const { selectedMainId, mhbType, ref009, fileNameMapData } =
    useRoute<RouteProp<ScreenParamList, 'HealthScheduleBook'>>().params;
  useCloseButton();
  return (
    <RecordView
      selectedMainId={selectedMainId}
      mhbType={mhbType}
      ref009={ref009}
      fileNameMap={fileNameMapData}
      separator="-"
      isWhole
    />
  );
}
