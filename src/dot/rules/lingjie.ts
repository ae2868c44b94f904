/*
 * Defines the badge rules for the rings and their making. The helpers build on one another: the
 * base fixes the common events, the next spreads a check over the configured rings, and the last
 * fits that to a line with a price. Rules about making skip the rings and use the base directly.
 */
import { type Rule, rule } from '../../app/dot/rule';
import { LingjieCfg } from '../../growth/magic/lingjie/LingjieCfg';
import { LingjieMgr } from '../../growth/magic/lingjie/LingjieMgr';
import * as lines from '../../growth/magic/lingjie/lines';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

/**
 * Looked up at use, so the config is not needed while this module loads.
 */
const cfg = (): LingjieCfg => LingjieCfg.ins();

/**
 * Further events are added to the three common ones and cannot replace them.
 */
const about = (func: number, items: Rule['items'], test: () => boolean, ...events: number[]): Rule => ({
  func,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_LingjieB, Dot.DotEvent_LingjieA, ...events],
  items,
  test,
});
/** Lit by any ring. What one costs changes with its level, so the items are looked up at each event. */
const anyRing = (func: number, itemsOf: (id: number) => readonly number[], test: (id: number) => boolean, ...events: number[]): Rule =>
  about(
    func,
    () => cfg().getLingjieIds().flatMap(itemsOf),
    () => cfg().getLingjieIds().some(test),
    ...events,
  );
/**
 * The type is that of stageLine, so another line passed here must have the same shape. From a
 * price such as [[101, 5], [102, 1]] only the ids 101 and 102 are kept; the counts are left to
 * canRaiseRing.
 */
const raising = (func: number, line: (typeof lines)['stageLine'], ...events: number[]): Rule =>
  anyRing(
    func,
    (id) => line.price(id).map(([itemId]) => itemId),
    (id) => lines.canRaiseRing(line, id),
    ...events,
  );
/**
 * These two items depend on no ring, so a plain array built along with the rule is enough.
 */
const makeItems = (): number[] => [cfg().getMakeBreakItemId(), cfg().getMakeUpgradeItemId()];

/**
 * Activation has its own item per ring and no price line, so it goes through anyRing directly.
 */
export const Dot_roleUI_subEquipUI_subLingjieUI_activeBtn = rule(
  () =>
    anyRing(
      Func.Func_Lingjie,
      (id) => [cfg().getActiveId(id)],
      (id) => LingjieMgr.ins().canLingjieActive(id),
    ),
  Badge.LingjieActive,
);
export const Dot_roleUI_subEquipUI_subLingjieUI_upgradeBtn = rule(() => raising(Func.Func_Lingjie, lines.stageLine), Badge.LingjieUpgrade);
/**
 * Shares its items and the event of the make button with the making rule below, so both are tested
 * again after that event.
 */
export const Dot_roleUI_subEquipUI_subLingjieUI_gongmingBtn = rule(
  () => about(Func.Func_LingjieMake, makeItems(), lines.canBreakGongming, Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_makeBtn),
  Badge.LingjieGongming,
);
/**
 * Has a function of its own, so it can be closed while the stage upgrade above is open.
 */
export const Dot_roleUI_subEquipUI_subLingjieUI_upBtn = rule(
  () => raising(Func.Func_LingjieUp, lines.reinforceLine, Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_upBtn),
  Badge.LingjieUpBtn,
);
export const Dot_roleUI_subEquipUI_subLingjieUI_cuilianBtn = rule(
  () => raising(Func.Func_LingjieCuilian, lines.cuilianLine, Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_cuilianBtn),
  Badge.LingjieCuilianBtn,
);
/**
 * fumoItemOf gives a single id, wrapped in an array because anyRing flattens lists.
 */
export const Dot_roleUI_subEquipUI_subLingjieUI_fumoBtn = rule(
  () => anyRing(Func.Func_LingjieFumo, (id) => [lines.fumoItemOf(id)], lines.canEnchant),
  Badge.LingjieFumoBtn,
);
/**
 * Listens to coins as well, which the gongming rule does not: a change of coins alone leads to a
 * new test here.
 */
export const Dot_roleUI_subEquipUI_subLingjieUI_makeBtn = rule(
  () => about(Func.Func_LingjieMake, makeItems(), lines.canMakeAny, Dot.DotEvent_CoinChange, Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_makeBtn),
  Badge.LingjieMake,
);
