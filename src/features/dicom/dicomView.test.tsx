import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GLView, type GLViewProps } from 'expo-gl';
import { StyleSheet, type ViewProps } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { decodeBytes } from '../../core/storage/base64';
import { I18n } from '../../i18n/I18n';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { ImageSlider } from './components/ImageSlider';
import { DicomView } from './screens/DicomView';

const mockViewport = jest.fn<void, [x: number, y: number, width: number, height: number]>();
/** Phones measure the view as it comes. Once they have taken the context away, it answers nothing. */
const mockContext = (width: number, isLost = false) => {
  const own = { drawingBufferWidth: width, viewport: mockViewport };
  const answer = () => (isLost ? undefined : {});
  return new Proxy(own, { get: (_, name): unknown => Reflect.get(own, name) ?? answer }) as never;
};
jest.mock('expo-gl', () => {
  const { useEffect, useEffectEvent } = jest.requireActual<typeof import('react')>('react');
  const View = ({ style, onContextCreate }: GLViewProps) => {
    const begin = useEffectEvent(() => onContextCreate?.(mockContext((style as { width: number }).width)));
    useEffect(() => begin(), []);
    return null;
  };
  return { GLView: View };
});

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNgAAAAAgABSK+kcQAAAABJRU5ErkJggg==';
const TWO_PIXELS = PIXEL.replace('AAEA', 'AAIA');
const image = (content: string) => () => new Response(decodeBytes(content));

test('images of each size fill their view, and a phone that takes the graphics context away ends nothing', async () => {
  playService({
    'api/dicom/getDicomPath/1.2': { a: { seriesNumber: 1, totalImages: 1 }, b: { seriesNumber: 2, totalImages: 1 } },
    'api/dicom/getImages': ['x'],
    'api/dicom/getImage/app//1.2/a/img/x': image(PIXEL),
    'api/dicom/getImage/app//1.2/b/img/x': image(TWO_PIXELS),
  });
  renderScreen(DicomView, { params: { model: { studyUID: '1.2', studyDesc: '' } } });
  const surface = () => screen.UNSAFE_getByType(GLView);
  const width = () => StyleSheet.flatten((surface().props as GLViewProps).style)?.width;
  await waitFor(surface);
  const first = width();
  expect(mockViewport.mock.lastCall?.[2]).toBe(first);
  fireEvent.press(screen.getByRole('button', { name: '2 (1)' }));
  await waitFor(() => expect(width()).not.toBe(first));
  expect(mockViewport.mock.lastCall?.[2]).toBe(width());

  const begin = (isLost: boolean) =>
    act(() => (surface().props as GLViewProps).onContextCreate?.(mockContext(1, isLost)));
  begin(true);
  screen.getByText(I18n.t('dicom.fileNotFound'));
  // Android would take it away again with a native view around it that came and went as the image fades.
  const around: ViewProps[] = [];
  for (let view = surface().parent; view; view = view.parent) around.push(view.props);
  const faded = around.filter(({ style }) => StyleSheet.flatten(style)?.opacity === 0);
  expect(faded.map(({ collapsable }) => collapsable)).toContain(false);
  begin(false);
  expect(screen.queryByText(I18n.t('dicom.fileNotFound'))).toBeNull();
});

test('a finger on the slider of images may stray up and down, since no page scrolls there', () => {
  const nothing = () => {};
  render(<ImageSlider name="CT" value={1} count={9} onChange={nothing} onComplete={nothing} />);
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props as { gesture: PanGesture };
  expect(gesture.config).not.toHaveProperty('failOffsetYEnd');
});

test('the images of a series can be leafed through though the study does not say how many there are', async () => {
  const names = ['a', 'b', 'c'];
  playService({
    'api/dicom/getDicomPath/1.2': { s: { seriesNumber: 1 } },
    'api/dicom/getImages': names,
    ...Object.fromEntries(names.map((name) => [`api/dicom/getImage/app//1.2/s/img/${name}`, image(PIXEL)])),
  });
  renderScreen(DicomView, { params: { model: { studyUID: '1.2', studyDesc: '' } } });
  await screen.findByText('1 / 3');
  fireEvent.press(screen.getByRole('button', { name: '下一張影像' }));
  await screen.findByText('2 / 3');
});
