import { isCovered, type Line } from '../../../common/growth/Line';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';
import type { Cost } from './MagicPowerCfg';
import { MagicPowerMgr } from './MagicPowerMgr';

const cfg = (): MagicCfg => MagicCfg.ins();
const mgr = (): MagicMgr => MagicMgr.ins();

/** The level of magic. There is only one, so the id does not matter. */
export const magicLine: Line = {
  lv: () => mgr().getMagicLv(),
  top: () => cfg().getMagicMaxLv(),
  price: () => [[cfg().getMagicUpItemId(), cfg().getMagicUpItemCost(mgr().getMagicLv())]],
};
export const zhenfaLine: Line = {
  lv: (id) => mgr().getMagicZhenfaLv(id),
  top: (id) => cfg().getMagicZhenfaMaxLv(id),
  price: (id) => [[cfg().getMagicZhenfaUpItemId(), cfg().getMagicZhenfaUpItemCost(id, mgr().getMagicZhenfaLv(id))]],
};

const covers = (cost: Cost | undefined): boolean => !!cost && isCovered([cost]);
/** The next ball can be filled a little, or the power can break through. */
export const canRaisePower = (): boolean => covers(MagicPowerMgr.ins().getBallCost());
export const canRaisePoint = (kageId: number, pointId: number): boolean => covers(MagicPowerMgr.ins().getPointCost(kageId, pointId));
