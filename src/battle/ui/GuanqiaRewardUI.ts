/*
 * Shows the one item that a finished chapter gives and asks the server for it. The stage id from
 * the opening data picks the scene name, the reward and the award that is requested. The button
 * and the background picture both lead to the same request, after which the panel closes.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { FightType_Guanqia } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_onDungeonAward } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { GuajiCfg } from '../GuajiCfg';
import { GuanqiaCfg } from '../GuanqiaCfg';

/** A chapter is done: its reward waits to be taken. */
export class GuanqiaRewardUI extends PanelUILayer<{ guanqiaId: number }> {
  readonly pskinName = 'guanqiaRewardUISkin';
  declare bgComp?: BgComp;
  declare bgImg: Image;
  declare mapLabel: Label;
  declare rewardComp: ItemCell;
  declare cntLabel: Label;
  declare nameLabel: Label;
  declare drawBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.drawBtn, () => this.draw());
    this.bindTap(this.bgImg, () => this.draw(), false);
    this.mapLabel.text = GuajiCfg.ins().getGuajiSceneName(GuanqiaCfg.ins().getMapId(this.data.guanqiaId));
    this.showReward();
  }
  private showReward(): void {
    const reward = GuanqiaCfg.ins().getStageRewardFallItemData(this.data.guanqiaId);
    // Without a reward the labels keep what the skin gave them, but the panel can still be drawn
    // and closed.
    if (!reward) return;
    const { itemId, count } = reward;
    UIUtil.initRewardItem1(this.rewardComp, itemId, count);
    // The panel writes the name in its own label, coloured by quality, so the cell's label would
    // repeat it.
    this.rewardComp.nameLabel.visible = false;
    this.bindTap(this.rewardComp.iconImg, () => UIUtil.loadCommonItemTip(itemId), false);
    this.cntLabel.text = String(count);
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
  }
  private draw(): void {
    // Closing does not wait for the answer to the request.
    requestOnce(NetMsg_DUNGEON_onDungeonAward, { fightType: FightType_Guanqia, param1: this.data.guanqiaId });
    this.close();
  }
}
