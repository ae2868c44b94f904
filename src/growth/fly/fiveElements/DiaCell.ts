import type { MCAdv } from '../../../engine/mc/MCAdv';
import { addMcToGrp } from '../../../common/uiEffect';
import { type BitmapLabel, Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { EightDiasCfg } from './EightDiasCfg';
import { EightDiasMgr } from './EightDiasMgr';
import { Dia_Ready } from './steps';
import { WxlbUtil } from './WxlbUtil';

const GLOW = 'UI_110';
const WATER = 'UI_111';

/** One of the eight diagrams: a vessel that fills with its exp. */
export class DiaCell extends Component {
  declare bgGrp: Group;
  /** Cuts off what rises above its edge. */
  declare waterGrp: Group;
  declare arrowImg: Image;
  declare selImg: Image;
  declare nameLabel: Label;
  declare lvLabel: BitmapLabel;
  private glow!: MCAdv;
  private water!: MCAdv;

  initMc(): void {
    this.glow = addMcToGrp(this.bgGrp, GLOW);
    this.water = addMcToGrp(this.waterGrp, WATER);
    this.waterGrp.clip = { x: 0, y: 0, width: this.waterGrp.width, height: this.waterGrp.height };
  }
  show(diaId: number, sel: boolean): void {
    const mgr = EightDiasMgr.ins();
    const fraction = filled(diaId);
    this.nameLabel.text = EightDiasCfg.ins().getDiaName(diaId);
    this.lvLabel.text = WxlbUtil.lvNumToBitString(mgr.getDiaLv(diaId));
    this.selImg.visible = sel;
    this.arrowImg.visible = mgr.checkDiaUpgrade(diaId) === Dia_Ready;
    this.glow.visible = this.water.visible = fraction > 0;
    this.setPosXY(100 * fraction);
  }
  /** The surface of the water is the middle of its clip. */
  private setPosXY(percent: number): void {
    this.water.y = this.waterGrp.height * (1 - percent / 100);
  }
}

/** From 0 to 1. A diagram that waits for the break has filled its level. */
export function filled(diaId: number): number {
  const mgr = EightDiasMgr.ins();
  const lv = mgr.getDiaLv(diaId);
  const exp = mgr.getDiaExp(diaId);
  if (lv > mgr.getDiaBreakLv() && exp === 0) return 1;
  const need = EightDiasCfg.ins().getDiaExp(lv);
  return need ? Math.min(exp / need, 1) : 0;
}
