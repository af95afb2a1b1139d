/** On phones the system knows where people were. */
export const useFocusReturn = (_isOnTop: boolean) => {};
