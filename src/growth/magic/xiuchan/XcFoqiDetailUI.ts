/*
 * Shows the player's figure together with the attributes of all foqi lines and their fighting
 * score. XiuchanMgr delivers the attributes already summed over the lines, and the same result
 * goes to the labels and to the score. All of it is drawn in initCommon, from the state at that
 * moment.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { standFigure } from '../../../common/model/standFigure';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import * as Aux from '../../../ids/auxTypes';
import type { Group, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { SkinMgr } from '../../../role/skin/SkinMgr';
import { AuxMgr } from '../../aux1/AuxMgr';
import { XiuchanMgr } from './XiuchanMgr';

/** What the five lines of foqi give together. */
export class XcFoqiDetailUI extends PanelUILayer {
  readonly pskinName = 'XcFoqiDetailUISkin';
  declare bgComp: BgComp;
  declare mcGrp: Group;
  declare attrLabelList: Parts<Label, 1, 0>;
  declare fcComp: FcCell;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.showFigure();
    const attrs = XiuchanMgr.ins().getXianqiFiveLineAttrs();
    fillAttrs(this.attrLabelList, attrs, { sep: '+', colour: GREEN_COLOR1_STR });
    setFcComp(this.fcComp, fcOfEach(attrs));
  }
  private showFigure(): void {
    // The keys are aux types, but the values differ in kind: the role entry takes the profession,
    // fashion and mount take the skin ids their own managers report.
    standFigure(this.mcGrp, {
      [Aux.AuxType_role]: RoleMgr.ins().getProfession(),
      [Aux.AuxType_fashion]: SkinMgr.ins().getMgr(Aux.AuxType_fashion).getSkinId(),
      [Aux.AuxType_mount]: AuxMgr.ins().getMgr(Aux.AuxType_mount).calcCompSkinId(),
    });
  }
}
