/*
 * Lists the badge rows of the artifact window and decides when they are lit, along with two badges
 * of the god window. Each artifact has a group with its own badges and two nested groups, for
 * yuanhun and for shenyuan, and the id is handed down through every level. Five of the rules are
 * built by layerRule, which differs by layer, function, items and an extra event. The rest have
 * tests of their own, as they depend on activation or on items that are merely held.
 */
import type { Dot_Base } from '../../app/dot/Dot_Base';
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { isCovered } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import * as Kind from '../../growth/god/shenqi/dotKinds';
import { GodUtil } from '../../growth/god/shenqi/god/GodUtil';
import { ShenqiYuanhunCfg } from '../../growth/god/shenqi/layerCfgs';
import { awake, canStep, jiling, type Layer, shenyuan, stages, yuanhun } from '../../growth/god/shenqi/layers';
import { ShenqiCfg } from '../../growth/god/shenqi/ShenqiCfg';
import { ShenqiMgr } from '../../growth/god/shenqi/ShenqiMgr';
import { ShenqiUtil } from '../../growth/god/shenqi/ShenqiUtil';
import { canRaiseSkill } from '../../growth/god/shenqi/YuanhunSkillCell';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

export const reg_shenqiUI_subShenqiUI = (): DotRow[] =>
  ShenqiCfg.ins()
    .getShenqiIds()
    .map((id) => comp(DotUtil.genShenqiDotType(id, Kind.Dot_Shenqi), 'reg_shenqi', id));
/**
 * Order matters only for reading: each row has its own type, made from the id and a kind. The two
 * comp rows open into the lists below.
 */
export const reg_shenqi = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_up', DotUtil.genShenqiDotType(id, Kind.Dot_ShenqiLevel), id),
  dot('Dot_shenqiUI_active', DotUtil.genShenqiDotType(id, Kind.Dot_ShenqiActive), id),
  comp(DotUtil.genShenqiDotType(id, Kind.Dot_Yuanhun), 'reg_shenqi_yuanhun_comp', id),
  comp(DotUtil.genShenqiDotType(id, Kind.Dot_Abyss), 'reg_shenqi_shenyuan_comp', id),
  dot('Dot_shenqiUI_awake', DotUtil.genShenqiDotType(id, Kind.Dot_ShenqiAwake), id),
  dot('Dot_shenqiUI_jiling', DotUtil.genShenqiDotType(id, Kind.Dot_Jiling), id),
];
export const reg_shenqi_yuanhun_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_yuanhun_up', DotUtil.genShenqiDotType(id, Kind.Dot_YuanhunLevel), id),
  dot('Dot_shenqiUI_yuanhun_skillComp', DotUtil.genShenqiDotType(id, Kind.Dot_YuanhunSkill), id),
];
export const reg_shenqi_shenyuan_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_shenyuan_shenyuanBtn', DotUtil.genShenqiDotType(id, Kind.Dot_Shenyuan), id),
  dot('Dot_shenqiUI_shenyuan_lianshenBtn', DotUtil.genShenqiDotType(id, Kind.Dot_Lianshen), id),
];

/** An artifact can be raised in one of its ways. `items`: what its steps take. */
const layerRule = (layer: Layer, func: number, items: (id: number) => number[], event?: number): new (type: number, id: number) => Dot_Base =>
  rule((id: number) => ({
    func,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_CoinChange, Dot.DotEvent_ShenqiChange, ...(event ? [event] : [])],
    items: items(id),
    // The layer decides whether a step is possible, so a new layer needs no test of its own here.
    test: () => canStep(layer, id),
  }));
const mgr = (): ShenqiMgr => ShenqiMgr.ins();
/**
 * The activation cost starts with the item id, and rules want a list of ids, so the first entry is
 * wrapped in an array.
 */
const activeItem = (id: number): number[] => [ShenqiCfg.ins().getActivateItem(id)[0]];

/**
 * The getter ignores the id, as every artifact takes the same item here. No extra event is passed,
 * so the three shared ones remain.
 */
export const Dot_shenqiUI_up = layerRule(stages, Func.Func_Shenqi, () => [mgr().getShenqiUpgradeItenId()]);
/**
 * A step takes either the upgrade or the break item, so both are watched.
 */
export const Dot_shenqiUI_awake = layerRule(
  awake,
  Func.Func_ShenqiAwake,
  () => [mgr().getAwakeUpgradeItenId(), mgr().getAwakeBreakItenId()],
  Dot.DotEvent_shenqiUI_awake,
);
/**
 * Takes the artifact's own activation item, so the watched item differs from one id to the next.
 */
export const Dot_shenqiUI_jiling = layerRule(jiling, Func.Func_ShenqiJiling, activeItem, Dot.DotEvent_shenqiUI_jiling);
export const Dot_shenqiUI_yuanhun_up = layerRule(
  yuanhun,
  Func.Func_ShenqiYuanhun,
  () => [mgr().getYuanhunUpgradeItemId(), mgr().getYuanhunBreakItemId()],
  Dot.DotEvent_ShenqiYuanhun,
);
export const Dot_shenqiUI_shenyuan_shenyuanBtn = layerRule(
  shenyuan,
  Func.Func_ShenqiShenyuan,
  () => [mgr().getShenyuanUpgradeItenId(), mgr().getShenyuanBreakItenId()],
  Dot.DotEvent_ShenqiShenyuan,
);
/**
 * Uses the same item as jiling but the opposite state: this badge goes out once the artifact is
 * active.
 */
export const Dot_shenqiUI_active = rule((id: number) => ({
  func: Func.Func_Shenqi,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_CoinChange, Dot.DotEvent_ShenqiChange],
  items: activeItem(id),
  // isCovered takes a list of costs, so the single cost is wrapped. An active artifact ends the
  // test before the cost is looked at.
  test: () => !ShenqiUtil.checkShenqiActive(id) && isCovered([ShenqiCfg.ins().getActivateItem(id)]),
}));
export const Dot_shenqiUI_yuanhun_skillComp = rule((id: number) => ({
  func: Func.Func_ShenqiYuanhun,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_ShenqiChange, Dot.DotEvent_ShenqiYuanhun],
  items: [mgr().getYuanhunSkillItemId()],
  // An inactive artifact gives no badge, even if the skill item is there. After that, one skill
  // that can be raised is enough.
  test: () =>
    ShenqiUtil.checkShenqiActive(id) &&
    ShenqiYuanhunCfg.ins()
      .getSkillIds()
      .some((skillId) => canRaiseSkill(id, skillId)),
}));
/**
 * The two items are read once and used twice, so the rule watches exactly what its test counts.
 */
export const Dot_shenqiUI_shenyuan_lianshenBtn = rule((id: number) => {
  const items = [mgr().getLianshenItemId(), mgr().getLianshenBestItemId()];
  return {
    func: Func.Func_ShenqiShenyuan,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_ShenqiChange, Dot.DotEvent_ShenqiShenyuan],
    items,
    // The checks go from the artifact to the items: it must be active and below its highest value,
    // and then one of either item will do.
    test: () =>
      ShenqiUtil.checkShenqiActive(id) && !mgr().isLianshenMaxVal(id) && items.some((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0),
  };
});

/**
 * No events are named, so the medicine items are what this rule watches.
 */
export const Dot_godUI_danyao = rule(
  () => ({ func: Func.Func_GodMedicine, items: GodUtil.getMedicineItemIds(), test: () => GodUtil.getHasMedicine().itemNum > 0 }),
  Badge.GodMedicine,
);
/**
 * Besides its items this rule listens to the meridian level, since a step that was just taken can
 * change whether the next one is possible.
 */
export const Dot_godUI_jingmai = rule(
  () => ({
    func: Func.Func_GodMeridian,
    events: [Dot.DotEvent_GodUpLvMrd],
    items: GodUtil.getMeridianItemIds(),
    test: () => GodUtil.canUpMeridian(),
  }),
  Badge.GodMeridian,
);
