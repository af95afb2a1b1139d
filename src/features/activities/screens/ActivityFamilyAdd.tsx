import { FamilyForm } from '../components/FamilyForm';

export const ActivityFamilyAdd = () => <FamilyForm />;
