import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import { fillAttrs } from '../../../common/growth/attrLines';
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ArmourMgr } from '../../aux1/armour/ArmourMgr';
import { Aux2DetailUI } from '../Aux2DetailUI';
import { Aux2Mgr } from '../Aux2Mgr';
import { toAttrPairs } from '../attrVals';

/** One tianxian: what its soul and its armour give. */
export class TianxianDetailUI extends Aux2DetailUI {
  readonly pskinName = 'tianxianDetailUISkin';
  declare fcComp: FcCell;
  declare huahunAttrLabel1: Label;
  declare huahunAttrLabel2: Label;
  declare huahunAttrLabel3: Label;
  declare huahunAttrLabel4: Label;
  declare huahunAttrLabel5: Label;
  declare huahunAttrLabel6: Label;
  declare huahunAttrLabel7: Label;
  declare huahunAttrLabel8: Label;
  declare huahunAttrLabel9: Label;
  declare huahunAttrLabel10: Label;
  declare huahunAttrLabel11: Label;
  declare huahunAttrLabel12: Label;
  declare huahunAttrLabel13: Label;
  declare huahunAttrLabel14: Label;
  declare huahunAttrLabel15: Label;
  declare armourAttrLabel1: Label;
  declare armourAttrLabel2: Label;
  declare armourAttrLabel3: Label;
  declare armourAttrLabel4: Label;
  declare armourAttrLabel5: Label;
  declare armourAttrLabel6: Label;
  declare armourAttrLabel7: Label;
  declare armourAttrLabel8: Label;
  declare armourAttrLabel9: Label;
  declare armourAttrLabel10: Label;
  declare armourAttrLabel11: Label;
  declare armourAttrLabel12: Label;
  protected readonly auxType = AuxType_tianxian;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const form = { sep: '+', none: SN.GS('wu') };
    fillAttrs(this.numbered(this.huahunAttrLabel1), this.soulAttrs(), form);
    fillAttrs(this.numbered(this.armourAttrLabel1), ArmourMgr.ins().getMgr(AuxType_tianxian).getArmourAttrs(typeId), form);
    UIUtil.setFcComp(this.fcComp, Aux2Mgr.ins().getMgr(AuxType_tianxian).getTianxianFc(typeId));
  }
  /** Of the slots and of the stage together. */
  private soulAttrs(): AttrPair[] {
    const { typeId } = this.data;
    const mgr = Aux2Mgr.ins().getMgr(AuxType_tianxian);
    const ofStage = Aux2Mgr.ins().getCfg(AuxType_tianxian).getHuahunUpstageAttrs(typeId, mgr.getHuahunStage(typeId));
    return sumAttrs([...toAttrPairs(mgr.getHuahunUpgradeAttrs(typeId)), ...ofStage]).filter(([, value]) => value > 0);
  }
}
