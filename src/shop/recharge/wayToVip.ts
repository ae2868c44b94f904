import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { Func_Recharge } from '../../ids/functions';
import type { SceneNode } from '../../platform/SceneNode';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeMgr } from './RechargeMgr';
import { RechargeVipCfg } from './RechargeVipCfg';

interface WayParts {
  vipLabel: Label;
  vipBar: ProgressBar;
  /** How far it is to the next VIP level. */
  nextGrp: SceneNode;
  nextTipLabel: Label;
  nextVipLabel?: Label;
  nextVipImg?: SceneNode;
}
const FULL = 100;

export const canRecharge = (): boolean => FuncMgr.ins().isFuncOpen(Func_Recharge);

/** The role's VIP level, and how much it has to recharge for the next one. */
export function showWayToVip(parts: WayParts): void {
  const vip = RoleMgr.ins().getVip();
  const total = RechargeMgr.ins().getAccumRechargeRmb();
  const next = vip + 1;
  const isTop = vip >= RechargeVipCfg.ins().getMaxVip();
  const need = isTop ? FULL : RechargeVipCfg.ins().getRmb(next);
  parts.vipLabel.text = String(vip);
  parts.vipBar.maximum = need;
  parts.vipBar.value = isTop ? FULL : total;
  show(!isTop, parts.vipBar.labelDisplay, parts.nextVipLabel, parts.nextVipImg);
  show(!isTop && canRecharge(), parts.nextGrp);
  if (parts.nextVipLabel) parts.nextVipLabel.text = String(next);
  parts.nextTipLabel.htmlText = SN.GS('recharge_vip_next')
    .replace('RMB', String(Math.max(need - total, 0)))
    .replace('LV', String(next));
}
