import { BagMgr } from '../../../common/item/BagMgr';
import { RoleMgr } from '../../../role/RoleMgr';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';

/** What the next level of a worn soul jade takes; nothing at the top. */
export function yuhunPrice(uid: number): readonly [fragments: number, coin: number] | undefined {
  const mgr = XiantongYuhunMgr.ins();
  const cfg = XiantongYuhunCfg.ins();
  const lv = mgr.getYuhunLv(uid);
  return lv < cfg.getYuhunMaxLv() ? cfg.getYuhunUpCost(lv, cfg.getYuhunQuality(mgr.getItemId(uid))) : undefined;
}
export function canRaiseYuhun(uid: number): boolean {
  const [fragments, coin] = yuhunPrice(uid) ?? [Infinity, Infinity];
  return BagMgr.ins().getItemCountByItemId(XiantongYuhunMgr.ins().getYuhunFragItemId()) >= fragments && RoleMgr.ins().getCoin() >= coin;
}
/** A worn soul jade can be raised, or an empty slot filled. */
export function isYuhunSlotReady(xiantongId: number, type: number): boolean {
  const worn = XiantongYuhunMgr.ins().getYuhunWearingId(xiantongId, type);
  return worn ? canRaiseYuhun(worn) : XiantongYuhunMgr.ins().getYuhunsByType(type).length > 0;
}
