import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_xiantong } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import type { Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { Aux2Mgr } from '../aux2/Aux2Mgr';

/** What all xiantong of the player give together, by where it comes from. */
export class XiantongTotalAttrUI extends PanelUILayer<{ auxType: number; typeId: number }> {
  readonly pskinName = 'xiantongTotalAttrUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare fcComp: FcCell;
  /** Life, attack and defence: of their levels, of their stars, and of the pills. */
  declare attrLabel1: Label;
  declare attrLabel2: Label;
  declare attrLabel3: Label;
  declare attrLabel4: Label;
  declare attrLabel5: Label;
  declare attrLabel6: Label;
  declare attrLabel7: Label;
  declare attrLabel8: Label;
  declare attrLabel9: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_xiantong);
    const values = [
      mgr.getTotalUpHp(),
      mgr.getTotalUpAtk(),
      mgr.getTotalUpDef(),
      mgr.getTotalUpStarHp(),
      mgr.getTotalUpStarAtk(),
      mgr.getTotalUpStarDef(),
      mgr.getPillTotalHp(),
      mgr.getPillTotalAtk(),
      mgr.getPillTotalDef(),
    ];
    this.numbered(this.attrLabel1).forEach((label, i) => (label.text = `+${values[i]}`));
    UIUtil.setFcComp(
      this.fcComp,
      mgr.getInstIds().reduce((sum, typeId) => sum + mgr.getXiantongFc(typeId), 0),
    );
  }
}
