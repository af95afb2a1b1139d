/** Base64 of a text's UTF-8 bytes. */
export const encodeText = (text: string) => encodeBytes(new TextEncoder().encode(text));
export const decodeText = (base64: string) => new TextDecoder().decode(decodeBytes(base64));

const MOST_ARGUMENTS = 0x2000;

export function encodeBytes(bytes: Uint8Array) {
  let characters = '';
  for (let at = 0; at < bytes.length; at += MOST_ARGUMENTS) {
    // Spread, they would take the phones' engine ten times as long.
    characters += String.fromCharCode.apply(null, bytes.subarray(at, at + MOST_ARGUMENTS) as unknown as number[]);
  }
  return btoa(characters);
}

export function decodeBytes(base64: string) {
  const characters = atob(base64);
  const { length } = characters;
  const bytes = new Uint8Array(length);
  for (let at = 0; at < length; at++) bytes[at] = characters.charCodeAt(at);
  return bytes;
}
