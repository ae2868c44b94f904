/*
 * Holds the rules for the dots of the mingge screen: upgrade, equip, awake, take apart and
 * compose. upgrade, wearGolden and awake make the rules that differ only in badge, kind or parts.
 * Those for the second golden set also get hasSecondSet as isOpen, which is asked before the bag
 * or the gear.
 */
import type { Dot_Base } from '../../app/dot/Dot_Base';
import { rule } from '../../app/dot/rule';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from '../../growth/magic/mingge/MinggeBagMgr';
import { MinggeCfg } from '../../growth/magic/mingge/MinggeCfg';
import { MinggeMgr } from '../../growth/magic/mingge/MinggeMgr';
import { MinggeUtil } from '../../growth/magic/mingge/MinggeUtil';
import { MinggePartTypeList1, MinggePartTypeList2 } from '../../growth/magic/mingge/parts';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_GoldenMingge, Func_Mingge } from '../../ids/functions';

/**
 * Names the class that rule returns, so that the exports and the makers share one declared type.
 */
type BadgeRule = new () => Dot_Base;

const hasSecondSet = (): boolean => MinggeMgr.ins().getIsUnlockSecondGoldMingge();

/**
 * The kind picks both the function and the equipment event. isOpen defaults to a check that is
 * true, so only the second set has to pass one.
 */
const upgrade = (dotType: number, kind: number, isOpen = (): boolean => true): BadgeRule =>
  rule(
    () => ({
      func: kind === Mingge_Golden ? Func_GoldenMingge : Func_Mingge,
      events: [
        kind === Mingge_Golden ? Dot.DotEvent_GoldenMingge : Dot.DotEvent_MinggeEquip,
        Dot.DotEvent_MinggeUpgrade,
        Dot.DotEvent_MinggeBagChange,
      ],
      // Given as a function, so the item id is read from the config when it is asked for and not
      // when the object is built.
      items: () => [MinggeCfg.ins().fragItemId],
      test: () =>
        isOpen() &&
        MinggeBagMgr.ins()
          .getAllEquiped(kind)
          .some(({ quality, lv }) => MinggeUtil.isUpgradeDotActive(quality, lv)),
    }),
    dotType,
  );
export const Dot_minggeUI_subMinggeUI_minggeComp_upgradeBtn = upgrade(Badge.MinggeOrdinaryUp, Mingge_Ordinary);
/**
 * Looks at every golden one that getAllEquiped returns, not only at those of the first set.
 */
export const Dot_minggeUI_subMinggeUI_goldenComp_upgradeBtn = upgrade(Badge.MinggeFirstSetUp, Mingge_Golden);
/** Of the golden ones in either set. */
export const Dot_minggeUI_subMinggeUI_secondGoldMingge_upgradeBtn = upgrade(Badge.MinggeSecondSetUp, Mingge_Golden, hasSecondSet);

export const Dot_minggeUI_subMinggeUI_minggeComp_equip: BadgeRule = rule(
  () => ({
    func: Func_Mingge,
    events: [Dot.DotEvent_MinggeBagChange, Dot.DotEvent_MinggeEquip],
    // The ordinary ones use the same part list as the first golden set, so a change to
    // MinggePartTypeList1 reaches both.
    test: () => MinggePartTypeList1.some((part) => MinggeMgr.ins().gear(Mingge_Ordinary).hasBetter(part)),
  }),
  Badge.MinggeOrdinaryEquip,
);
const wearGolden = (dotType: number, parts: readonly number[], isOpen = (): boolean => true): BadgeRule =>
  rule(
    () => ({
      func: Func_GoldenMingge,
      events: [Dot.DotEvent_MinggeBagChange, Dot.DotEvent_GoldenMingge],
      // One part with something better is enough. While the set is locked, no part is looked at.
      test: () => isOpen() && parts.some((part) => MinggeMgr.ins().gear(Mingge_Golden).hasBetter(part)),
    }),
    dotType,
  );
/**
 * The part lists keep the two golden sets apart here: each dot asks only about the parts of its
 * own set.
 */
export const Dot_minggeUI_subMinggeUI_goldenComp_equip = wearGolden(Badge.MinggeFirstSetEquip, MinggePartTypeList1);
export const Dot_minggeUI_subMinggeUI_secondGoldMingge_equip = wearGolden(Badge.MinggeSecondSetEquip, MinggePartTypeList2, hasSecondSet);

/** Both look at the first golden ones that are worn, as many as a set has parts. */
const awake = (dotType: number, { length }: readonly number[], isOpen = (): boolean => true): BadgeRule =>
  rule(
    () => ({
      func: Func_GoldenMingge,
      events: [Dot.DotEvent_CoinChange, Dot.DotEvent_MinggeAwake, Dot.DotEvent_MinggeBagChange, Dot.DotEvent_GoldenMingge],
      // Quality and level aren't enough for this check, so the whole mingge is handed to
      // isAwakeDotActive. Coins are among the events for this rule, unlike for the upgrade.
      test: () =>
        isOpen() &&
        MinggeBagMgr.ins()
          .getAllEquiped(Mingge_Golden)
          .slice(0, length)
          .some((mingge) => MinggeUtil.isAwakeDotActive(mingge)),
    }),
    dotType,
  );
export const Dot_minggeUI_subMinggeUI_goldenComp_awakeBtn = awake(Badge.MinggeFirstSetAwake, MinggePartTypeList1);
export const Dot_minggeUI_subMinggeUI_secondGoldMingge_awakeBtn = awake(Badge.MinggeSecondSetAwake, MinggePartTypeList2, hasSecondSet);

/**
 * Looks only at ordinary ones that aren't worn. Both limits have to hold for the same one: quality
 * 1 at level 1 lights the dot, quality 1 at level 2 doesn't.
 */
export const Dot_minggeUI_subMinggeUI_fenjieBtn: BadgeRule = rule(
  () => ({
    func: Func_Mingge,
    events: [Dot.DotEvent_MinggeUpgrade, Dot.DotEvent_MinggeBagChange],
    test: () =>
      MinggeBagMgr.ins()
        .getUnequipedMinggeList(Mingge_Ordinary)
        .some(({ quality, lv }) => quality <= 1 && lv <= 1),
  }),
  Badge.MinggeTakeApart,
);
export const Dot_minggeUI_subMinggeUI_composeBtn: BadgeRule = rule(
  () => ({
    func: Func_Mingge,
    events: [Dot.DotEvent_minggeUI_subMinggeUI_composeBtn, Dot.DotEvent_MinggeBagChange],
    // Each golden item id is first turned into its type, because isComposeDotActive is asked by
    // type. The search stops at the first that can be composed.
    test: () =>
      MinggeCfg.ins()
        .getAllGoldenItemIds()
        .some((id) => MinggeUtil.isComposeDotActive(MinggeCfg.ins().getGoldenType(id))),
  }),
  Badge.MinggeCompose,
);
