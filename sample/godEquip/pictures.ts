import { equipIcon } from '../../sandbox/pictures/equipIcons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Weapons are "101" to "104" by profession, the others are named by their parts. */
export const families: Family[] = [[/^image\/awakegodequip\//, 76, 76, (name) => equipIcon(`equip_${Number(name) > 100 ? 1 : name}_6`)]];
