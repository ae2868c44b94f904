/*
 * Lists the badge rows of the shengqi window and decides when they are lit. One group per id opens
 * into upgrade, active and shenghe badges, while compose, keyin and lingzhu have groups beside
 * them. Most rules go through about, which adds the shared function and events to the items and
 * test of one step; the two compose badges go through composing. The decisions themselves are made
 * by the helpers in lines.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import * as Kind from '../../growth/tianming/shengqi/dotKinds';
import * as lines from '../../growth/tianming/shengqi/lines';
import { ShengqiCfg } from '../../growth/tianming/shengqi/ShengqiCfg';
import { Compose_Make, Compose_TakeApart } from '../../growth/tianming/shengqi/steps';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_PlayerUpgrade, DotEvent_ShengqiInfo } from '../../ids/dotEvents';
import { Func_Shengqi } from '../../ids/functions';

const cfg = (): ShengqiCfg => ShengqiCfg.ins();
/**
 * The function is taken off DotUtil and called on its own, so it must not rely on this.
 */
const typeOf = DotUtil.genShengqiDotType;

export const reg_tianmingUI_subShengqiUI = (): DotRow[] => [
  comp(Badge.ShengqiCompose, [dot('Dot_tianmingUI_subShengqiUI_composeBtn'), dot('Dot_tianmingUI_subShengqiUI_decomposeBtn')]),
  ...cfg()
    .getShengqiIds()
    .map((id) => comp(typeOf(id, Kind.Dot_Shengqi), 'reg_shengqi_up', id)),
  comp(Badge.ShengqiKeyin, 'reg_shengqiKeyinUI'),
  comp(Badge.ShengqiLingzhu, 'reg_shengqiLingzhuUI'),
];
export const reg_shengqi_up = (id: number): DotRow[] => [
  dot('Dot_tianmingUI_subShengqiUI_up', typeOf(id, Kind.Dot_ShengqiUp), id),
  dot('Dot_tianmingUI_subShengqiUI_active', typeOf(id, Kind.Dot_ShengqiActive), id),
  dot('Dot_tianmingUI_subShengqiUI_shenghe', typeOf(id, Kind.Dot_Shenghe), id),
];
/**
 * Each id gets a group of two badges, written out here instead of being named, as both need only
 * the id.
 */
export const reg_shengqiKeyinUI = (): DotRow[] =>
  cfg()
    .getShengqiIds()
    .map((id) =>
      comp(typeOf(id, Kind.Dot_Keyin), [
        dot('Dot_tianmingUI_shengqiKeyinUI_up', typeOf(id, Kind.Dot_KeyinUp), id),
        dot('Dot_tianmingUI_shengqiKeyinUI_xilian', typeOf(id, Kind.Dot_KeyinXilian), id),
      ]),
    );
/**
 * These rows run over the lingzhu ids, not the shengqi ids, though both go through typeOf; the
 * kind keeps the types apart.
 */
export const reg_shengqiLingzhuUI = (): DotRow[] =>
  cfg()
    .getLingzhuIds()
    .map((index) => dot('Dot_tianmingUI_shengqiLingzhuUI_up', typeOf(index, Kind.Dot_Lingzhu), index));

/**
 * The items are worked out by the caller for its id, while the test is passed on as a function and
 * reads the state when it is called.
 */
const about = (items: readonly number[], test: () => boolean): Rule => ({
  func: Func_Shengqi,
  events: [DotEvent_PlayerUpgrade, DotEvent_ShengqiInfo],
  items,
  test,
});
export const Dot_tianmingUI_subShengqiUI_active = rule((id: number) => about([cfg().getShengqiActiveItemId(id)], () => lines.canActivate(id)));
export const Dot_tianmingUI_subShengqiUI_up = rule((id: number) => about([cfg().getShengqiUpgradeItemId()], () => lines.canUpgrade(id)));
/**
 * Two items are watched, the fragment and the activation item, so a change of either has the badge
 * look again.
 */
export const Dot_tianmingUI_subShengqiUI_shenghe = rule((id: number) =>
  about([cfg().getShengqiFragId(id), cfg().getShengqiActiveItemId(id)], () => lines.canRaiseShenghe(id)),
);
export const Dot_tianmingUI_shengqiKeyinUI_up = rule((id: number) => about([cfg().getKeyinUpgradeItemId()], () => lines.canRaiseKeyin(id)));
export const Dot_tianmingUI_shengqiKeyinUI_xilian = rule((id: number) => about([cfg().getKeyinXilianItemId()], () => lines.canRollKeyin(id)));
export const Dot_tianmingUI_shengqiLingzhuUI_up = rule((index: number) =>
  about([cfg().getLingzhuUpgradeItemId()], () => lines.canRaiseLingzhu(index)),
);

/**
 * Returns the factory that rule expects, with the type already set, so making and taking apart
 * share one rule body. It listens to the bag as a whole and names no items, because the test goes
 * through every recipe.
 */
const composing = (type: number) => (): Rule => ({
  func: Func_Shengqi,
  events: [DotEvent_BagItemChange, DotEvent_PlayerUpgrade],
  // One recipe that works for this type is enough, and the search ends there.
  test: () =>
    cfg()
      .getShengqiComposeIds()
      .some((composeId) => lines.canCompose(composeId, type)),
});
export const Dot_tianmingUI_subShengqiUI_composeBtn = rule(composing(Compose_Make), Badge.ShengqiMake);
export const Dot_tianmingUI_subShengqiUI_decomposeBtn = rule(composing(Compose_TakeApart), Badge.ShengqiTakeApart);
