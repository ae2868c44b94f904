import { sampleTables } from '../../sandbox/data/tables';
import type { Player } from '../../sandbox/server/Player';
import { countOf } from '../../sample/common/server';
import { amountOf } from '../../sample/role/server/role';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../../src/ids/attrTypes';

const MONEY = { gold: AttrType_Gold, 'bound gold': AttrType_GoldBind, coins: AttrType_Coin };
const items = Object.entries(sampleTables().item ?? {}).flatMap(([id, row]) => ((row as { attr_type?: number }).attr_type ? [] : [Number(id)]));

/** By name how much of each thing was used up. */
export type Spent = ReadonlyMap<string, number>;
function holdings(player: Player): Map<string, number> {
  const money = Object.entries(MONEY).map(([name, type]): [string, number] => [name, amountOf(player, type)]);
  return new Map([...money, ...items.map((id): [string, number] => [`item ${id}`, countOf(player, id)])]);
}
/** What `act` takes from the role. */
export function spending(player: Player, act: () => void): Spent {
  const before = holdings(player);
  act();
  const after = holdings(player);
  return new Map([...before].map(([name, count]): [string, number] => [name, count - after.get(name)!]).filter(([, count]) => count > 0));
}
/** The things of which the second takes more than the first, with both amounts. */
export const dearer = (first: Spent, second: Spent): string =>
  [...second]
    .filter(([name, count]) => count > (first.get(name) ?? 0))
    .map(([name, count]) => `${first.get(name) ?? 0} and then ${count} of ${name}`)
    .join(', ');
