// In browsers the layers and screens themselves keep the focus.
const nothing = () => {};

export const useReturnPlace = (_button: unknown) => nothing;
export const useReaderReturn = (_isTop: boolean) => {};
export const useReaderFocus = (_target: unknown, _isWanted?: boolean) => {};
