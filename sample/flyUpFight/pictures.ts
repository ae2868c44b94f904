/*
 * Draws the badges of the five stages and the stamp for a beaten opponent, and gives the stage
 * names as words.
 */
import { stamp } from '../boss/pictures';
import { type Ground, icon } from '../../sandbox/pictures/hudIcons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { SymbolName } from '../../sandbox/pictures/symbols';

/**
 * The order counts: picture names are numbered from the index, so the second row yields 220icon020
 * at 98 and 220icon021 at 64.
 */
const stages: readonly (readonly [name: string, ground: Ground, mark: SymbolName])[] = [
  ['散仙', 'jade', 'cloud'],
  ['地仙', 'blue', 'sword'],
  ['天仙', 'plum', 'swords'],
  ['太乙真仙', 'amber', 'yinYang'],
  ['大罗金仙', 'red', 'crown'],
];
/** The badge of each stage, large and small. */
const badges = stages.flatMap(([, ground, mark], i) =>
  [0, 1].map((size) => [`220icon0${i + 1}${size}`, icon(ground, mark, size ? 64 : 98)] as const),
);
export const parts: Record<string, KitPart> = { ...Object.fromEntries(badges), flyup_defeated: stamp('已击败', '#ffd86b', 'rgba(8, 24, 22, 0.85)') };
/**
 * Numbered like the badges, so name and badge of a stage stay together.
 */
export const words = Object.fromEntries(stages.map(([name], i) => [`220meishuzi0${i + 1}`, name]));
