import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useAppStore } from '../../../core/store/hooks';
import type { ScreenParamList } from '../../../navigation/params';
import { FamilyForm } from '../components/FamilyForm';

export function ActivityFamilyEdit() {
  const { data, relation } = useRoute<RouteProp<ScreenParamList, 'ActivityFamilyEdit'>>().params.model;
  const [stored] = useState(
    useAppStore()
      .getState()
      .bookingActivity.familyData.find(({ id }) => id === data.id) ?? data,
  );
  return <FamilyForm stored={stored} relation={relation} />;
}
