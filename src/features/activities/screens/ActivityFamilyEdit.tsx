import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParamList } from '../../../navigation/params';
import { FamilyForm } from '../components/FamilyForm';

export function ActivityFamilyEdit() {
  const { data, relation } = useRoute<RouteProp<ScreenParamList, 'ActivityFamilyEdit'>>().params.model;
  return <FamilyForm stored={data} relation={relation} />;
}
