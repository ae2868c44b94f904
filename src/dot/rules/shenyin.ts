/*
 * Decides when the seal screens show their dots. Each rule ties a badge to a feature, the events
 * and items that bear on it, and a test. Apart from the one for opening a position, the tests run
 * a step function over the seal ids, and one seal that passes is enough. Items given as a function
 * are looked up at each call, while those in a plain array are fixed when the factory runs.
 */
import { rule } from '../../app/dot/rule';
import { ShenyinCfg } from '../../growth/god/shenyin/ShenyinCfg';
import { ShenyinMgr } from '../../growth/god/shenyin/ShenyinMgr';
import * as steps from '../../growth/god/shenyin/steps';
import { ZhenlingCfg } from '../../growth/god/shenyin/ZhenlingCfg';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

const ids = (): number[] => ShenyinCfg.ins().getShenyinIds();

/** A seal can be activated, fed or broken through. */
export const Dot_shenyinUI_subShenyinUI_shenyinComp = rule(
  () => ({
    func: Func.Func_Shenyin,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ZhenfaInfo],
    // A seal without a cost leaves undefined in the list, because flatMap unpacks arrays but does
    // not drop missing values.
    items: () => ids().flatMap((id) => steps.shenyinCost(id)?.[0]),
    test: () => ids().some(steps.canRaiseShenyin),
  }),
  Badge.ShenyinUp,
);
export const Dot_shenyinUI_subShenyinZhenlingUI_addBtn = rule(
  () => ({
    func: Func.Func_ShenyinZhenwei,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ShenZhenInfo],
    // The cost belongs to the position after those already counted: with a total of 3, the item
    // for number 4 is looked up. Being a function, it follows the count as it grows.
    items: () => [ZhenlingCfg.ins().getActiveCostItemId(ShenyinMgr.ins().getZhenweiTotalCount() + 1)],
    test: steps.canOpenPosition,
  }),
  Badge.ShenyinZhenweiAdd,
);
/** A seal can take a free position. */
export const Dot_shenyinUI_subShenyinZhenlingUI_shenyinComp = rule(
  () => ({
    func: Func.Func_ShenyinZhenwei,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ZhenfaInfo, Event.DotEvent_ZhenlingInfo, Event.DotEvent_ShenZhenInfo],
    test: () => ids().some(steps.canTakePosition),
  }),
  Badge.ShenyinZhenweiUp,
);
export const Dot_shenyinUI_subZhenlingUI_shenyinComp = rule(
  () => ({
    func: Func.Func_ShenyinZhenling,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ZhenfaInfo, Event.DotEvent_ZhenlingInfo],
    items: [ShenyinMgr.ins().getShenyinUpStoneId()],
    test: () => ids().some(steps.canRaiseZhenling),
  }),
  Badge.ShenyinZhenlingUp,
);
export const Dot_shenyinUI_subZhenqiUI_shenyinComp = rule(
  () => ({
    func: Func.Func_ShenyinZhenqi,
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ZhenqiInfo],
    items: [ShenyinMgr.ins().getZhenqiUpStoneId(), ShenyinMgr.ins().getZhenqiBreakStoneId()],
    test: () => ids().some(steps.canRaiseZhenqi),
  }),
  Badge.ShenyinZhenqiUp,
);
