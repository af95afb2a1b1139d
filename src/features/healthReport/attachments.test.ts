import { attachmentsOf, readAttachments } from './attachments';

test('a list of files may hold blanks and lack keys', () => {
  const warned = jest.spyOn(console, 'warn').mockImplementation();
  expect(readAttachments('a.pdf || 1 , b.jpg||2||more')).toEqual([
    { label: 'a.pdf', key: '1' },
    { label: 'b.jpg', key: '2' },
  ]);
  expect(warned).not.toHaveBeenCalled();
  expect(readAttachments('a.pdf||1,b.jpg')).toHaveLength(1);
  expect(warned).toHaveBeenCalledWith('attachments string is error, index-1,fileString-file');
  for (const nothing of [null, undefined, '']) expect(readAttachments(nothing)).toEqual([]);
  expect(warned).toHaveBeenCalledTimes(1);
});

test('marked files follow the others', () => {
  const files = attachmentsOf({ fileName: 'a.pdf||1', fileNameELevel: 'b.pdf||x/2' });
  expect(files.map(({ key, elevel }) => [key, elevel])).toEqual([
    ['1', ''],
    ['x/2', 'Y'],
  ]);
  expect(files[1]?.uri).toMatch(/viewFile\/x%2F2$/);
});
