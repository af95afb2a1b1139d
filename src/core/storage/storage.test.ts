import { keyValueStore } from '../ports/keyValueStore';
import { getParamsFromStorage, setParamsFromStorage } from './storage';

const entry = { key: 'test', id: '1' };
const put = (stored: unknown) => keyValueStore.setItem('test/1', JSON.stringify(stored));

test('an entry never written is a failure', async () => {
  await expect(getParamsFromStorage({ key: 'never', id: '9' })).rejects.toThrow('Not Found');
});

test('what is stored hides its content, and a read sees the write before it', async () => {
  const value = { accountId: 'yijun', password: '秘密 123' };
  void setParamsFromStorage(entry, { accountId: 'somebody else' });
  void setParamsFromStorage(entry, value);
  await expect(getParamsFromStorage(entry)).resolves.toEqual(value);
  expect(await keyValueStore.getItem('test/1')).not.toContain('yijun');
});

test('entries that OpenSSL wrote can be read', async () => {
  await put({ encryptedData: 'U2FsdGVkX1+KlhG4Ja60YkvYk0jyySPlxwQh2eo6wGVTnqCNLfw9O/JXC3Fla7Ex' });
  await expect(getParamsFromStorage(entry)).resolves.toEqual({ name: '林怡君' });
});

test.each([
  ['a plain record', { weight: 60 }],
  ['a damaged one', { encryptedData: 'U2FsdGVkX18AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=' }],
  ['one that was never encrypted', { encryptedData: 'hello' }],
])('%s comes back as it lies there', async (_name, stored) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await put(stored);
  await expect(getParamsFromStorage(entry)).resolves.toEqual(stored);
});
