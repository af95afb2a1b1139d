/** Browsers go by the new zone at once. */
export const hasZoneChanged = () => false;
