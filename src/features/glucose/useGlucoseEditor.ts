import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { GlucoseRecord } from '../../core/database/healthDataQueries';
import { useAppDispatch } from '../../core/store/hooks';
import { navigationService } from '../../navigation/navigationService';
import { goToGlucoseDetail } from './glucoseActions';
import { newDetail } from './recordForm';

/** Gives the operation that opens the editor, with a value or for a new one. Two quick presses open it once. */
export function useGlucoseEditor() {
  const { isFocused } = useNavigation();
  const dispatch = useAppDispatch();
  return useCallback(
    (record?: GlucoseRecord) => {
      if (!isFocused()) return;
      const action = record ? 'edit' : 'add';
      const detail = record ?? newDetail();
      dispatch(goToGlucoseDetail(detail, action));
      navigationService.navigate('GlucoseDetail', { action, detail });
    },
    [dispatch, isFocused],
  );
}
