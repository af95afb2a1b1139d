import { waitFor } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { dicomFolder } from '../../core/ports/dicomFolder';
import { endSession } from '../../core/session';
import { decodeBytes, encodeBytes } from '../../core/storage/base64';
import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import { playService, status } from '../../test/service';
import { deleteAndCreateDicomFolder, getDicomImages, getDicomList, getDicomPath, loadDicomImage } from './dicomActions';
import { deleteDicomFolder, fileNameOf, getFileFromServer } from './dicomCache';
import { getImageSize, imageSize } from './imageSize';

/** A single black pixel. */
const PNG = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNgAAAAAgABSK+kcQAAAABJRU5ErkJggg==';
/** Three grey pixels wide, two high. */
const JPEG =
  '/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAFA3PEY8MlBGQUZaVVBfeMiCeG5uePWvuZHI////////////////////////////////////////////////////wAALCAACAAMBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAAP/EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AP//Z';
const picture = () => new Response(decodeBytes(PNG));
const cutOff = () => new Response(decodeBytes(PNG).slice(0, 50));

const DAY = 86_400_000;
const study = (studyUID: string) => ({ studyUID, studyDesc: '' });
const series = (seriesNumber: number, more = {}) => ({ seriesNumber, totalImages: 2, ...more });

const start = (replies: Record<string, unknown> = {}) => {
  const service = playService(replies);
  const store = configureStore();
  return { service, store, slice: () => store.getState().dicom };
};
const load = (name: string) => loadDicomImage(1, '1.2', '1.9', name, `${AppGlobal.url}image/${name}`);

afterEach(() => dicomFolder.delete());

test('a study opens with the series of the lowest number', async () => {
  const paths = { odd: null, a: series(10), b: series(2, { rowSpacing: 0, columnSpacing: '0.5' }) };
  const { service, store, slice } = start({ 'api/dicom/getDicomPath/1.2': paths, 'api/dicom/getImages': ['x', 'y'] });
  await ask(store, getDicomPath(study('1.2')));
  expect(slice().dicomInfos).toEqual([
    { key: 0, seriesUID: 'b', imagesCount: 2, rowSpacing: null, columnSpacing: 0.5 },
    { key: 1, seriesUID: 'a', imagesCount: 2, rowSpacing: null, columnSpacing: null },
    { key: 2, seriesUID: 'odd', imagesCount: 0, rowSpacing: null, columnSpacing: null },
  ]);
  expect(slice().dicomImages).toEqual(['x', 'y']);
  expect(service.calls.at(-1)?.path).toBe('api/dicom/getImages?seriesUID=b&studyUID=1.2');
});

test('a study without series asks for no images, and failed names are told as such', async () => {
  const { service, store, slice } = start({
    'api/dicom/getDicomPath/1': {},
    'api/dicom/getDicomPath/2': { a: series(1) },
  });
  await ask(store, getDicomPath(study('1')));
  expect([slice().state, slice().dicomInfos, service.calls.length]).toEqual(['GET_DICOM_PATH_SUCCESS', [], 1]);
  store.dispatch(getDicomPath(study('2')));
  await waitFor(() => expect(slice().state).toBe('GET_DICOM_IMAGES_FAILURE'));
});

test('only the image that was asked for last arrives', async () => {
  const { service, store, slice } = start({ 'image/slow': picture, 'image/next': picture, 'api/dicom/getImages': [] });
  const release = service.hold('image/slow');
  store.dispatch(load('slow'));
  await ask(store, load('next'));
  store.dispatch(load('slow'));
  await ask(store, getDicomImages('1.9', '1.2'));
  release();
  await waitFor(async () => expect(await dicomFolder.read(fileNameOf('1.2', '1.9', 'slow'))).not.toBeNull());
  expect(slice().state).toBe('GET_DICOM_IMAGES_SUCCESS');
});

test('an image that arrives after the logout is not kept', async () => {
  const { service } = start({ image: picture });
  const release = service.hold('image');
  const download = getFileFromServer(`${AppGlobal.url}image`, 'image');
  endSession();
  release();
  expect(await download).toBe(PNG);
  expect(await dicomFolder.exists()).toBe(false);
});

test('an image is fetched once, and only a whole one is kept', async () => {
  const { service, store, slice } = start({ 'image/a.dcm': cutOff });
  await ask(store, load('a.dcm'));
  expect(slice()).toMatchObject({ state: 'LOAD_DICOM_IMAGE_FAILURE', imageContent: '' });
  expect(await dicomFolder.exists()).toBe(false);

  service.answer('image/a.dcm', status(404));
  await ask(store, load('a.dcm'));
  expect(slice().error).toMatchObject({ message: '404', status: 404 });

  service.answer('image/a.dcm', picture);
  await ask(store, load('a.dcm'));
  await ask(store, load('a.dcm'));
  expect([slice().imageContent, service.count('image/a.dcm')]).toEqual([PNG, 3]);
  expect(AppGlobal.getDicomCheckDate()).toBeGreaterThan(Date.now() - 60_000);

  // Something else may have damaged the file since.
  await dicomFolder.write('1-2_1-9_a-dcm.png', decodeBytes(PNG).slice(0, 40));
  await ask(store, load('a.dcm'));
  expect([
    encodeBytes((await dicomFolder.read('1-2_1-9_a-dcm.png')) ?? new Uint8Array()),
    service.calls.length,
  ]).toEqual([PNG, 4]);
});

test.each([
  ['PNG', PNG, { width: 1, height: 1 }],
  ['JPEG', JPEG, { width: 3, height: 2 }],
])('a whole %s tells its size, one that was cut off none', (_kind, content, size) => {
  expect(getImageSize(content)).toEqual(size);
  expect(imageSize(decodeBytes(content))).toEqual(size);
  expect(imageSize(decodeBytes(content).slice(0, -3))).toBeNull();
});

test.each([
  [null, true],
  [7 * DAY + DAY - 60_000, true],
  [8 * DAY, false],
  [-DAY, true],
])('a cache that is %p old stays: %p', async (age, stays) => {
  await dicomFolder.write('image', decodeBytes(PNG));
  const since = age === null ? null : Date.now() - age;
  AppGlobal.setDicomCheckDate(since);
  await deleteDicomFolder();
  expect([await dicomFolder.exists(), AppGlobal.getDicomCheckDate()]).toEqual([stays, since]);
});

test('clearing the cache says whether it is gone, and begins a new age', async () => {
  const { store, slice } = start({ 'api/attach/getAttachFiles': [] });
  AppGlobal.setDicomCheckDate(null);
  await ask(store, deleteAndCreateDicomFolder());
  expect(slice()).toMatchObject({ state: 'DELETE_DICOM_FOLDER_SUCCESS', isLoadingDelete: false });
  expect(AppGlobal.getDicomCheckDate()).not.toBeNull();

  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(dicomFolder, 'delete').mockRejectedValueOnce(new Error('in use'));
  await ask(store, deleteAndCreateDicomFolder());
  expect(slice()).toMatchObject({ state: 'DELETE_DICOM_FOLDER_FAILURE', isLoadingDelete: false });
  await ask(store, getDicomList());
  expect(slice().isEmptyContent).toBe(true);
});
