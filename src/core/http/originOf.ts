/** Whose an address is; null for what is no address. */
export const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : null);
