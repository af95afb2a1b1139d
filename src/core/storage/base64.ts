/** Base64 of a text's UTF-8 bytes. */
export const encodeText = (text: string) => encodeBytes(new TextEncoder().encode(text));
export const decodeText = (base64: string) => new TextDecoder().decode(decodeBytes(base64));

export const encodeBytes = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
export const decodeBytes = (base64: string) => Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
