/** Base64 of a text's UTF-8 bytes. */
export const encodeText = (text: string) => encodeBytes(new TextEncoder().encode(text));
export const decodeText = (base64: string) => new TextDecoder().decode(decodeBytes(base64));

const MOST_ARGUMENTS = 0x2000;

export function encodeBytes(bytes: Uint8Array) {
  let characters = '';
  for (let at = 0; at < bytes.length; at += MOST_ARGUMENTS) {
    characters += String.fromCharCode(...bytes.subarray(at, at + MOST_ARGUMENTS));
  }
  return btoa(characters);
}
export const decodeBytes = (base64: string) => Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
