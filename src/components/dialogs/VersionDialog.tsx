import type { ComponentProps } from 'react';
import { DialogFunc } from './DialogFunc';

interface Props extends Pick<
  ComponentProps<typeof DialogFunc>,
  'show' | 'content' | 'buttonTxt' | 'cancelTxt' | 'confirmFun' | 'cancelFun'
> {
  hideCancelButton?: boolean;
}

/** Asks for an update while its owner says so. Back goes to the screen below. */
export const VersionDialog = ({ hideCancelButton = false, ...question }: Props) => (
  <DialogFunc {...question} layer="update" letsBackThrough hasLine showCancel={!hideCancelButton} />
);
