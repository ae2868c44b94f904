/*
 * Builds the rows and rules of the fengmo panels: lingqiao, juexue, hunyu slots, making, taking
 * apart and zhuling. The `reg_` functions make one row per id or slot and hand that id to the rule
 * named in the row. The rules here all pass through `afterChange`, which sets the function and
 * puts the check of the profession before their own test. Whether something can be raised is
 * mostly left to the shared growth lines.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise, isCovered } from '../../common/growth/Line';
import { FmSystemCfg } from '../../growth/fly/fengmo/FmSystemCfg';
import { FmSystemMgr } from '../../growth/fly/fengmo/FmSystemMgr';
import { buildPrice, juexueLine, lingqiaoLine, pointsToWaitFor, slotLine, zhulingLine } from '../../growth/fly/fengmo/lines';
import { resolvable } from '../../growth/fly/fengmo/resolvable';
import { Dot_Juexue, Dot_Qishu, Dot_SlotDress, Dot_SlotUp } from '../../growth/fly/fengmo/tabs';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_FmSystem } from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';

const HUNYU_SLOTS = [1, 2, 3, 4, 5, 6];
/**
 * The dot type is made from the id and a kind, so a lingqiao and a juexue with the same id can
 * still have separate dots.
 */
export const reg_roleUI_fmSystemUI_subLingqiaoUI = (): DotRow[] =>
  FmSystemCfg.ins()
    .getLingqiaoQishuIds()
    .map((id) => dot('Dot_fmSystemUI_lingqiaoUI_upgrade_draw', DotUtil.genFmSystemDotType(id, Dot_Qishu), id));
export const reg_roleUI_fmSystemUI_subJuexueUI = (): DotRow[] =>
  FmSystemCfg.ins()
    .getJuexueIds()
    .map((id) => dot('Dot_fmSystemUI_juexueUI_upgrade_draw', DotUtil.genFmSystemDotType(id, Dot_Juexue), id));
/**
 * Six slots with two dots each give 12 rows, followed by the forge group, which nests one group
 * for making and one for taking apart.
 */
export const reg_roleUI_fmSystemUI_subHunyuUI = (): DotRow[] => [
  ...HUNYU_SLOTS.flatMap((slot) => [
    dot('Dot_fmSystemUI_hunyuUI_slot_upgrade_draw', DotUtil.genFmSystemDotType(slot, Dot_SlotUp), slot),
    dot('Dot_fmSystemUI_hunyuUI_slot_dress_draw', DotUtil.genFmSystemDotType(slot, Dot_SlotDress), slot),
  ]),
  comp(Badge.FmSystemForge, [
    comp(Badge.FmSystemMake, [dot('Dot_fmSystemUI_buildUI_draw')]),
    comp(Badge.FmSystemTakeApart, [dot('Dot_fmSystemUI_resolveUI_draw')]),
  ]),
];

/** Nothing is lit before the second change of profession. */
const afterChange = ({ test, ...more }: Rule): Rule => ({
  ...more,
  func: Func_FmSystem,
  // The profession is checked first, so the rule's own test does not run before the change.
  test: () => RoleMgr.ins().hasFMChangeProfession() && test(),
});
const HUNYU_EVENTS = [Dot.DotEvent_FmSystemHunyu, Dot.DotEvent_FmSystem];
const cfg = (): FmSystemCfg => FmSystemCfg.ins();

/**
 * The price is a list of pairs that start with the item id. The same list names the items to watch
 * and decides whether the bag covers them, so the two cannot drift apart when the price changes.
 */
export const Dot_fmSystemUI_buildUI_draw = rule(
  () => afterChange({ items: () => buildPrice().map(([itemId]) => itemId), test: () => isCovered(buildPrice()) }),
  Badge.FmSystemMakeDraw,
);
export const Dot_fmSystemUI_resolveUI_draw = rule(
  () => afterChange({ events: [Dot.DotEvent_BagItemChange, ...HUNYU_EVENTS], test: () => resolvable().length > 0 }),
  Badge.FmSystemTakeApartBtn,
);
export const Dot_fmSystemUI_hunyuUI_slot_dress_draw = rule((slot: number) =>
  afterChange({
    events: [Dot.DotEvent_BagItemChange, ...HUNYU_EVENTS],
    // Only an empty slot asks for a piece. A better one in the bag does not light this dot while
    // something is worn.
    test: () => !FmSystemMgr.ins().getHunyuIdInPart(slot) && FmSystemMgr.ins().getBagOtherIdsByPart(slot).length > 0,
  }),
);
export const Dot_fmSystemUI_hunyuUI_slot_upgrade_draw = rule((slot: number) =>
  afterChange({
    events: HUNYU_EVENTS,
    // As a function the item id is looked up on request and not already when the rule is built.
    items: () => [cfg().getHunyuSlotUpgradeItemId()],
    // An empty slot is never offered for an upgrade. As the dress rule needs the slot empty, the
    // two dots of one slot exclude each other.
    test: () => FmSystemMgr.ins().getHunyuIdInPart(slot) > 0 && canRaise(slotLine, slot),
  }),
);
export const Dot_fmSystemUI_juexueUI_upgrade_draw = rule((juexueId: number) =>
  afterChange({
    events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_fmSystemUI_juexueUI_upgrade_draw, Dot.DotEvent_FmSystem],
    test: () => canRaise(juexueLine, juexueId),
  }),
);
export const Dot_fmSystemUI_lingqiaoUI_upgrade_draw = rule((qishuId: number) =>
  afterChange({
    events: [Dot.DotEvent_fmSystemUI_lingqiaoUI_upgrade_draw, Dot.DotEvent_FmSystem],
    items: () => [cfg().getLingqiaoUpgradeItemId()],
    // Points that are still to be waited for keep the dot dark, even when the item for the upgrade
    // is there.
    test: () => !pointsToWaitFor(qishuId) && canRaise(lingqiaoLine, qishuId),
  }),
);
export const Dot_fmSystemUI_zhulingUI_draw = rule(
  () =>
    afterChange({
      events: [Dot.DotEvent_fmSystemUI_zhulingUI_draw, Dot.DotEvent_FmSystem],
      items: () => [cfg().getZhulingUpgradeItemId()],
      // This rule has no id of its own, so the line is asked with a fixed 0.
      test: () => canRaise(zhulingLine, 0),
    }),
  Badge.ZhulingDraw,
);
