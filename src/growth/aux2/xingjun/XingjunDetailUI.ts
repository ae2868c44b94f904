/*
 * Shows what the shenbing and the armour of one xingjun give, and its whole fc. The xingjun is the
 * one whose `typeId` came with the panel's data. The fc comes ready from the manager and also
 * covers star and stage, so it is more than the two lists on show are worth.
 */
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import type { Label, Parts } from '../../../platform/ui/controls';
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
  declare shenbingAttrLabelList: Parts<Label, 12>;
  declare armourAttrLabelList: Parts<Label, 12>;
  protected readonly auxType = AuxType_xingjun;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const form = { sep: '+', none: SN.GS('wu') };
    fillAttrs(this.shenbingAttrLabelList, this.shenbingAttrs(), form);
    fillAttrs(this.armourAttrLabelList, ArmourMgr.ins().getMgr(AuxType_xingjun).getArmourAttrs(typeId), form);
    UIUtil.setFcComp(this.fcComp, Aux2Mgr.ins().getMgr(AuxType_xingjun).getXingjunFc(typeId));
  }
  /** What the shenbing and its spirits give together. */
  private shenbingAttrs(): AttrPair[] {
    const { typeId } = this.data;
    // The manager builds this Map anew on each call, so adding the spirits to it leaves the
    // manager's own results alone.
    const sums = Aux2Mgr.ins().getMgr(AuxType_xingjun).getShenbingAttrs(typeId);
    for (const skillId of XjSbFulingCfg.ins().getSkillIds()) {
      const attrType = XjSbFulingCfg.ins().getSkillTypeById(skillId);
      // A type that the shenbing lacks starts from 0; one with 200 there and 30 from the spirits
      // ends at 230.
      sums.set(attrType, (sums.get(attrType) ?? 0) + XjSbFulingMgr.ins().getAttrValueSumByParams(typeId, attrType));
    }
    // Spirits that give nothing yet have left entries of 0, which must not take up a label.
    return [...sums].filter(([, value]) => value > 0);
  }
}
