import type { DetailAnswer, PassbookRecord } from '../healthBookService';
import { MHB_TYPES } from './mhbTypes';

/** One page of a record view: what kind of record it shows, and which. */
export interface RecordPage {
  kind: string;
  id: string;
}

const references = ({ refM005, refM006, hosRec }: PassbookRecord): RecordPage[] =>
  [
    { kind: 'M005', id: refM005 },
    { kind: 'M006', id: refM006 },
    { kind: 'hosRec', id: hosRec },
  ].filter(({ id }) => id);

/**
 * The pages of a view, from the first record that it shows: that one, then those that it refers to. `ref009` names the
 * records that one entry stands for. A record that stands alone and is no visit and no result has no pages.
 */
export function recordPages(record: DetailAnswer, openedId: string, ref009: readonly string[] = []): RecordPage[] {
  if (Array.isArray(record)) return [];
  const others = references(record);
  if (ref009.length > 0) return [...ref009.map((id) => ({ kind: 'M009', id })), ...others];
  const ownKind = MHB_TYPES[record.mhbType]?.page;
  if (!ownKind && others.length === 0) return [];
  return [{ kind: ownKind ?? record.mhbType, id: openedId }, ...others];
}
