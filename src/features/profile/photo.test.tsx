import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Linking } from 'react-native';
import { alerts } from '../../components/dialogs/showAlert';
import type { PhotoSource } from '../../core/ports/pickedPhoto';
import { I18n } from '../../i18n/I18n';
import { renderScreen } from '../../test/app';
import { usePhoto } from './usePhoto';

const mockPicture = { width: 3024, height: 4032, uri: 'file:///IMG_1.HEIC' };
const mockResize = jest.fn();
const mockSave = jest.fn(() => Promise.resolve({ uri: 'file:///small.jpg' }));
const mockMayUse = { camera: false };
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: () => Promise.resolve({ granted: mockMayUse.camera }),
  launchCameraAsync: () => Promise.reject(new Error('User rejected permissions')),
  launchImageLibraryAsync: () => Promise.resolve({ assets: [mockPicture] }),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({ resize: mockResize, renderAsync: () => Promise.resolve({ saveAsync: mockSave }) }),
  },
}));

const Photo = ({ source }: { source: PhotoSource }) => {
  const { selectPhoto } = usePhoto();
  return <Button title="photo" onPress={() => void selectPhoto(source)} />;
};
const choose = (source: PhotoSource) => {
  renderScreen(() => <Photo source={source} />);
  fireEvent.press(screen.getByRole('button'));
};

beforeEach(() => alerts.set([]));

test('whoever has refused the camera is shown the way to the settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  choose('camera');
  await waitFor(() => expect(alerts.get()).toMatchObject([{ content: I18n.t('warnMsg.cameraRefused') }]));
  alerts.get()[0]?.buttons[1]?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});

test("a large picture in the phone's own format becomes a small JPEG", async () => {
  choose('library');
  await waitFor(() => expect(mockSave).toHaveBeenCalledWith({ format: 'jpeg', compress: 0.7 }));
  expect(mockResize).toHaveBeenCalledWith({ height: 1024 });
});
