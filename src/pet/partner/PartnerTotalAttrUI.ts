/*
 * Shows sums taken from the partner manager, the fc computed from those sums, and two values that
 * depend on the present qiyuan level. The figure is placed once while the panel is set up; the
 * numbers are read anew on each refresh.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { fcOfTotals } from '../../common/growth/fcSums';
import { standFigure } from '../../common/model/standFigure';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import type { Group, Label } from '../../platform/ui/controls';
import { type Basics, fillBasics } from '../attrRows';

/** What all partners of the player give together, beside the figure of one of them. */
export class PartnerTotalAttrUI extends PanelUILayer<{ auxType: number; typeId: number }> {
  readonly pskinName = 'partnerTotalAttrUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare directAtkLabel: Label;
  declare directAtkDelLabel: Label;
  declare fcLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    // Only the figure depends on the typeId that was passed in; the numbers in refresh are the
    // same whichever partner was given.
    standFigure(this.mcGrp, { [AuxType_partner]: this.data.typeId });
  }
  protected override refresh(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_partner);
    // The order hp, atk, def must match the labels handed to fillBasics below, and the same tuple
    // is spread into fcOfTotals.
    const totals: Basics = [mgr.getTotalUpHp(), mgr.getTotalUpAtk(), mgr.getTotalUpDef()];
    const qiyuanLv = mgr.getQiyuanLv();
    fillBasics([this.hpLabel, this.atkLabel, this.defLabel], totals);
    this.fcLabel.text = UIUtil.getFcValueStr(fcOfTotals(...totals));
    this.directAtkLabel.text = String(cfg.getQiyuanDirectAtk(qiyuanLv));
    this.directAtkDelLabel.text = String(cfg.getQiyuanDirectAtkDel(qiyuanLv));
  }
}
