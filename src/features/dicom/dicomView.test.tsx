import { act, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewProps } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { DicomView } from './screens/DicomView';
import type { GlSurfaceProps } from './surface/GlSurfaceProps';

jest.mock('./surface/GlSurface', () => ({ GlSurface: 'GlSurface' }));
/** Answers every call, and none of them once the phone has taken it away. */
const context = (isLost: boolean) =>
  new Proxy({} as Parameters<GlSurfaceProps['onContext']>[0], { get: () => () => (isLost ? undefined : {}) });

test('the image keeps its native view while it fades, and a lost graphics context ends neither app nor viewer', () => {
  playService({});
  renderScreen(DicomView, { params: { model: { studyUID: '1.2', studyDesc: '' } } });
  const surface = screen.root.findAll(({ type }) => (type as unknown) === 'GlSurface')[0];
  const faded: ViewProps[] = [];
  for (let view = surface?.parent; view; view = view.parent) {
    if (StyleSheet.flatten((view.props as ViewProps).style)?.opacity !== undefined) faded.push(view.props);
  }
  expect(faded).toContainEqual(expect.objectContaining({ collapsable: false }));
  const begin = (isLost: boolean) => act(() => (surface?.props as GlSurfaceProps).onContext(context(isLost)));
  begin(true);
  screen.getByText(I18n.t('dicom.fileNotFound'));
  begin(false);
  expect(screen.queryByText(I18n.t('dicom.fileNotFound'))).toBeNull();
});
