import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { useAppStore } from '../../../core/store/hooks';
import type { ScreenParamList } from '../../../navigation/params';
import { FamilyForm } from '../components/FamilyForm';

export const ActivityFamilyEdit = () => (
  <AfterChanges of={['SET_RELATIONSHIP_REQUEST']}>
    <Editor />
  </AfterChanges>
);

function Editor() {
  const { data, relation } = useRoute<RouteProp<ScreenParamList, 'ActivityFamilyEdit'>>().params.model;
  const [stored] = useState(
    useAppStore()
      .getState()
      .bookingActivity.familyData.find(({ id }) => id === data.id) ?? data,
  );
  return <FamilyForm stored={stored} relation={relation} />;
}
