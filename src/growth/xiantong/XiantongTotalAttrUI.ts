/*
 * Fills a panel once, when it is set up, with sums over the player's xiantong. The figures come
 * from the manager at that moment and are not refreshed while the panel stays open.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_xiantong } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import type { Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { Aux2Mgr } from '../aux2/Aux2Mgr';

/** What all xiantong of the player give together, by where it comes from. */
export class XiantongTotalAttrUI extends PanelUILayer<{ auxType: number; typeId: number }> {
  readonly pskinName = 'xiantongTotalAttrUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare fcComp: FcCell;
  /** Life, attack and defence: of their levels, of their stars, and of the pills. */
  declare attrLabelList: Parts<Label, 9>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_xiantong);
    // The order must match attrLabelList, since values are assigned by position: values[4], the
    // attack from stars, goes to the fifth label.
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
    this.attrLabelList.forEach((label, i) => (label.text = `+${values[i]}`));
    UIUtil.setFcComp(
      this.fcComp,
      mgr.getInstIds().reduce((sum, typeId) => sum + mgr.getXiantongFc(typeId), 0),
    );
  }
}
