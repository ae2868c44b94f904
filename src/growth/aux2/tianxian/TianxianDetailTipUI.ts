/*
 * Shows a tianxian purely from the values the caller hands in, so its level, star and attributes
 * are not read from the player's own records. The static method packs those values into the
 * panel's data, and refreshAttr unpacks them into the labels, the attribute lines and the power
 * figure.
 */
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleUtil } from '../../../role/RoleUtil';
import { Aux2DetailUI } from '../Aux2DetailUI';

interface Shown {
  typeId: number;
  lv: number;
  star: number;
  stage: number;
  huahunStage: number;
  attrs: readonly { ck: number; cv: number }[];
}

/** A tianxian as the caller describes it, whether the player owns it or not. */
export class TianxianDetailTipUI extends Aux2DetailUI<Shown> {
  readonly pskinName = 'tianxianDetailTipUISkin';
  declare fcComp: FcCell;
  declare starLabel: Label;
  declare attrLabelList: Parts<Label, 6>;
  protected readonly auxType = AuxType_tianxian;

  static getAuxDetailTipData(typeId: number, lv: number, star: number, stage: number, huahunStage: number, attrs: Shown['attrs']): Shown {
    return { typeId, lv, star, stage, huahunStage, attrs };
  }

  protected refreshAttr(): void {
    const { lv, star, attrs } = this.data;
    this.lvLabel.text = String(lv);
    if (this.lvGrp) this.lvGrp.visible = true;
    this.inactImg.visible = false;
    this.starLabel.text = star + SN.GS('xing');
    fillAttrs(
      this.attrLabelList,
      attrs.map(({ ck, cv }) => [ck, cv]),
      { sep: '+' },
    );
    // The power is worked out from the same list as the lines. Each ck should occur once in it,
    // because Object.fromEntries keeps only the last value of a repeated key.
    UIUtil.setFcComp(this.fcComp, RoleUtil.calculateFcByAttrList(Object.fromEntries(attrs.map(({ ck, cv }) => [ck, cv]))));
  }
}
