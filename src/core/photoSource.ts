import { AVATAR_SOURCE } from './appConstants';

const BASE64 = /^[\w+/=-]+$/;

/** The source of a photo that the service sends as text. Whatever isn't Base64 could end the style that draws it. */
export function photoSource(text?: string | null) {
  const base64 = text?.replace(/\s/g, '');
  return base64 && BASE64.test(base64) ? { uri: `data:image/jpeg;base64,${base64}`, isStatic: true } : null;
}

/** The photo of a person, or the picture for those who have none. */
export const avatarOf = (photo?: string | null) => photoSource(photo) ?? AVATAR_SOURCE;
