import { perMember } from '../service';
import type { Tissue } from '../scans/scan';
import { daysAgo } from './daysAgo';

/** One row of images through a part of the body. */
export interface Series {
  uid: string;
  number: number;
  part: 'head' | 'chest';
  images: number;
  /** What the greys show; soft parts unless named. */
  tissue?: Tissue;
  /** Where a single image lies, from 0 to 1; in the middle unless named. */
  depth?: number;
  /** Millimetres between two pixels; some devices leave it out. */
  spacing?: number;
}

export interface Study {
  studyUID: string;
  studyDesc: string;
  daysAgo: number;
  series: readonly Series[];
}

const ROOT = '1.2.826.0.1.99';

export const STUDIES: Record<'head' | 'chest' | 'scout', Study> = {
  head: {
    studyUID: `${ROOT}.10`,
    studyDesc: '頭部電腦斷層（無顯影劑）',
    daysAgo: 40,
    // Not in the order of their numbers, as services send them.
    series: [
      { uid: `${ROOT}.10.3`, number: 10, part: 'head', images: 1, depth: 0.85 },
      { uid: `${ROOT}.10.2`, number: 3, part: 'head', images: 300, tissue: 'bone', spacing: 0.45 },
      { uid: `${ROOT}.10.1`, number: 2, part: 'head', images: 24, spacing: 0.45 },
    ],
  },
  chest: {
    studyUID: `${ROOT}.20`,
    studyDesc: '胸部低劑量電腦斷層',
    daysAgo: 404,
    series: [{ uid: `${ROOT}.20.1`, number: 1, part: 'chest', images: 60, spacing: 0.7 }],
  },
  scout: {
    studyUID: `${ROOT}.21`,
    studyDesc: '',
    daysAgo: 404,
    series: [{ uid: `${ROOT}.21.1`, number: 1, part: 'chest', images: 1 }],
  },
};

export const findSeries = (seriesUID: string) =>
  Object.values(STUDIES)
    .flatMap(({ series }) => series)
    .find(({ uid }) => uid === seriesUID);

/** Names count from 1, as the slices do. No two series share one. */
export const imageNames = ({ number, images }: Series) =>
  Array.from({ length: images }, (_value, index) => `S${number}-IM${String(index + 1).padStart(4, '0')}.dcm`);

interface Picture {
  id: number;
  name: string;
  date: string;
  studyUID: string;
  part: Series['part'];
  /** How far into the body, from 0 to 1. */
  depth: number;
}

/** Pictures that the person keeps at the service, the newest first. Two of them are of one study. */
export const picturesOf = perMember((member): Picture[] => {
  if (member.accountId !== 'demo') return [];
  const taken = ({ studyUID, daysAgo: days }: Study) => ({ studyUID, date: `${daysAgo(days)}T10:20:00+08:00` });
  return [
    { id: 5103, name: '頭部電腦斷層 第 12 張.jpg', ...taken(STUDIES.head), part: 'head', depth: 0.5 },
    {
      id: 5102,
      name: '頭部電腦斷層 第 18 張 側腦室上緣追蹤影像.jpg',
      ...taken(STUDIES.head),
      part: 'head',
      depth: 0.7,
    },
    { id: 5101, name: '胸部電腦斷層 第 30 張.jpg', ...taken(STUDIES.chest), part: 'chest', depth: 0.5 },
  ];
});
