/*
 * Fills the panel for robbing one cart on the road. After the base class's own `initCommon`, it
 * adds the cart's name, colour and picture, the robberies left and the double-time mark from the
 * data the panel was opened with. These are set once, and a tap on the button starts the fight.
 */
import { ItemCountCell } from '../../../common/item/rewardCells';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_Yabiao9 } from '../../../ids/fightTypes';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { showCart } from './Car';
import { robberiesLeft } from './escortCounts';
import { EscortFightUI, type Opponent } from './EscortFightUI';
import { YabiaoCfg } from './YabiaoCfg';
import { YabiaoUtil } from './YabiaoUtil';

export class YabiaoRewardItem_IR extends ItemCountCell {}

/** Robs a cart. */
export class YabiaoLanjieUI extends EscortFightUI<Opponent> {
  readonly pskinName = 'yabiaoLanjieUISkin';
  declare mcGrp: Group;
  declare carLabel: Label;
  declare cntLabel: Label;
  declare doubleLabel: Label;
  declare lanjieBtn: Button;
  protected readonly cell = YabiaoRewardItem_IR;

  protected override initCommon(): void {
    super.initCommon();
    const { roleId, quality } = this.data;
    this.cntLabel.text = robberiesLeft();
    this.carLabel.text = YabiaoCfg.ins().getBiaocheName(quality);
    this.carLabel.textColor = UIUtil.getQualityColorDCBG(quality);
    this.doubleLabel.visible = YabiaoUtil.checkInDoubleTime();
    showCart(this.mcGrp, quality, 0.5);
    // The owner's role id tells the fight whom to rob; the revenge panel passes a record's index
    // here.
    this.bindTap(this.lanjieBtn, () => this.fight(FightType_Yabiao9, roleId));
  }
}
