/*
 * Shows the amount from a red packet beside the picture of its currency, and closes on a tap on
 * the ground or on the button.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RedPacketUtil } from '../misc/redPacket/RedPacketUtil';

/** What was in a red packet. */
export class RedPacketBaseTipUI extends PanelUILayer<{ count: number; redbagType?: number; attrType?: number }> {
  readonly pskinName = 'redPacketBaseTipUISkin';
  declare bgImg: SceneNode;
  declare countLabel: Label;
  declare moneyIcon: Image;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    // The default applies only when attrType is left out; a given type picks its own picture
    // through RedPacketUtil.
    const { count, attrType = AttrType_GoldBind } = this.data;
    this.closesOnTap(this.bgImg);
    this.bindTap(this.confirmBtn, () => this.close());
    this.countLabel.text = `x${count}`;
    this.moneyIcon.source = RedPacketUtil.getMoneyImgUrl(attrType);
  }
}
