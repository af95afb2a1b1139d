/** Path of the browser for the tests; installs one where there is none. */
export function browserPath(): string;
