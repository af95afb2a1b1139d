import { checkGovId, validateEmail } from './validators';

test.each([
  ['A123456789', true],
  ['a123456789', true],
  ['I123456781', true],
  ['Z123456780', true],
  ['A123456788', false],
  ['A12345678', false],
  ['A1234567890', false],
  ['AB23456789', false],
  [' A123456789', false],
  ['A123456789\n', false],
])('the identity number %j is valid: %s', (id, isValid) => {
  expect(checkGovId(id)).toBe(isValid);
});

test.each([
  ['mary.smith+app@mail.example.com', true],
  ['"mary @ home"@example.com', true],
  ['mary@[999.0.0.1]', true],
  ['mary..smith@example.com', false],
  ['.mary@example.com', false],
  ['mary.@example.com', false],
  ['mary@example', false],
  ['mary@example.c', false],
  ['mary@example.c0m', false],
  ['mary smith@example.com', false],
  ['mary@example.com, joe@example.com', false],
])('the e-mail address %s is valid: %s', (address, isValid) => {
  expect(validateEmail(address)).toBe(isValid);
});
