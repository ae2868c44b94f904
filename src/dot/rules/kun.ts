/*
 * Defines the badge rules for the kuns, their illusions and their strange fires, and builds the
 * rows that attach these rules to numbered badges. The rules take a kun id, often with a skin or a
 * site, or else a fire id, and read managers and configs at the time of the test. The reg_
 * functions turn configured ids into rows: dot() names a rule with its badge number and arguments,
 * while comp() and gated() point by name to another reg_ function that supplies the rows beneath.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow, gated } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise, isCovered } from '../../common/growth/Line';
import { held } from '../../common/item/BagMgr';
import { canCompose } from '../../growth/aux1/composing';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Kind from '../../growth/god/kun/dotKinds';
import * as lines from '../../growth/god/kun/lines';
import { StrangeFireCfg } from '../../growth/god/kun/StrangeFireCfg';
import { StrangeFireMgr } from '../../growth/god/kun/StrangeFireMgr';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { TheKunMgr } from '../../growth/god/kun/TheKunMgr';
import { AuxType_the_kun_skin } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_KunInfo, DotEvent_StrangeFire, DotEvent_StrangeFireUnion } from '../../ids/dotEvents';
import { Func_StrangeFire } from '../../ids/functions';

/**
 * A function instead of a constant, so that ins() is called at use and not while this module
 * loads.
 */
const cfg = (): TheKunCfg => TheKunCfg.ins();
const mgr = (): TheKunMgr => TheKunMgr.ins();
/** All items that are strange fires. */
const FIRE_ITEMS = { fragItemIdMin: 8700, fragItemIdMax: 8729 };

/** The next piece of its puzzle can be filled. */
export const Dot_theKunUI_puzzleUI_draw = rule((kunId: number) => ({
  events: [DotEvent_KunInfo],
  items: [cfg().getKunPuzzleUpgradeItemId()],
  // A kun that is already active needs no more pieces, so it drops out first. After that both the
  // permission and the full price of the next piece are required.
  test: () => !mgr().isActive(kunId) && lines.mayActivate(kunId) && isCovered(lines.piecePrice(kunId)),
}));
export const Dot_theKunUI_lvUpUI_draw = rule((kunId: number) => ({
  events: [DotEvent_KunInfo],
  items: [cfg().getKunLvUpgradeItemId()],
  test: () => canRaise(lines.kunLevels, kunId),
}));
export const Dot_theKunUI_abilityUI_draw = rule((kunId: number) => ({
  events: [DotEvent_KunInfo],
  items: [cfg().getKunAbilityUpgradeItemId()],
  test: () => canRaise(lines.kunAbility, kunId),
}));
export const Dot_theKunUI_pillItem_draw = rule((kunId: number) => ({
  events: [DotEvent_KunInfo],
  items: [cfg().getPillItemId(kunId)],
  // One pill in the bag is enough, but only an active kun can light this.
  test: () => mgr().isActive(kunId) && held(cfg().getPillItemId(kunId)) > 0,
}));
/**
 * Keyed by kun and skin, so the same skin id under two kuns gives two separate answers.
 */
export const Dot_theKunUI_illusUI_active_draw = rule((kunId: number, skinId: number) => ({
  events: [DotEvent_KunInfo],
  items: [cfg().getKunSkinActiveCost(skinId)[0]],
  // The cost is a single pair of item id and count. It is wrapped in an array because isCovered
  // takes a list of such pairs; items above needs only the id, hence [0].
  test: () => mgr().isActive(kunId) && !mgr().isSkinActive(kunId, skinId) && isCovered([cfg().getKunSkinActiveCost(skinId)]),
}));
export const Dot_theKunUI_illusUI_lvUp_draw = rule((kunId: number, skinId: number) => ({
  events: [DotEvent_KunInfo],
  // A function, because the cost depends on the skin's present level. A fixed array would keep the
  // item of the level at which the rule was built.
  items: () => [cfg().getKunSkinUpgradeCost(skinId, mgr().getSkinLv(kunId, skinId))[0]],
  // The line is made for one kun and the skin is the id within it, whereas the level and ability
  // rules pass the kun itself as the id.
  test: () => canRaise(lines.kunSkins(kunId), skinId),
}));
/** Chips of some illusion are complete, whichever it is. */
export const Dot_theKunUI_illusUI_compose_draw = rule((kunId: number, _skinId: number) => {
  // Fetched once when the rule is built and then shared by its tests.
  const aux2BaseCfg = Aux2Mgr.ins().getCfg(AuxType_the_kun_skin);
  return {
    events: [DotEvent_BagItemChange, DotEvent_KunInfo],
    // The skin plays no part, so the rules of one kun's skins agree. The kun matters only through
    // isActive: an inactive kun stays dark even with enough chips in the bag.
    test: () => mgr().isActive(kunId) && aux2BaseCfg.getAllComposeCnfIds().some((id) => canCompose(AuxType_the_kun_skin, id)),
  };
});
/** An empty site, and a fire for it. */
export const Dot_theKunUI_strangeFireUI_dress_draw = rule((kunId: number, site: number) => ({
  events: [DotEvent_BagItemChange, DotEvent_StrangeFire],
  // Filters bag events by item id, both ends of the range included: 8700 and 8729 pass, 8699 and
  // 8730 are refused. DotEvent_StrangeFire passes whatever its arguments are. A fire item with an
  // id outside the range would not wake this rule through the bag.
  refuse: (event, itemId) => event === DotEvent_BagItemChange && (itemId < FIRE_ITEMS.fragItemIdMin || itemId > FIRE_ITEMS.fragItemIdMax),
  test: () =>
    !StrangeFireMgr.ins().getSlotSiteInfoByKunIdAndSite(kunId, site) &&
    StrangeFireCfg.ins()
      .getItemListBySlot(site)
      .some((itemId) => held(itemId) > 0),
}));
export const Dot_theKunUI_strangeFireUI_slotUp_draw = rule((kunId: number, site: number) => ({
  events: [DotEvent_StrangeFire],
  items: [lines.siteItemId()],
  // Here the site is the id within the line of one kun.
  test: () => canRaise(lines.fireSites(kunId), site),
}));
/**
 * Takes a fire id instead of a kun, so its rows are built from getFireIds() and stand apart from
 * those per kun.
 */
export const Dot_theKunUI_strangeFireUI_synthetic_draw = rule((fireId: number) => ({
  events: [DotEvent_BagItemChange, DotEvent_StrangeFireUnion],
  test: () => lines.canMakeSome(fireId),
}));

/**
 * Gives one row per kun. The parameter hides the imported rule() and holds the name of an exported
 * rule as a string, so renaming an export means changing the string too. The kun serves twice, in
 * the badge number and as the rule's argument.
 */
const kunDots = (rule: string, kind: number): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((kun) => dot(rule, DotUtil.genHuaKunDotType(kun, kind), kun));
/**
 * With 2 kuns this gives 4 × 2 rows for puzzle, level, ability and pill, 2 for the illusions and 1
 * for the strange fires, 11 in total. Being a function, it reads the ids when called.
 */
export const reg_shenqiUI_subKun = (): DotRow[] => [
  ...kunDots('Dot_theKunUI_puzzleUI_draw', Kind.Dot_KunPuzzle),
  ...kunDots('Dot_theKunUI_lvUpUI_draw', Kind.Dot_KunLevel),
  ...kunDots('Dot_theKunUI_abilityUI_draw', Kind.Dot_KunAbility),
  ...kunDots('Dot_theKunUI_pillItem_draw', Kind.Dot_KunPill),
  ...TheKunCfg.ins()
    .getKunIds()
    .map((kun) => comp(DotUtil.genHuaKunDotType(kun, Kind.Dot_KunIllusions), 'reg_subTheKunUI_illusBtn', kun)),
  gated(Func_StrangeFire, Badge.TheKunStrangeFire, 'reg_subTheKunUI_strangeFireBtn'), // its button comes with the function
];
/** All skins of a kun share the badge for composing. */
export function reg_subTheKunUI_illusBtn(kun: number): DotRow[] {
  // A kun with 3 skins gets 9 rows: 3 for activating, 3 for levelling and 3 for composing. The
  // composing rows leave the skin out of the number and pass it on only as an argument.
  const skins = TheKunCfg.ins().getSkinIds(kun);
  return [
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_active_draw', DotUtil.genHuaKunDotType(kun, Kind.Dot_IllusionActive, skin), kun, skin)),
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_lvUp_draw', DotUtil.genHuaKunDotType(kun, Kind.Dot_IllusionLevel, skin), kun, skin)),
    ...skins.map((skin) => comp(DotUtil.genHuaKunDotType(kun, Kind.Dot_KunCompose), 'reg_subTheKunUI_composeBtn', kun, skin)),
  ];
}
/**
 * Here the skin is part of the number, so each skin has its own badge beneath the shared one.
 */
export const reg_subTheKunUI_composeBtn = (kun: number, skin: number): DotRow[] => [
  dot('Dot_theKunUI_illusUI_compose_draw', DotUtil.genHuaKunDotType(kun, Kind.Dot_IllusionCompose, skin), kun, skin),
];
/** Three fires a kun, under one badge for wearing and one for raising. */
export const reg_subTheKunUI_strangeFireBtn = (): DotRow[] => [
  ...TheKunCfg.ins()
    .getKunIds()
    .flatMap((kun) =>
      [1, 2, 3].flatMap((slot) => [
        dot('Dot_theKunUI_strangeFireUI_dress_draw', DotUtil.genHuaKunDotType(kun, Kind.Dot_FireWear), kun, slot),
        dot('Dot_theKunUI_strangeFireUI_slotUp_draw', DotUtil.genHuaKunDotType(kun, Kind.Dot_FireSite), kun, slot),
      ]),
    ),
  comp(Badge.StrangeFireSynthetic, 'reg_subTheKunUI_dot_subTheKunUI_strangeFireUI_SyntheticBtn'),
];
/** One for each kind of fire. */
export const reg_subTheKunUI_dot_subTheKunUI_strangeFireUI_SyntheticBtn = (): DotRow[] =>
  StrangeFireCfg.ins()
    .getFireIds()
    .map((fireId) => dot('Dot_theKunUI_strangeFireUI_synthetic_draw', DotUtil.genHuaKunDotType(fireId, Kind.Dot_FireMake), fireId));
