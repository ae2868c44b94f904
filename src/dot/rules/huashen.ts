/*
 * Badge rows and rules for the huashen page. The page gets one composite for each huashen id,
 * holding three dots for activating, raising and faqi; composing and pills have dots that belong
 * to the page as a whole. Rows name their rules by string and pass the id along, and the rules ask
 * the growth helpers and the bag.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canStep } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import { Dot_HuashenActive, Dot_HuashenAll, Dot_HuashenFaqi, Dot_HuashenUp } from '../../growth/fly/huashen/dotKinds';
import { FlyHuashenCfg } from '../../growth/fly/huashen/FlyHuashenCfg';
import { FlyHuashenMgr } from '../../growth/fly/huashen/FlyHuashenMgr';
import { canActivateHuashen, canComposeHuashen, canRaiseFaqi, huashenLine } from '../../growth/fly/huashen/lines';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_FlyHuashen, Func_FlyHuashenFuti } from '../../ids/functions';

const cfg = (): FlyHuashenCfg => FlyHuashenCfg.ins();

/**
 * A function and not a constant, so the configuration is read when the rows are asked for. With
 * two huashen ids it gives four rows: two composites and the two page dots.
 */
export const reg_flyUI_subFlyHuashenUI = (): DotRow[] => [
  ...cfg()
    .getHuashenIds()
    .map((id) => comp(DotUtil.genHuashenDotType(id, Dot_HuashenAll), 'reg_huashen_comp', id)),
  dot('Dot_flyUI_subFlyHuashenUI_composeBtn'),
  dot('Dot_flyUI_subFlyHuashenUI_pillBtn'),
];
/**
 * The id goes in twice: inside the badge type, so that each huashen has its own badge, and as the
 * argument that the rule receives.
 */
export const reg_huashen_comp = (id: number): DotRow[] => [
  dot('Dot_flyUI_subFlyHuashenUI_active', DotUtil.genHuashenDotType(id, Dot_HuashenActive), id),
  dot('Dot_flyUI_subFlyHuashenUI_up', DotUtil.genHuashenDotType(id, Dot_HuashenUp), id),
  dot('Dot_flyUI_subFlyHuashenUI_faqi', DotUtil.genHuashenDotType(id, Dot_HuashenFaqi), id),
];

/**
 * This rule names two functions, while the others of the page name only the first. It also lists
 * the fly experience and level events, which the others do not.
 */
export const Dot_flyUI_subFlyHuashenUI_active = rule((id: number) => ({
  func: [Func_FlyHuashen, Func_FlyHuashenFuti],
  items: [cfg().getHuashenActiveItemId(id)],
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_FlyHuashen, Dot.DotEvent_FlyExpChange, Dot.DotEvent_FlyLvChange],
  test: () => canActivateHuashen(id),
}));
export const Dot_flyUI_subFlyHuashenUI_up = rule((id: number) => ({
  func: Func_FlyHuashen,
  items: [cfg().getUpgradeItemId(), cfg().getBreakItemId()],
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_FlyHuashen],
  // The active check comes first, so canStep is not asked about a huashen that the player has yet
  // to activate.
  test: () => FlyHuashenMgr.ins().isHuashenActive(id) && canStep(huashenLine, id),
}));
/**
 * Lists the general bag change event instead of naming items, as the two rules above do.
 */
export const Dot_flyUI_subFlyHuashenUI_faqi = rule((id: number) => ({
  func: Func_FlyHuashen,
  events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_FlyHuashen, Dot.DotEvent_flyUI_subFlyHuashenUI_faqi],
  // One faqi that can be raised is enough, and the search stops there. For an inactive huashen the
  // faqi ids are not read at all.
  test: () =>
    FlyHuashenMgr.ins().isHuashenActive(id) &&
    cfg()
      .getFaqiIds()
      .some((faqiId) => canRaiseFaqi(id, faqiId)),
}));
export const Dot_flyUI_subFlyHuashenUI_composeBtn = rule(
  () => ({
    func: Func_FlyHuashen,
    events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_PlayerUpgrade],
    // Since canComposeHuashen is passed directly, some also hands it the index and the array; a
    // second parameter added to it would receive the index.
    test: () => cfg().getAllComposeCnfIds().some(canComposeHuashen),
  }),
  Badge.FlyHuashenCompose,
);
export const Dot_flyUI_subFlyHuashenUI_pillBtn = rule(
  () => ({
    func: Func_FlyHuashen,
    items: [cfg().getPillItemId()],
    // A single pill in the bag is enough.
    test: () => BagMgr.ins().getItemCountByItemId(cfg().getPillItemId()) > 0,
  }),
  Badge.FlyHuashenPill,
);
