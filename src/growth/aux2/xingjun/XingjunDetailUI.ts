import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import type { Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ArmourMgr } from '../../aux1/armour/ArmourMgr';
import { Aux2DetailUI } from '../Aux2DetailUI';
import { Aux2Mgr } from '../Aux2Mgr';
import { XjSbFulingCfg } from '../fuling/XjSbFulingCfg';
import { XjSbFulingMgr } from '../fuling/XjSbFulingMgr';

/** One xingjun: what its shenbing and its armour give. */
export class XingjunDetailUI extends Aux2DetailUI {
  readonly pskinName = 'xingjunDetailUISkin';
  declare fcComp: FcCell;
  declare shenbingAttrLabel1: Label;
  declare shenbingAttrLabel2: Label;
  declare shenbingAttrLabel3: Label;
  declare shenbingAttrLabel4: Label;
  declare shenbingAttrLabel5: Label;
  declare shenbingAttrLabel6: Label;
  declare shenbingAttrLabel7: Label;
  declare shenbingAttrLabel8: Label;
  declare shenbingAttrLabel9: Label;
  declare shenbingAttrLabel10: Label;
  declare shenbingAttrLabel11: Label;
  declare shenbingAttrLabel12: Label;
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
  protected readonly auxType = AuxType_xingjun;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const form = { sep: '+', none: SN.GS('wu') };
    fillAttrs(this.numbered(this.shenbingAttrLabel1), this.shenbingAttrs(), form);
    fillAttrs(this.numbered(this.armourAttrLabel1), ArmourMgr.ins().getMgr(AuxType_xingjun).getArmourAttrs(typeId), form);
    UIUtil.setFcComp(this.fcComp, Aux2Mgr.ins().getMgr(AuxType_xingjun).getXingjunFc(typeId));
  }
  /** Of the shenbing and of its spirits together. */
  private shenbingAttrs(): AttrPair[] {
    const { typeId } = this.data;
    const sums = Aux2Mgr.ins().getMgr(AuxType_xingjun).getShenbingAttrs(typeId);
    for (const skillId of XjSbFulingCfg.ins().getSkillIds()) {
      const attrType = XjSbFulingCfg.ins().getSkillTypeById(skillId);
      sums.set(attrType, (sums.get(attrType) ?? 0) + XjSbFulingMgr.ins().getAttrValueSumByParams(typeId, attrType));
    }
    return [...sums].filter(([, value]) => value > 0);
  }
}
