import type { Widget } from './Widget';

/** What a skin can hold, by class name: the kit's controls (see `controls.ts`) and the cells of features. */
export const partTypes: Record<string, new () => Widget> = {};
