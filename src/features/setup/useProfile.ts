import { useEffect, useState } from 'react';
import { isFailure } from '../../core/store/Action';
import { useAppSelector } from '../../core/store/hooks';
import { useQuestion } from '../../core/store/useRequest';
import { getPersonalInfo } from '../profile/profileActions';
import type { getProfileDataEpic } from '../profile/profileEpics';
import type { PersonalInfo } from '../profile/profileService';
import { useIsForward } from './useIsForward';

/** Fetches the profile for a step to which the one before has brought none along. */
export function useProfile(take: (person: PersonalInfo) => void) {
  const isForward = useIsForward();
  const { personalInfo } = useAppSelector((state) => state.initSetup);
  const [isTold] = useState(isForward && Boolean(personalInfo?.user));
  const load = useQuestion<typeof getProfileDataEpic>((answer) => {
    if (!isFailure(answer)) take(answer.payload);
  });
  useEffect(() => {
    if (!isTold) load(getPersonalInfo());
  }, [isTold, load]);
}
