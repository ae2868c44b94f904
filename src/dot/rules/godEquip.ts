/*
 * Holds the badges for raising, wearing, taking apart, rerolling and awakening god equipment, and
 * one for the draws of its feedback event. The equipment rules pass through `badge`, which adds
 * the function and the equipment source and takes the dot type as an argument, so that several
 * panels can share one rule. Most also pass through `whenWorn`, which puts a check for worn pieces
 * before their own test. The feedback rule uses neither, as it belongs to an activity.
 */
import { feedBackDraws } from '../../activity/kaifu/godEquip/feedBackDraws';
import { type Rule, rule } from '../../app/dot/rule';
import { EquipSrc_God } from '../../common/item/equipSrc';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { canAwake, canRerollTypes, canRerollValues, canUpgrade } from '../../growth/god/equip/godEquipLines';
import { GodEquipMgr } from '../../growth/god/equip/GodEquipMgr';
import { GodEquipUtil } from '../../growth/god/equip/GodEquipUtil';
import { Activity_KaifuGodEquipFeedBack } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_ChangeProfession, Func_GodEquip, Func_GodEquipAwake, Func_GodEquipFeedBack } from '../../ids/functions';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { EquipmentTypeList } from '../../role/equip/slots';
import { RoleMgr } from '../../role/RoleMgr';

/** The same badges on the panel of the change of profession. */
const OF_PROFESSION = [
  Badge.ProfessionEquipShengjie,
  Badge.ProfessionEquipUpgrade,
  Badge.ProfessionEquipXilian,
  Badge.ProfessionEquipEquipAll,
  Badge.ProfessionEquipTakeApart,
];

/**
 * Fetches the manager at each call, so importing the module does not create it.
 */
const mgr = (): GodEquipMgr => GodEquipMgr.ins();

/** A badge that several panels have, each under its own number. */
const badge = (make: (dotType: number) => Rule): ReturnType<typeof rule<[dotType: number]>> =>
  rule(
    (dotType: number) => ({
      func: OF_PROFESSION.includes(dotType) ? [Func_GodEquip, Func_ChangeProfession] : Func_GodEquip,
      own: [EquipSrc_God],
      ...make(dotType),
    }),
    (dotType: number) => dotType,
  );
/** Dark while no part wears god equipment. */
const whenWorn = (make: (dotType: number) => Rule): ReturnType<typeof badge> =>
  badge((dotType) => {
    // The inner test is taken out so that it can be wrapped; events, items and a `func` of its own
    // pass through unchanged.
    const { test, ...more } = make(dotType);
    // The part type is 0 or less when nothing valid is worn, and the inner test is then not run.
    return { ...more, test: () => mgr().get1stValidGodEquipPartType() > 0 && test() };
  });

/**
 * The item id is read when the rule is made, not on import, because the maker is a function.
 */
export const Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_upgradeBtn = whenWorn(() => ({
  events: [Dot.DotEvent_CoinChange, Dot.DotEvent_GodEquipInfo],
  items: [mgr().getUpgradeItemId()],
  test: () => EquipmentTypeList.some(canUpgrade),
}));
/**
 * Uses `badge` directly: with `whenWorn` it could not light for the very first piece, when nothing
 * is worn yet.
 */
export const Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn = badge(() => ({
  events: [Dot.DotEvent_EquipBagChange, Dot.DotEvent_GodEquipInfo, Dot.DotEvent_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn],
  test: () => EquipmentTypeList.some((part) => EquipMgr.ins().canGodEquipable(part)),
}));
/** Spare pieces are of no other use once all parts have their last stage. */
export const Dot_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_fenjieBtn = whenWorn(() => ({
  events: [Dot.DotEvent_GodEquipInfo, Dot.DotEvent_EquipBagChange],
  // A spare counts only if its type is among the parts already worn. One for a part still empty
  // does not light the badge, as it could yet be put on.
  test: () =>
    mgr().isAllGodEquipToMaxStage() &&
    GodEquipUtil.getSpares().some(({ itemId }) => mgr().getAllValidGodEquipPartType().includes(GodEquipCfg.ins().getType(itemId))),
}));
export const Dot_roleUI_subEquipUI_GodEquipBtn_subXilianUI_xilianBtn = whenWorn((dotType) => ({
  events: [Dot.DotEvent_GodEquipInfo],
  items: [mgr().getTypeXilianItemId(), mgr().getProXilianItemId()],
  // The dot type chooses the test: `GodEquipXilianBtn` asks about the types, any other number
  // about the values of the single parts. Both items are listed because the rule serves both
  // cases.
  test: () => (dotType === Badge.GodEquipXilianBtn ? canRerollTypes() : EquipmentTypeList.some(canRerollValues)),
}));
export const Dot_roleUI_subEquipUI_GodEquipBtn_subShengjieUI_shengjieBtn = whenWorn(() => ({
  events: [Dot.DotEvent_GodEquipInfo, Dot.DotEvent_EquipBagChange],
  // `canUpstage` is passed without its class, so it must not rely on `this`.
  test: () => EquipmentTypeList.some(GodEquipUtil.canUpstage),
}));
/**
 * Its own `func` replaces the one from `badge`, because the maker's result is spread last. The
 * choice by `OF_PROFESSION` therefore has no effect here.
 */
export const Dot_roleUI_subEquipUI_godEquipUI_awakeBtn = whenWorn(() => ({
  func: [Func_GodEquip, Func_GodEquipAwake],
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_GodEquipInfo, Dot.DotEvent_GodEquipAwakeUp],
  items: [mgr().getUpgradeItemId(), mgr().getAwakeItemId()],
  test: () => RoleMgr.ins().hasChangeProfession() && EquipmentTypeList.some(canAwake),
}));

export const Dot_GodEquipFeedBackUI_draw = rule(
  () => ({
    func: Func_GodEquipFeedBack,
    act: [Activity_KaifuGodEquipFeedBack, 'kaifu'],
    events: [Dot.DotEvent_TreasureAward, Dot.DotEvent_GodEquipInfo],
    test: () => feedBackDraws() > 0,
  }),
  Badge.GodEquipFeedBackDraw,
);
