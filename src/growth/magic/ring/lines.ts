/*
 * Decides what can be done with a ring: activate, raise, light or feed it. Two lines describe
 * level and light-up to the shared growth code, and the predicates join them with the ring's state
 * and the bag. Results are worked out anew at each call, so they follow the managers without any
 * reset.
 */
import { canRaise, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import type { BagItem } from '../../../common/item/records';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { LIGHT_NUM } from './values';

const cfg = (): MagicCfg => MagicCfg.ins();
const mgr = (): MagicMgr => MagicMgr.ins();

/** The level of a ring. */
export const ringLine: Line = {
  lv: (ringType) => mgr().getMagicRingLv(ringType),
  top: () => cfg().getMagicRingMaxLv(),
  price: (ringType) => [[cfg().getMagicRingUpItemId(), cfg().getMagicRingItemCost(mgr().getMagicRingLv(ringType))]],
};
/** All lights of the level are lit: the next step is the break. */
export const isBreakDue = (ringType: number): boolean => mgr().getMagicRingLightUpExp(ringType) >= LIGHT_NUM;
/** The light-up level, light by light and then through the break. */
export const lightLine: Line = {
  lv: (ringType) => mgr().getMagicRingLightUpLv(ringType),
  top: () => cfg().getMagicRingLightUpMaxLv(),
  price: (ringType) => {
    const lv = mgr().getMagicRingLightUpLv(ringType);
    // Lights and break take different items, but both prices come from the row of the present
    // light-up level.
    return isBreakDue(ringType)
      ? [[cfg().getMagicRingLightBreakItemId(), cfg().getMagicRingLightBreakCost(lv)]]
      : [[cfg().getMagicRingLightUpItemId(), cfg().getMagicRingLightUpCost(lv)]];
  },
};

/**
 * One unit of any listed item is enough.
 */
export const canActivate = (ringType: number): boolean =>
  !mgr().isMagicRingActive(ringType) &&
  cfg()
    .getMagicRingActItemIds(ringType)
    .some((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0);
/**
 * The line knows level and price but not activation, so that is asked first.
 */
export const canUpgrade = (ringType: number): boolean => mgr().isMagicRingActive(ringType) && canRaise(ringLine, ringType);
export const canLight = (ringType: number): boolean => mgr().isMagicRingActive(ringType) && canRaise(lightLine, ringType);

/** The food for a ring that the bag holds. */
export const foodsOf = (ringType: number): BagItem[] =>
  BagMgr.ins()
    .getMagicItemList(ringType)
    .filter(({ itemId }) => cfg().getMagicRingProvideExp(itemId) > 0);
/**
 * Quality decides, not leftover food: a ring at the highest quality takes no more, whatever the
 * bag holds.
 */
export const isFullyFed = (ringType: number): boolean => mgr().getMagicRingQuality(ringType) >= cfg().getMagicRingMaxQuality();
export const canFeed = (ringType: number): boolean => mgr().isMagicRingActive(ringType) && !isFullyFed(ringType) && foodsOf(ringType).length > 0;
