/*
 * Turns an artifact's id into the look of its icon, with fixed data from the tables and the stage
 * from the manager.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { type IconLook, IconItem_IR } from '../../../common/growth/IconItem_IR';
import * as UIUtil from '../../../common/UIUtil';
import { Dot_Shenqi } from './dotKinds';
import { ShenqiCfg } from './ShenqiCfg';
import { ShenqiMgr } from './ShenqiMgr';

/** An artifact to choose. */
export class ShenqiItem_IR extends IconItem_IR<{ id: number; sel: boolean }> {
  protected look({ id, sel }: { id: number; sel: boolean }): IconLook {
    const cfg = ShenqiCfg.ins();
    // A stage below 0 means not active, which greys the icon and leaves the level empty. Stage 0
    // is already active, so it is drawn in colour with a 0 before the unit.
    const stage = ShenqiMgr.ins().getShenqiStage(id);
    const quality = cfg.getShenqiQuality(id);
    return {
      icon: cfg.getShenqiIconUrl(id),
      grey: stage < 0,
      base: UIUtil.getQualityBaseImg(quality),
      frame: UIUtil.getQualityImg(quality),
      name: cfg.getShenqiName(id),
      nameColor: UIUtil.getQualityColorLCBG(quality),
      level: stage < 0 ? '' : stage + SN.GS('jie'),
      sel,
      lit: DotUtil.isShenqiDotActive(id, Dot_Shenqi),
    };
  }
}
