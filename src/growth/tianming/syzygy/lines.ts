/*
 * Describes how the amulet and the fabao of a beast are raised, and answers for badges and panels
 * what can be done now. The two lines give level, top and price by beast id, and the shared rules
 * in `Line` work on them. Prices are read at the present level, so they change as soon as the
 * manager's level does.
 */
import { type BreakLine, canRaise, canStep, isCovered, type Line } from '../../../common/growth/Line';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

const cfg = (): SyzygyCfg => SyzygyCfg.ins();
const mgr = (): SyzygyMgr => SyzygyMgr.ins();

/** By beast, as all that follows. */
export const hufuLine: Line = {
  lv: (id) => mgr().getHufuLvById(id),
  top: (id) => cfg().getHufuMaxLvById(id),
  price: (id) => [[cfg().getHufuUpgradeItemId(), cfg().getHufuUpgradeCostNumByLv(mgr().getHufuLvById(id))]],
};
export const fabaoLine: BreakLine = {
  lv: (id) => mgr().getFabaoLvById(id),
  top: (id) => cfg().getFabaoMaxLvById(id),
  // A level without a row needs 0 experience and so counts as full.
  full: (id) => mgr().getFabaoExpById(id) >= cfg().getFabaoLvUpNeedExpById(id, mgr().getFabaoLvById(id)),
  price: (id) => [[cfg().getFabaoUpgradeItemId(), cfg().getFabaoLvUpCostNumById(id, mgr().getFabaoLvById(id))]],
  breakPrice: (id) => [[cfg().getFabaoTupoItemId(), cfg().getFabaoTupoCostNumById(id, mgr().getFabaoLvById(id))]],
};

export const canActivate = (id: number): boolean => !mgr().isBeastActiveById(id) && isCovered([cfg().getBeastActiveCostById(id)]);
/** The site is empty, and somebody could take it. */
export const canFill = (id: number, site: number): boolean =>
  !mgr().getZhuzhanInfoBySite(id, site) && mgr().getIdsByGameObjectType(cfg().getBeastZhuzhanObjectById(id)[site - 1] ?? 0, site, id).length > 0;
/**
 * The index counts from 0 and sites from 1, so the first entry is asked about as site 1, and
 * `canFill` takes the 1 off again.
 */
export const canFillAny = (id: number): boolean =>
  mgr().isBeastActiveById(id) &&
  cfg()
    .getBeastZhuzhanObjectById(id)
    .some((_type, i) => canFill(id, i + 1));
export const canActivateSkin = (id: number, skinId: number): boolean =>
  mgr().isBeastActiveById(id) && !mgr().isSkinActiveBySkinId(skinId) && isCovered([cfg().getSkinActiveCostBySkinId(skinId)]);
/**
 * An inactive beast is turned down before the price is looked at.
 */
export const canRaiseHufu = (id: number): boolean => mgr().isBeastActiveById(id) && canRaise(hufuLine, id);
export const canStepFabao = (id: number): boolean => mgr().isBeastActiveById(id) && canStep(fabaoLine, id);
