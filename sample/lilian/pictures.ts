import { icon } from '../../sandbox/pictures/hudIcons';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import type { SymbolName } from '../../sandbox/pictures/symbols';

/** What the calendar lists; each is named by its symbol. */
export const families: Family[] = [[/^image\/playActivity\/day_/, 96, 96, (name) => icon('jade', name.slice('day_'.length) as SymbolName).draw]];
