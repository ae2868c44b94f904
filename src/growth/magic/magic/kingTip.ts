/*
 * Builds the data for the tip about the king of the kages. It reads the king's level and the
 * summed kage levels from the manager, describes the present and the next level in the same form,
 * and lets toMasterTip turn that into the shared tip before adding two fields of its own.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import type { MasterTip } from '../../../role/equip/EquipMasterTipUI';
import { toMasterTip } from '../../../role/equip/masterTips';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { MagicPowerCfg } from './MagicPowerCfg';
import type { MagicPowerMgr } from './MagicPowerMgr';

interface KingTip extends MasterTip {
  effectStr: string;
  isActive: boolean;
}

/** What the king of the kages gives now and on its next level. */
export function kingTip(mgr: MagicPowerMgr): KingTip {
  const cfg = MagicPowerCfg.ins();
  const lv = mgr.getKingLv();
  const total = mgr.getKageTotLv();
  const isMaxLv = lv >= cfg.getKingMaxLv();
  // Called only for levels that exist: level 0 has no present entry and the top has no next one.
  const level = (of: number): Parameters<typeof toMasterTip>[0]['cur'] => ({
    desc: StrUtil.ins().getParamStr('magic_power_kage_4_lv', cfg.getKingNeedTotLv(of)),
    attrs: mgr.getKingAttrList(of),
    fc: calculateFcByAttrList(mgr.getKingAttrKvs(of)),
  });
  // Progress counts kage levels, not king levels: a sum of 12 with 20 needed next reads 12/20. At
  // the top no next need exists, so the sum stands against itself, as in 32/32.
  const tip = toMasterTip({
    title: '345molingzhizhut',
    icon: IntfcProxy.getRESHash().getResPath('resource/image/mogong/345molingzhizhu_icon.png'),
    lvStr: `${lv}${SN.GS('jie')}`,
    progress: [total, isMaxLv ? total : cfg.getKingNeedTotLv(lv + 1)],
    cur: lv > 0 ? level(lv) : undefined,
    next: isMaxLv ? undefined : level(lv + 1),
  });
  return { ...tip, effectStr: SN.GS('magic_power_king_tip2'), isActive: lv > 0 };
}
