/*
 * Shows the sums over the player's pets as two sets of three numbers and one overall value, next
 * to a figure. The pet passed in decides only the figure, which is set up once. The numbers come
 * from the manager and are read again at each refresh.
 */
import { PanelUILayer } from '../app/PanelUILayer';
import type { BgComp } from '../boot/ui/BgComp';
import { standFigure } from '../common/model/standFigure';
import * as UIUtil from '../common/UIUtil';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import type { Group, Image, Label } from '../platform/ui/controls';
import { fillBasics } from './attrRows';

/** What all pets of the player give together, beside the figure of one of them. */
export class PetTotalAttrUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'petTotalAttrUISkin';
  declare bkImg: Image;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare zizhiHpLabel: Label;
  declare zizhiAtkLabel: Label;
  declare zizhiDefLabel: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    standFigure(this.mcGrp, { [AuxType_pet]: this.data.typeId });
  }
  protected override refresh(): void {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
    // Labels and values match by position, so both lists must keep the same order: hp, atk, def.
    fillBasics([this.hpLabel, this.atkLabel, this.defLabel], [mgr.getTotalUpHp(), mgr.getTotalUpAtk(), mgr.getTotalUpDef()]);
    fillBasics([this.zizhiHpLabel, this.zizhiAtkLabel, this.zizhiDefLabel], [mgr.getTotalZizhiHp(), mgr.getTotalZizhiAtk(), mgr.getTotalZizhiDef()]);
    this.fcLabel.text = UIUtil.getFcValueStr(mgr.getTotalFc());
  }
}
