import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import type { FamilyMember, RelationshipCodes } from './activityService';

/** What a relation is called. One that the company has taken out of its codes goes by its key. */
export const setRelationName = (codes: RelationshipCodes | null, relationship: string) =>
  codes?.relationship.find(({ key }) => key === relationship)?.name ?? relationship;

export const setGender = (gender: string | null) =>
  I18n.t(gender === 'M' ? 'activityFamily.male' : 'activityFamily.female');

/** A member of the family as an activity takes them. */
export const registeredMember = (member: FamilyMember, codes: RelationshipCodes | null) => ({
  ...member,
  accountUid: AppGlobal.user.uid,
  genderDesc: setGender(member.gender),
  rDesc: setRelationName(codes, member.relationship),
  selected: true,
  statusDesc: null,
});

/** What people fill in about somebody of the family. The gender follows from most relations. */
export interface FamilyValues {
  relationship?: string;
  gender?: string | null;
  name?: string;
  govId?: string | null;
  birthday?: string | null;
  phone?: string | null;
  email?: string | null;
}

/** The gender that a relation presets; undefined where it could be either. */
export function presetGender(codes: RelationshipCodes | null, relationship: string) {
  if (relationship === 'sibling' || relationship === 'friend') return undefined;
  return codes?.genderMap[relationship] ?? 'M';
}

/** What the service keeps. Of somebody it knows all goes back that it has told. */
export function setFamilyData(
  { relationship = '', gender = '', name = '', govId = '', birthday = '', phone = '', email = '' }: FamilyValues,
  stored: FamilyMember | undefined,
  codes: RelationshipCodes | null,
) {
  const values = { birthday, email, gender, govId: govId && govId.toUpperCase(), name, phone, relationship };
  if (!stored) return { ...values, id: null };
  const { uid } = AppGlobal.user;
  return {
    ...stored,
    ...values,
    accountUid: uid,
    genderDesc: setGender(gender),
    modifier: uid,
    modifyDate: Date.now(),
    rDesc: setRelationName(codes, relationship),
    statusDesc: null,
  };
}
