/*
 * Describes avatars and their magic weapons as growth lines, whose level, top and price are read
 * afresh from the manager and config on each call. Shared helpers decide from these whether
 * something can be raised or paid for.
 */
import { type BreakLine, canRaise, isCovered, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { FlyMgr } from '../fly/FlyMgr';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';

const cfg = (): FlyHuashenCfg => FlyHuashenCfg.ins();
const mgr = (): FlyHuashenMgr => FlyHuashenMgr.ins();

/** The levels of the avatars: upgrades fill one, then it is broken through. */
export const huashenLine: BreakLine = {
  lv: (id) => mgr().getHuashenLv(id),
  top: (id) => cfg().getUpgradeMaxLv(id),
  // Full means exactly the experience that the current level asks for.
  full: (id) => mgr().getHuashenExp(id) === cfg().getUpgradeExp(id, mgr().getHuashenLv(id)),
  price: (id) => [[cfg().getUpgradeItemId(), cfg().getUpgradeItemCost(id, mgr().getHuashenLv(id))]],
  breakPrice: (id) => [[cfg().getBreakItemId(), cfg().getBreakItemCost(id, mgr().getHuashenLv(id))]],
};

/**
 * The avatar is fixed here, so the line's ids are those of its weapons. Stars play the part of
 * levels.
 */
export const faqiLineOf = (huashenId: number): Line => ({
  lv: (faqiId) => mgr().getFaqiLv(huashenId, faqiId),
  top: (faqiId) => cfg().getUpstarMaxLv(faqiId),
  price: (faqiId) => [cfg().getUpstarItemCost(faqiId, mgr().getFaqiLv(huashenId, faqiId))],
});
export const isFaqiOpen = (huashenId: number, faqiId: number): boolean => mgr().getHuashenLv(huashenId) >= cfg().getFaqiActiveLv(faqiId);
export const canRaiseFaqi = (huashenId: number, faqiId: number): boolean => isFaqiOpen(huashenId, faqiId) && canRaise(faqiLineOf(huashenId), faqiId);

/** The player has ascended far enough to activate the avatar. */
export const canReachHuashen = (id: number): boolean => FlyMgr.ins().getLv() >= cfg().getHuashenFlyLv(id);
/**
 * An avatar already activated is ruled out first. After that one item is enough, however many are
 * held.
 */
export const canActivateHuashen = (id: number): boolean =>
  !mgr().isHuashenFutiActive(id) && canReachHuashen(id) && BagMgr.ins().getItemCountByItemId(cfg().getHuashenActiveItemId(id)) > 0;

export const canComposeHuashen = (itemId: number): boolean => isCovered([[cfg().getComposeChipId(itemId), cfg().getComposeChipNum(itemId)]]);
