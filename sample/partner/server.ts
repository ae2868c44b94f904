/*
 * Keeps the intimacy between a role and its partners, which grows in two alternating steps.
 * UpIntimacyReq fills exp up to the need of the level, and BreakUpIntimacyReq then trades the full
 * exp for the next level. Both compare exp with needed, so when one is allowed the other is
 * refused. Intimacy also feeds the power of the role, and a partner's skill stars are raised here
 * as well.
 */
import { basicAttrs, fcOfEach } from '../../src/common/growth/fcSums';
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { AttrType_Coin } from '../../src/ids/attrTypes';
import { AuxType_partner } from '../../src/ids/auxTypes';
import { PartnerIntimacyCfg } from '../../src/pet/partner/PartnerIntimacyCfg';
import { type Instance, instanceOf, pushInstance } from '../aux2/server';
import { take } from '../common/server';
import { pay } from '../../sandbox/growth';
import { changeAmount, powerChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { globals, number } from '../../sandbox/server/tables';

interface Intimacy {
  auxId: number;
  lv: number;
  exp: number;
}
const intimacies = perRole(() => new Map<number, Intimacy>());
function intimacyOf(player: Player, auxId: number): Intimacy {
  instanceOf(player, AuxType_partner, auxId);
  const info = intimacies(player).get(auxId) ?? { auxId, lv: 0, exp: 0 };
  // Stores the fresh entry too, since callers change the returned object in place and rely on the
  // map holding that same object.
  intimacies(player).set(auxId, info);
  return info;
}
/**
 * A need of 0 marks the top, hence || and not ??.
 */
const needed = ({ lv }: Intimacy): number => number('partner_intimacy', lv, 'exp') || refuse('top');

/** A star more for the active skill. */
export function raisePartnerSkill(player: Player, info: Instance): void {
  // No count and a count of 0 both stand for star 1, so the first raise leads to 2.
  const star = Math.max(info.skillXiLianCnt ?? 0, 1);
  // The next star must have a cost, though the price paid is that of the present one: going from 3
  // to 4 needs a cost in row 4 and pays row 3.
  if (!number('partner_star_cost', star + 1, 'cost')) refuse('unmet');
  take(player, number('partner', info.typeId, 'star_item_id'), number('partner_star_cost', star, 'cost'));
  info.skillXiLianCnt = star + 1;
  pushInstance(player, AuxType_partner, info);
}

/** The levels of intimacy with all partners together. */
export const intimacyLevels = (player: Player): number => [...intimacies(player).values()].reduce((sum, { lv }) => sum + lv, 0);
/** What intimacy with partners adds to the power of the role. */
export const intimacyPower = (player: Player): number =>
  [...intimacies(player).values()].reduce((sum, { lv, exp }) => {
    const cfg = PartnerIntimacyCfg.ins();
    return sum + fcOfEach(basicAttrs(cfg.getHp(lv, exp), cfg.getAtk(lv, exp), cfg.getDef(lv, exp)));
  }, 0);

export const entered = (player: Player): void =>
  player.push('IntimacyInfoNty', { auxType: AuxType_partner, intimacy: [...intimacies(player).values()] });

export const handlers: Handlers = {
  UpIntimacyReq: ({ auxId, auxType, costType }, player) => {
    const info = intimacyOf(player, auxId);
    // Full exp has to be turned into a level before more can be added.
    if (info.exp >= needed(info)) refuse('unmet');
    pay(player, globals.partner_intimacy_upgragdeItem!, number('partner_intimacy', info.lv, 'item_cost'), costType);
    changeAmount(player, AttrType_Coin, -number('partner_intimacy', info.lv, 'coin_cost'));
    // Capped at the need: if that is 50, exp stops at 50 and the rest is lost. The break relies on
    // reaching exactly this point.
    info.exp = Math.min(info.exp + UPGRADE_EXP, needed(info));
    powerChanged(player);
    return { auxType, ...info };
  },
  BreakUpIntimacyReq: ({ auxId, auxType, costType }, player) => {
    const info = intimacyOf(player, auxId);
    // A level whose own need is 0 cannot be entered.
    if (info.exp < needed(info) || !number('partner_intimacy', info.lv + 1, 'exp')) refuse('unmet');
    // Paid before the level changes, as the price is read from the row of the old level.
    pay(player, globals.partner_intimacy_breakUpItem!, number('partner_intimacy', info.lv, 'break_cost'), costType);
    // Changes the stored object itself, so the map needs no update.
    Object.assign(info, { lv: info.lv + 1, exp: 0 });
    powerChanged(player);
    return { auxType, ...info };
  },
};
