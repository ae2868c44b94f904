import { isCovered, type Line, type Price } from '../../../common/growth/Line';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireMgr } from './StrangeFireMgr';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';

const cfg = (): TheKunCfg => TheKunCfg.ins();
const mgr = (): TheKunMgr => TheKunMgr.ins();
/** Three fires of a kind make one of the next level. */
export const FIRES_FOR_ONE = 3;

/** The lines ask for an active kun, or an active illusion. */
export const kunLevels: Line = {
  lv: (kunId) => mgr().getKunLvById(kunId),
  top: (kunId) => (mgr().isActive(kunId) ? cfg().getMaxUpLv(kunId) : 0),
  price: (kunId) => [[cfg().getKunLvUpgradeItemId(), cfg().getCosumeItemNum(kunId, mgr().getKunLvById(kunId))]],
};
export const kunAbility: Line = {
  lv: (kunId) => mgr().getAbilityLv(kunId),
  top: (kunId) => (mgr().isActive(kunId) ? cfg().getAbilityMaxUpLv(kunId) : 0),
  price: (kunId) => [[cfg().getKunAbilityUpgradeItemId(), cfg().getAbilityConsume(kunId, mgr().getAbilityLv(kunId))]],
};
export const kunSkins = (kunId: number): Line => ({
  lv: (skinId) => mgr().getSkinLv(kunId, skinId),
  top: (skinId) => (mgr().isActive(kunId) && mgr().isSkinActive(kunId, skinId) ? cfg().getKunSkinUpgradeMaxLv(skinId) : 0),
  price: (skinId) => [cfg().getKunSkinUpgradeCost(skinId, mgr().getSkinLv(kunId, skinId))],
});
/** The levels of a kun's sites for fires. */
export const fireSites = (kunId: number): Line => ({
  lv: (site) => StrangeFireMgr.ins().getUpgradeLv(kunId, site),
  top: () => StrangeFireCfg.ins().getSlotMaxLv(),
  price: (site) => [[siteItemId(), StrangeFireCfg.ins().getUpgradeCostNum(StrangeFireMgr.ins().getUpgradeLv(kunId, site))]],
});
export const siteItemId = (): number => GlobalUtil.ins().getValue('the_kun_fire_upgrade_item_id');

/** What one press on the piece takes that is being filled. */
export const piecePrice = (kunId: number): Price => [
  [cfg().getKunPuzzleUpgradeItemId(), cfg().getActivePuzzleCosume(kunId, mgr().getPuzzleIndex(kunId))],
];
/** The kun that must be active before this one; 0 for the first. */
export const kunBefore = (kunId: number): number => cfg().getKunIds()[cfg().getKunIds().indexOf(kunId) - 1] ?? 0;
export const mayActivate = (kunId: number): boolean => !kunBefore(kunId) || mgr().isActive(kunBefore(kunId));

/** The items for a fire that is to be made, without the coin. */
export const fireMaterial = (syntheticId: number): Price => [[StrangeFireCfg.ins().getMaterialIdBySyntheticId(syntheticId), FIRES_FOR_ONE]];
export const canMakeSome = (fireId: number): boolean =>
  StrangeFireCfg.ins()
    .getSyntheticIdsByFireId(fireId)
    .some((syntheticId) => isCovered(fireMaterial(syntheticId)));
