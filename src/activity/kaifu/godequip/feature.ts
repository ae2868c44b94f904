/*
 * An empty feature: it adds no panels, icons, tabs or shops.
 */
import type { Feature } from '../../../app/Feature';

export const kaifuGodEquip = {} satisfies Feature;
