/*
 * Covers the dots of the tianming screens: two single upgrades, and for each zhenshen an
 * activation and an upgrade. The zhenshen rows are built from the configured ids, each id grouping
 * its two dots under a dot type of its own. The rules then receive that id and ask the growth
 * lines or the manager.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Dot_Zhenshen, Dot_ZhenshenActive, Dot_ZhenshenUp } from '../../growth/tianming/tianming/dotKinds';
import { canActivateZhenshen, canFeedZhenshen, huyouLine, tianmingLine } from '../../growth/tianming/tianming/lines';
import { TianmingCfg } from '../../growth/tianming/tianming/TianmingCfg';
import { TianmingMgr } from '../../growth/tianming/tianming/TianmingMgr';
import { Badge } from '../../ids/badges';
import { DotEvent_PlayerUpgrade, DotEvent_TianMing2 } from '../../ids/dotEvents';
import { Func_Tianming } from '../../ids/functions';

const cfg = (): TianmingCfg => TianmingCfg.ins();
/**
 * The rules spread this object, which copies it shallowly: they all hold the very same events
 * array, so it must not be changed in place.
 */
const common = { func: Func_Tianming, events: [DotEvent_PlayerUpgrade, DotEvent_TianMing2] };

/**
 * Both child rows pass the id on as the argument of their rule.
 */
export const reg_tianmingZhenshenUI = (): DotRow[] =>
  cfg()
    .getZhenshenIds()
    .map((id) =>
      comp(DotUtil.genTianmingDotType(id, Dot_Zhenshen), [
        dot('Dot_tianmingZhenshenUI_active', DotUtil.genTianmingDotType(id, Dot_ZhenshenActive), id),
        dot('Dot_tianmingZhenshenUI_upgrade', DotUtil.genTianmingDotType(id, Dot_ZhenshenUp), id),
      ]),
    );

export const Dot_tianmingUI_subTianmingUI_upgrade = rule(
  () => ({ ...common, items: [cfg().getTianmingUpgradeItemId()], test: () => canRaise(tianmingLine, 0) }),
  Badge.TianmingUpgrade,
);
export const Dot_tianmingHuyouUI_upgrade = rule(
  () => ({ ...common, items: [cfg().getHuyouUpgradeItemId()], test: () => canRaise(huyouLine, 0) }),
  Badge.TianmingHuyouUpgrade,
);
/**
 * The cost item is read when the rule is built for an id; the test is asked later.
 */
export const Dot_tianmingZhenshenUI_active = rule((id: number) => ({
  ...common,
  items: [cfg().getZhenshenActiveCost(id)[0]],
  test: () => canActivateZhenshen(id),
}));
/**
 * Slots count from 1, not 0: a size of 3 gives 1, 2, 3. The same numbers select the item and the
 * feeding check below.
 */
const slots = Array.from({ length: TianmingCfg.ZHENSHEN_ITEM_NUM }, (_, i) => i + 1);
export const Dot_tianmingZhenshenUI_upgrade = rule((id: number) => ({
  ...common,
  items: slots.map((slot) => cfg().getZhenshenUpgradeItemId(slot)),
  // Before activation nothing counts. After it, one slot that can be fed is enough, and so is a
  // full zhenshen even if no slot takes anything more.
  test: () => TianmingMgr.ins().isZhenshenActive(id) && (slots.some((slot) => canFeedZhenshen(id, slot)) || TianmingMgr.ins().isZhenshenFull(id)),
}));
