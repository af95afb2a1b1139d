import { getDisplayTxt, type MaskType } from './masks';

test.each<[MaskType, string, string, string?]>([
  ['name', '王小明', '王*明'],
  ['name', '歐陽小明', '歐**明'],
  ['name', '王明', '王明'],
  ['name', 'John Smith', 'Smi, J.'],
  ['name', 'Ann Lee', 'Le, A.'],
  ['name', 'Mary Ann Smith', 'Smi, M.'],
  ['name', 'John S', 'S, J.'],
  ['name', 'John', 'J.'],
  ['birth', '1990/12/25', '19**/**/25'],
  ['birth', '1990/1/5', '1990/1/5'],
  ['birth', '12/25/1990', '**/25/19**', 'MM/DD/YYYY'],
  ['birth', '1990/12/25', '1990/12/25', 'MM/DD/YYYY'],
  ['ID', 'A123456789', 'A123****89'],
  ['ID', 'A12345', 'A123****45'],
  ['ID', 'A1234', 'A1234'],
  ['phone', '0912345678', '0912****78'],
  ['phone', '12-345', '12-3****45'],
  ['phone', '12-34', '12-34'],
  ['email', 'yiting@example.com', 'yit*****@example.com'],
  ['email', 'yi@example.com', 'y**@example.com'],
  ['email', 'mary_smith@example.com', 'mary_smi*****@example.com'],
  ['email', 'nobody', 'nobody'],
  ['address', '12 Main Street', '12 Mai*****'],
  ['address', 'AB', 'AB*****'],
  ['address', 'A', 'A*****'],
  ['', 'John Smith', 'John Smith'],
])('the mask "%s" turns %s into %s', (...[type, value, shown, formatDate]) => {
  expect(getDisplayTxt(type, value, formatDate)).toBe(shown);
});

test('a value of another type than text is shown as it is', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(getDisplayTxt('ID', 12345678 as unknown as string)).toBe(12345678);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('[maskID]'));
  expect(JSON.stringify(warn.mock.calls)).not.toContain('12345678');
});
