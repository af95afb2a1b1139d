import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { decodeBytes, encodeBytes } from './base64';

// OpenSSL's salted form: this mark, eight bytes of salt, then AES-256-CBC with key and start vector from MD5 rounds.
const MARK = utf8ToBytes('Salted__');

const keyOf = (passphrase: string, salt: Uint8Array) => {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const rounds = [md5(secret)];
  while (rounds.length < 3) rounds.push(md5(concatBytes(rounds[rounds.length - 1] ?? secret, secret)));
  const bytes = concatBytes(...rounds);
  return cbc(bytes.subarray(0, 32), bytes.subarray(32));
};

export function encrypt(text: string, passphrase: string): string {
  const salt = randomBytes(8);
  return encodeBytes(concatBytes(MARK, salt, keyOf(passphrase, salt).encrypt(utf8ToBytes(text))));
}

/** Throws when the text was damaged or written under another passphrase. */
export function decrypt(encrypted: string, passphrase: string): string {
  const bytes = decodeBytes(encrypted);
  if (MARK.some((byte, at) => bytes[at] !== byte)) throw new Error('Not an encrypted entry');
  const text = keyOf(passphrase, bytes.subarray(8, 16)).decrypt(bytes.subarray(16));
  return new TextDecoder('utf-8', { fatal: true }).decode(text);
}
