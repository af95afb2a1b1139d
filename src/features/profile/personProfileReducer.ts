import type { ImageSourcePropType } from 'react-native';
import { avatarOf } from '../../core/photoSource';
import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './profileActions';
import type * as epics from './profileEpics';
import type { PersonalInfo, Relationship } from './profileService';

/** The profile of whoever is logged in, read by many features. */
export interface PersonProfileState {
  /** The last request or success; failures leave it. */
  state: ActionType | null;
  data: Partial<PersonalInfo>;
  personalInfo: PersonalInfo | null;
  emrRelationships: readonly Relationship[];
  avatarSource: ImageSourcePropType;
  photo: { photo: string | null } | null;
  /** True from the start, so that a screen waits for its first answer. */
  isLoading: boolean;
  error: unknown;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly personProfile: PersonProfileState;
  }
}

type ProfileAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: PersonProfileState = {
  state: null,
  data: {},
  personalInfo: null,
  emrRelationships: [],
  avatarSource: {},
  photo: null,
  isLoading: true,
  error: null,
};

/** Names the relationship to the emergency contact, which the record gives by its key. */
const setPersonData = ([relationships, person]: readonly [readonly Relationship[], PersonalInfo]): PersonalInfo => {
  const name = relationships.findLast(({ key }) => key === person.emrRelationship)?.name;
  return name === undefined ? person : { ...person, emrRelationshipName: name };
};

export function personProfileReducer(profile: PersonProfileState = initial, action: ProfileAction): PersonProfileState {
  const { type } = action;
  const withPerson = (person: PersonalInfo) => ({
    ...profile,
    state: type as ActionType,
    isLoading: false,
    data: person,
    personalInfo: person,
  });
  const loaded = (person: PersonalInfo) => ({ ...withPerson(person), avatarSource: avatarOf(person.photo) });
  switch (type) {
    case 'GET_PERSONPROFILE_PERSONALINFO_REQUEST':
    case 'GET_PERSONPROFILE_EMRRELATIONSHIP_REQUEST':
    case 'EDIT_PERSONALPHOTO_REQUEST':
    case 'DELETE_PERSONALPHOTO_REQUEST':
      return { ...profile, state: type, isLoading: true };
    case 'GET_PERSONPROFILE_PERSONALINFO_SUCCESS':
      return loaded(action.payload);
    case 'GET_PERSONPROFILE_EMRRELATIONSHIP_SUCCESS':
      return { ...loaded(setPersonData(action.payload)), emrRelationships: action.payload[0] };
    case 'EDIT_PERSONALPROFILE_SUCCESS':
      // A service that doesn't repeat the record has kept what was sent.
      return withPerson(
        action.payload.user ?? ({ ...profile.personalInfo, ...action.request.payload.params } as PersonalInfo),
      );
    case 'EDIT_PERSONALPHOTO_SUCCESS':
    case 'DELETE_PERSONALPHOTO_SUCCESS': {
      const { photo } = action.payload;
      return { ...profile, state: type, isLoading: false, photo: { photo }, avatarSource: avatarOf(photo) };
    }
    case 'GET_PERSONPROFILE_PERSONALINFO_FAILURE':
    case 'GET_PERSONPROFILE_EMRRELATIONSHIP_FAILURE':
    case 'EDIT_PERSONALPHOTO_FAILURE':
    case 'DELETE_PERSONALPHOTO_FAILURE':
      return { ...profile, isLoading: false, error: action.payload };
    default:
      return profile;
  }
}
