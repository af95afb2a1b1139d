import type { ImageSourcePropType } from 'react-native';
import { images } from '../../images/images';

/** February to July are the warm half of the year. */
export const seasonOf = (now: Date): Season => (now.getMonth() >= 1 && now.getMonth() <= 6 ? 'ss' : 'aw');
export type Season = 'ss' | 'aw';

/** The picture above a tab of the board, or above a category: 1 for the menu itself, 2 below it, 3 deeper. */
export function bannerOf(season: Season, tab: number, depth: 1 | 2 | 3 = 1): ImageSourcePropType | undefined {
  const name = tab === 0 ? `banner_${season}_1` : `banner_${season}_${tab + 1}_${depth}`;
  return Object.hasOwn(images, name) ? images[name as keyof typeof images] : undefined;
}
