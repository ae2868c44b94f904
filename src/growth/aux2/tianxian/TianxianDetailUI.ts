/*
 * Shows what the selected tianxian draws from its soul and its armour, in two separate lists, with
 * its power above them. The typeId in the panel's data is the key for every lookup here, and the
 * figures come from the managers each time refreshAttr runs, so nothing is cached in the panel.
 */
import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import { fillAttrs } from '../../../common/growth/attrLines';
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ArmourMgr } from '../../aux1/armour/ArmourMgr';
import { Aux2DetailUI } from '../Aux2DetailUI';
import { Aux2Mgr } from '../Aux2Mgr';
import { toAttrPairs } from '../attrVals';

/** One tianxian: what its soul and its armour give. */
export class TianxianDetailUI extends Aux2DetailUI {
  readonly pskinName = 'tianxianDetailUISkin';
  declare fcComp: FcCell;
  declare huahunAttrLabelList: Parts<Label, 15>;
  declare armourAttrLabelList: Parts<Label, 12>;
  protected readonly auxType = AuxType_tianxian;

  protected refreshAttr(): void {
    const { typeId } = this.data;
    const form = { sep: '+', none: SN.GS('wu') };
    fillAttrs(this.huahunAttrLabelList, this.soulAttrs(), form);
    fillAttrs(this.armourAttrLabelList, ArmourMgr.ins().getMgr(AuxType_tianxian).getArmourAttrs(typeId), form);
    UIUtil.setFcComp(this.fcComp, Aux2Mgr.ins().getMgr(AuxType_tianxian).getTianxianFc(typeId));
  }
  /** What the slots and the stage of its soul give together. */
  private soulAttrs(): AttrPair[] {
    const { typeId } = this.data;
    const mgr = Aux2Mgr.ins().getMgr(AuxType_tianxian);
    const ofStage = Aux2Mgr.ins().getCfg(AuxType_tianxian).getHuahunUpstageAttrs(typeId, mgr.getHuahunStage(typeId));
    // Slot attributes are turned into pairs first so that they can be summed with those of the
    // stage. The filter comes after the sum, so an attribute whose total is 0 is left out.
    return sumAttrs([...toAttrPairs(mgr.getHuahunUpgradeAttrs(typeId)), ...ofStage]).filter(([, value]) => value > 0);
  }
}
