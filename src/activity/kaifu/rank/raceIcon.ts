import { icon, type More, type TownEntry } from '../../../hud/town/townIcons';
import type { RankFamily } from './RankFamily';

/** The town's icon of a family of rank activities: there while any of them runs; its race lends it picture and countdown. */
export const raceIcon = (part: string, { hub, actIds, dots }: RankFamily, race: number, func: number, more: More = {}): TownEntry =>
  icon(part, [race, ...actIds], hub, { func, dot: Object.values(dots), ...more });
