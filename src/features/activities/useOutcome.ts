import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { tellFailure } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAnswers } from '../../core/store/useRequest';
import { failureText } from './failureText';

/**
 * How the last try went to load what several screens share, whoever asked. While there is something to show, the screen
 * on top tells of a failure; else the failure stands in its place.
 */
export function useOutcome(answers: readonly ActionType[], hasData: boolean) {
  const isOnTop = useIsFocused();
  const [outcome, setOutcome] = useState<'done' | 'failed' | null>(null);
  useAnswers<Action>(answers, (answer) => {
    setOutcome(isFailure(answer) ? 'failed' : 'done');
    if (isFailure(answer) && hasData && isOnTop) tellFailure(answer, failureText(answer));
  });
  return outcome;
}

export const RELATION_ANSWERS = ['GET_BKACTIVITY_RELATION_SUCCESS', 'GET_BKACTIVITY_RELATION_FAILURE'] as const;
// The ends of the two chains
export const YEAR_ANSWERS = [
  'GET_BKACTIVITY_DETAIL_DATA_SUCCESS',
  'GET_BKACTIVITY_DETAIL_DATA_FAILURE',
  'GET_BKACTIVITY_DATA_FAILURE',
] as const;
export const LIST_ANSWERS = [
  'GET_BKACTIVITY_LIST_DATA_SUCCESS',
  'GET_BKACTIVITY_LIST_DATA_FAILURE',
  'GET_BKACTIVITY_LIST_FAILURE',
] as const;
