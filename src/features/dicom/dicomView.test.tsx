import 'react-native-gesture-handler/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { StatusBar, StyleSheet, type ViewProps } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { I18n } from '../../i18n/I18n';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { ImageSlider } from './components/ImageSlider';
import { DicomView } from './screens/DicomView';
import type { GlSurfaceProps } from './surface/GlSurfaceProps';

jest.mock('./surface/GlSurface', () => ({ GlSurface: 'GlSurface' }));
/** Answers every call, and none of them once the phone has taken it away. */
const context = (isLost: boolean) =>
  new Proxy({} as Parameters<GlSurfaceProps['onContext']>[0], { get: () => () => (isLost ? undefined : {}) });

test('the image keeps its native view while it fades, and a lost graphics context ends neither app nor viewer', () => {
  playService({});
  renderScreen(DicomView, { params: { model: { studyUID: '1.2', studyDesc: '' } } });
  expect(screen.UNSAFE_getByType(StatusBar).props).toHaveProperty('barStyle', 'light-content');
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

test('a finger on the slider of images may stray up and down, since no page scrolls there', () => {
  const nothing = () => {};
  render(<ImageSlider name="CT" value={1} count={9} onChange={nothing} onComplete={nothing} />);
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props as { gesture: PanGesture };
  expect(gesture.config).not.toHaveProperty('failOffsetYEnd');
});
