import type { ReactNode } from 'react';
import type { ActionType } from '../../core/store/actionTypes';
import { useFormerChanges } from '../../core/store/underWay';
import { ScreenPage } from './ScreenPage';

interface Props {
  /** The requests that change what the screen shows. */
  of: readonly ActionType[];
  children: ReactNode;
}

/**
 * Holds an editor back until the changes that were sent before it opened have been answered. It would begin with what was
 * there before them, and its own save would undo them.
 */
export const AfterChanges = ({ of, children }: Props) =>
  useFormerChanges(of) ? <ScreenPage isLoading>{null}</ScreenPage> : children;
