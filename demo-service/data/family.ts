/*
 * Supplies the relatives a member can bring along, together with the relationships to choose from.
 * Short tuples per account are expanded into full records, with ids counted from 901 and contact
 * details made from the position. Accounts without tuples get an empty list.
 */
import { inDays } from './daysAgo';
import type { Member } from './members';
import { perMember } from '../service';

/** In the order in which people choose from them. */
export const RELATIONS: Record<string, string> = {
  father: '父親',
  mother: '母親',
  spouse: '配偶',
  child: '子女',
  sibling: '兄弟姊妹',
  friend: '朋友',
};

/**
 * Children, siblings and friends have no entry, as the relationship doesn't settle their gender.
 */
export const genderMap = ({ gender }: Member) => ({ father: 'M', mother: 'F', spouse: gender === 'F' ? 'M' : 'F' });

export interface Relative {
  id: number;
  /**
   * The member's own account, not one of the relative.
   */
  accountUid: string;
  name: string;
  gender: string;
  govId: string;
  /** "YYYY/MM/DD" */
  birthday: string;
  phone: string;
  email: string;
  /** A key of the relations. */
  relationship: string;
  createDate: number;
  creator: string;
  modifier: string | null;
  modifyDate: number | null;
}

type Given = [name: string, relationship: string, gender: string, birthday: string, govId: string];

/**
 * Functions, so that the child's birthday is worked out on request and stays 1,560 days back.
 */
const FAMILIES: Record<string, () => Given[]> = {
  demo: () => [
    ['林國棟', 'father', 'M', '1957/03/21', 'A100000021'],
    ['陳美玲', 'mother', 'F', '1960/08/05', 'A200000030'],
    ['張士傑', 'spouse', 'M', '1986/11/12', 'A100000049'],
    ['張語安', 'child', 'F', inDays(-4 * 365 - 100, 'YYYY/MM/DD'), 'A200000058'],
  ],
};

/** Whom a member can bring along. */
export const familyOf = perMember(({ accountId, accountUID }): Relative[] =>
  (FAMILIES[accountId]?.() ?? []).map(([name, relationship, gender, birthday, govId], index) => ({
    id: 901 + index,
    accountUid: accountUID,
    name,
    gender,
    govId,
    birthday,
    phone: `09000003${index}1`,
    email: `family${index + 1}@example.com`,
    relationship,
    createDate: Date.parse(inDays(-400)),
    creator: accountUID,
    modifier: null,
    modifyDate: null,
  })),
);
