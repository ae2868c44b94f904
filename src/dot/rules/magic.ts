/*
 * Defines the badge rules for magic, its skins, its zhenfa and its power points, and for the
 * unlocking of magic for a limited time. The reg_ functions build rows from configured ids and
 * name their rules by string. For power, the rows nest: a badge per kage stands over the points of
 * that kage. Costs that change with progress are read through functions.
 */
import { MagicLimitTimeUnlockCfg } from '../../activity/kaifu/single/MagicLimitTimeUnlockCfg';
import { MagicLimitTimeUnlockMgr } from '../../activity/kaifu/single/MagicLimitTimeUnlockMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Dot_Zhenfa } from '../../growth/magic/magic/dotKinds';
import { canRaisePoint, canRaisePower, magicLine, zhenfaLine } from '../../growth/magic/magic/lines';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';
import { MagicPowerCfg } from '../../growth/magic/magic/MagicPowerCfg';
import { MagicPowerMgr } from '../../growth/magic/magic/MagicPowerMgr';
import { MagicUtil } from '../../growth/magic/magic/MagicUtil';
import { AuxType_magic } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_Devilring, Func_MagicPower } from '../../ids/functions';
import { skinLine } from '../../role/skin/SkinLine';

/**
 * The id serves twice: it makes the badge number and is passed to the rule as its argument.
 */
export const reg_magicUI_subZhenfaUI = (): DotRow[] =>
  MagicCfg.ins()
    .getMagicZhenfaIds()
    .map((id) => dot('Dot_magicUI_subZhenfaUI_upgrade', DotUtil.genMagicDotType(id, Dot_Zhenfa), id));
/** A badge for each kage over those of its points, whose rule knows its own number. */
export const reg_magicUI_subPowerUI = (): DotRow[] => [
  dot('Dot_Magic_subPower_canUpgrade'),
  comp(
    Badge.MagicPowerKage,
    MagicPowerCfg.ins()
      .getKageIds()
      .map((kage) => comp(MagicPowerMgr.ins().getKageDotType(kage), pointDots(kage))),
  ),
];
/**
 * Used by the function above its declaration. That works because the name is read only when that
 * function is called, which must not happen before this module has loaded.
 */
const pointDots = (kage: number): DotRow[] =>
  MagicPowerCfg.ins()
    .getPointIds()
    .map((point) => dot('Dot_Magic_subPower_kagePointCanUpgrade', kage, point));

/**
 * Tested after its own page event or a change of the upgrade item, and not on the player's level.
 */
export const Dot_magicUI_subMagicUI_upgrade = rule(
  () => ({
    func: Func_Devilring,
    events: [Event.DotEvent_magicUI_subMagicUI_upgrade],
    items: [MagicCfg.ins().getMagicUpItemId()],
    test: () => canRaise(magicLine, 0),
  }),
  Badge.MagicUpgrade,
);
/** A skin that is active waits to be worn for the first time. */
export const Dot_magicUI_subMagicUI_skinBtn = rule(() => {
  // Fetched once per rule; the test reads the current state of the skins through it.
  const line = skinLine(AuxType_magic);
  return {
    func: Func_Devilring,
    events: [Event.DotEvent_AuxActiveSkin, Event.DotEvent_MagicSkinZhenfa],
    // One skin must meet both conditions. A ready skin that does not call to be worn and another
    // that calls but is not ready leave the badge dark.
    test: () => line.cfg.getAllSkinCnfIds().some((skinId) => line.isReady(skinId) && line.callsToWear(skinId)),
  };
}, Badge.MagicSkin);
export const Dot_magicUI_subZhenfaUI_upgrade = rule((id: number) => ({
  func: Func_Devilring,
  events: [Event.DotEvent_MagicSkinZhenfa],
  items: [MagicCfg.ins().getMagicZhenfaUpItemId()],
  // The zhenfa's own condition is checked before the price, so owning enough items does not light
  // it alone.
  test: () => MagicUtil.checkZhenfaCanUpgrade(id) && canRaise(zhenfaLine, id),
}));

/**
 * The cost is passed as a function, because it can change once a ball or a point has been raised.
 */
const ofPower = (cost: () => readonly [itemId: number, count: number] | undefined, test: () => boolean): Rule => ({
  func: Func_MagicPower,
  events: [Event.DotEvent_MagicPower],
  // Only the item id is needed: a cost of [301, 4] gives [301]. Without a cost the optional access
  // gives [undefined] instead of throwing.
  items: () => [cost()?.[0]],
  test,
});
export const Dot_Magic_subPower_canUpgrade = rule(() => ofPower(() => MagicPowerMgr.ins().getBallCost(), canRaisePower), Badge.MagicPowerUp);
/**
 * Both the badge number and the test come from kage and point, so the rows above pass these two
 * and no number.
 */
export const Dot_Magic_subPower_kagePointCanUpgrade = rule(
  (kage: number, point: number) =>
    ofPower(
      () => MagicPowerMgr.ins().getPointCost(kage, point),
      () => canRaisePoint(kage, point),
    ),
  (kage, point) => MagicPowerMgr.ins().getKagePointDotType(kage, point),
);

/**
 * True between payment and reward: an id that is paid counts until isInRewards reports it, and an
 * unpaid one does not count.
 */
const isUnlocked = (id: number): boolean => MagicLimitTimeUnlockMgr.ins().isPaid(id) && !MagicLimitTimeUnlockMgr.ins().isInRewards(id);
export const Dot_mainTownUI_MagicLimitTimeUnlock_draw = rule(
  () => ({
    events: [Event.DotEvent_ActivityStateChange, Event.DotEvent_GenerateTotalRecharge],
    // One such id is enough, and with no ids in the plan the answer is false.
    test: () => MagicLimitTimeUnlockCfg.ins().getAllIdsByPlan().some(isUnlocked),
  }),
  Badge.MagicLimitTimeUnlockDraw,
);
