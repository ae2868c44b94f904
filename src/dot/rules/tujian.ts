/*
 * Builds the dot rows for the card albums and holds the rules behind them. Every album type,
 * ordinary or rare, gets a row for activating, for raising stars and for decomposing, and two more
 * rows cover the rewards and the jiban. The type in a row reaches the rule as its parameter, which
 * then looks through the cards of that album.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { rewardLine } from '../../growth/magic/tujian/rewardLine';
import { dotKinds, Tab_Album, Tab_Decompose, Tab_UpStar } from '../../growth/magic/tujian/tabs';
import { TujianCfg } from '../../growth/magic/tujian/TujianCfg';
import { TujianMgr } from '../../growth/magic/tujian/TujianMgr';
import { TujianTypeOrdinaryList, TujianTypeRareList, TujianUtil } from '../../growth/magic/tujian/TujianUtil';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_TujianCard } from '../../ids/functions';

/**
 * Fetched at each call, so loading the module doesn't touch the manager.
 */
const mgr = (): TujianMgr => TujianMgr.ins();
const cardsOf = (type: number): readonly number[] => TujianCfg.ins().getTujianIdsByType(type);
/** What activates the cards of an album. */
const itemsOf = (type: number): number[] => cardsOf(type).map((id) => TujianCfg.ins().getActItemId(id));
const EVENTS = [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_TuJianActive];

/**
 * Each type appears twice in a row: inside the badge key, and as the argument of the rule. Two
 * types would give 2 × 3 + 2 = 8 rows.
 */
export const reg_tujianUI = (): DotRow[] => [
  ...[...TujianTypeOrdinaryList, ...TujianTypeRareList].flatMap((type) => [
    dot('Dot_tujian_active', DotUtil.genTujianDotType(type, dotKinds[Tab_Album]), type),
    dot('Dot_tujian_upstar', DotUtil.genTujianDotType(type, dotKinds[Tab_UpStar]), type),
    dot('Dot_tujian_decompose', DotUtil.genTujianDotType(type, dotKinds[Tab_Decompose]), type),
  ]),
  dot('Dot_tujianCardUI_tujianRewardBtn'),
  dot('Dot_tujianCardUI_jibanBtn'),
];

export const Dot_tujian_active = rule((type: number) => ({
  func: TujianUtil.tujianType2FuncId(type),
  events: EVENTS,
  items: itemsOf(type),
  // One card is enough, and an album without cards gives false.
  test: () => cardsOf(type).some((id) => mgr().canTujianActive(id)),
}));
/** The step itself raises nothing: its fragments leave the bag afterwards. */
export const Dot_tujian_upstar = rule((type: number) => ({
  func: TujianUtil.tujianType2FuncId(type),
  events: EVENTS,
  items: [TujianCfg.ins().getFragmentItemId()],
  // Stars are paid in fragments, a single item id for all albums, so the type matters only for the
  // cards searched here.
  test: () => cardsOf(type).some((id) => mgr().canTujianUpStar(id)),
}));
export const Dot_tujian_decompose = rule((type: number) => ({
  func: TujianUtil.tujianType2FuncId(type),
  events: EVENTS,
  items: itemsOf(type),
  test: () => mgr().getDecomposeIdsByType(type).length > 0,
}));
export const Dot_tujianCardUI_jibanBtn = rule(
  () => ({
    func: Func_TujianCard,
    events: [Dot.DotEvent_TuJianActive, Dot.DotEvent_TuJianJibanActive],
    test: () =>
      TujianCfg.ins()
        .getJibanIds()
        .some((id) => mgr().canJibanActive(id)),
  }),
  Badge.TujianJiban,
);
/**
 * Spreading EVENTS makes a new array, so the extra reward event doesn't reach the other rules.
 */
export const Dot_tujianCardUI_tujianRewardBtn = rule(
  () => ({ func: Func_TujianCard, events: [...EVENTS, Dot.DotEvent_TuJianReward], test: () => anyReady(rewardLine) }),
  Badge.TujianReward,
);
