/*
 * Takes the payment for growing a xingjun and, for stars and stages, moves the level and exp in
 * the Instance it is handed. Costs and limits come from the table row of the present level.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import type { Instance } from '../aux2/server';
import { take } from '../common/server';
import { pay } from '../../sandbox/growth';
import { refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { globals, number, rowIds } from '../../sandbox/server/tables';

const Upgrade_Star = 5;
/**
 * Finds the first row in which every wanted column has its value; without one the request is
 * refused.
 */
const rowOf = (table: string, wanted: Record<string, number>): number =>
  rowIds(table).find((id) => Object.entries(wanted).every(([key, value]) => number(table, id, key) === value)) ?? refuse('unmet');

/** Steps of exp fill a star or a stage, which is then broken through. */
export function raiseXingjun(player: Player, info: Instance, type: number, costType: number, times: number): boolean {
  const { typeId } = info;
  const isStar = type === Upgrade_Star;
  const [value, expKey] = isStar ? (['star', 'starExp'] as const) : (['stage', 'stageExp'] as const);
  const lv = info[value] ?? 0;
  const exp = info[expKey] ?? 0;
  const table = isStar ? 'xingjun_shengxing' : 'xingjun_upstage';
  const row = rowOf(table, isStar ? { xingjun_id: typeId, star: lv } : { type: typeId, lv });
  const full = number(table, row, 'exp');
  // Filling and breaking through are separate calls: exp stops at full, and the next call raises
  // the level and sets exp to 0.
  const breaks = exp >= full;
  const item = breaks ? 'break_item_id' : 'item_id';
  const itemId = isStar ? globals[`xingjun_upstar_${item}`]! : number('xingjun', typeId, `upstage_${item}`);
  // A cost of 0 marks the top. This stands before info is changed, so a refusal leaves it as it
  // was.
  pay(player, itemId, number(table, row, breaks ? 'break_cost' : 'item_cost') || refuse('top'), costType);
  info[value] = lv + Number(breaks);
  info[expKey] = breaks ? 0 : Math.min(exp + times * UPGRADE_EXP, full);
  return breaks;
}

/** Makes the shenbing of a xingjun. */
export function makeShenbing(player: Player, { typeId, ziZhiPromoteCnt: made = 0 }: Instance): void {
  // The row is that of the count made so far, which is read here but not raised.
  const row = rowOf('xingjun_shenbing', { type: typeId, lv: made });
  take(player, globals.xingjun_shenbing_item_id!, number('xingjun_shenbing', row, 'item_cost') || refuse('top'));
}
