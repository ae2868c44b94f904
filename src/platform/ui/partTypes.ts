import type { Widget } from './Widget';

/** What a skin can hold, by class name: the kit's controls (see `controls.ts`) and the cells of features. */
export const partTypes: Record<string, new () => Widget> = {};

/**
 * A row of numbered parts: `declare cellList: Parts<ItemCell, 8>` holds `cell1`, `cell2` and on, as many as the skin has.
 * Every skin has the first `_Count` of them. Some rows begin with 0.
 */
export type Parts<Part, _Count extends number = 1, _From extends 0 | 1 = 1> = readonly Part[];
