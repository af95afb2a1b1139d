import { perMember } from '../service';

/** The glucose readings that the sync has handed to a member's phone, and those removed there since. */
export const glucoseReadingsOf = perMember(() => ({ delivered: new Set<string>(), removed: new Set<string>() }));
