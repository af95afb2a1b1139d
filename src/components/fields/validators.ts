const GOV_ID_LETTERS: Record<string, number> = {
  ...{ A: 1, B: 10, C: 19, D: 28, E: 37, F: 46, G: 55, H: 64, I: 39, J: 73, K: 82, L: 2, M: 11 },
  ...{ N: 20, O: 48, P: 29, Q: 38, R: 47, S: 56, T: 65, U: 74, V: 83, W: 21, X: 3, Y: 12, Z: 30 },
};
const GOV_ID_WEIGHTS = [8, 7, 6, 5, 4, 3, 2, 1, 1];

/** Checks a national identity number of Taiwan: a letter and nine digits, the last of which proves the others. */
export function checkGovId(text: string) {
  const id = text.toUpperCase();
  if (!/^[A-Z][0-9]{9}$/.test(id)) return false;
  const sum = GOV_ID_WEIGHTS.reduce(
    (total, weight, index) => total + weight * Number(id.charAt(index + 1)),
    GOV_ID_LETTERS[id.charAt(0)] ?? 0,
  );
  return sum % 10 === 0;
}

const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export const validateEmail = (text: string) => EMAIL.test(text);
