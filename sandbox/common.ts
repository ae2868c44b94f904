import { sampleTables } from '../content/tables';
import type { Player } from './server/Player';

const STACK = 20;
/** Money and experience are rows of the item table too, but lie in no bag. */
const isThing = ([, row]: [string, unknown]): boolean => !(row as { attr_type?: number }).attr_type;

/** A new role finds some of everything in its bag. */
export const entered = (player: Player): void => {
  const things = Object.entries(sampleTables().item ?? {}).filter(isThing);
  player.push('BagInfoNty', { bagType: 0, items: things.map(([itemId], i) => ({ id: i + 1, itemId: Number(itemId), count: STACK })) });
};
