/*
 * Shows the outcome of the last escort and lets the player take its reward. `refresh` reads
 * quality, multiple and robberies from `YabiaoMgr`, puts the full reward into the rows, and each
 * reward cell subtracts the losses through `countLeft` when it is drawn. Below, the attacks on the
 * cart are listed, repelled ones too.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { ItemCountCell, type ItemCountEntry } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { serverName } from '../../../common/rank/person';
import * as UIUtil from '../../../common/UIUtil';
import { fontTag } from '../../../common/uiRichText';
import * as Net from '../../../ids/netMessages';
import { escapeText } from '../../../platform/text/markup';
import { ArrayCollection, type Button, type Group, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showCart } from './Car';
import { YabiaoCfg } from './YabiaoCfg';
import { type ConvoyRecord, Status_Repelled, YabiaoMgr } from './YabiaoMgr';

/** A cart has arrived: who attacked it, and what is left of its reward. */
export class YabiaoRewardUI extends PanelUILayer {
  readonly pskinName = 'yabiaoRewardUISkin';
  /**
   * A late robbery changes both the list and the counts, so new logs redraw the whole panel.
   */
  protected override readonly redrawsOn = [Net.NetMsg_YABIAO_YabiaoLogUpNty];
  declare bgComp: BgComp;
  declare mcGrp: Group;
  declare carLabel: Label;
  declare rewardScroller: Scroller;
  declare recordScroller: Scroller;
  declare noRecordLabel: Label;
  declare drawBtn: Button;
  private readonly records = new ArrayCollection<OwnRecord>();
  private readonly mgr = YabiaoMgr.ins();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.recordScroller, { dp: this.records, ir: YabiaoRewardRecord_IR, irsn: 'yabiaoreward_recorditem' });
    // The panel closes on the reply, not on the tap, so it stays open until the server has
    // answered.
    this.bindTap(this.drawBtn, () => this.requestOnce(Net.NetMsg_YABIAO_YabiaoAward, undefined, () => this.close()));
  }
  protected override refresh(): void {
    const quality = this.mgr.getQuality();
    const lanjieCount = this.mgr.getLanjieCount();
    showCart(this.mcGrp, quality, 0.6);
    this.carLabel.text = YabiaoCfg.ins().getBiaocheName(quality);
    this.carLabel.textColor = UIUtil.getQualityColorDCBG(quality);
    // Each pair of item and count becomes a row, multiplied first: 5 items with a multiple of 2
    // make 10. The robberies travel with the row because the cell has no other way to know them.
    const rewards = YabiaoCfg.ins()
      .getDisplayReward(quality)
      .map(([itemId, count]) => ({ itemId, itemCount: count * this.mgr.getMultiple(), lanjieCount }));
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item01', gap: 16, ir: YabiaoGetRewardItem_IR });
    // Includes repelled attacks, which `getLanjieCount` leaves out, so rows can appear here while
    // the reward is whole.
    this.records.source = this.mgr.getOwnRecords();
    this.noRecordLabel.visible = !this.records.length;
    this.drawBtn.enabled = this.mgr.isRewardWaiting();
  }
}

/** How much of an item is left after so many robberies. */
export function countLeft(itemId: number, count: number, lanjieCount: number): number {
  // Just the ids of the first two entries matter. An item that is not among them cannot be lost
  // and keeps its count.
  const taken = YabiaoCfg.ins().getLanjieReward(1).slice(0, 2);
  if (!taken.some(([id]) => id === itemId)) return count;
  // With a loss of a tenth for each robbery, 15 items after 3 are 15 × 0.7 = 10.5, rounded down to
  // 10. After 11 the factor is negative, and the lower bound makes it 0.
  return Math.max(Math.floor(count * (1 - YabiaoCfg.ins().getLanjieFailPro() * lanjieCount) + ROUNDING), 0);
}
/** 1000 items less two tenths are 800, not 799. */
const ROUNDING = 1e-6;

export class YabiaoGetRewardItem_IR extends ItemCountCell<ItemCountEntry & { lanjieCount: number }> {
  protected override drawReward(itemId: number, count: number): void {
    super.drawReward(itemId, countLeft(itemId, count, this.data.lanjieCount));
    // Comes after the base class has drawn, so the name stays hidden whatever that did.
    show(false, this.nameLabel);
  }
}

type OwnRecord = Pick<ConvoyRecord, 'name' | 'roleId' | 'quality' | 'status'>;
/** Somebody who attacked the own cart. */
export class YabiaoRewardRecord_IR extends ItemRenderer<OwnRecord> {
  declare logLabel: Label;
  declare statusLabel: Label;

  override dataChanged(): void {
    const { name, roleId, quality, status } = this.data;
    const isRepelled = status === Status_Repelled;
    const cart = fontTag(UIUtil.getQualityColorLCBGStr(quality), YabiaoCfg.ins().getBiaocheName(quality));
    // The name goes into markup, so it is escaped to be shown as plain text.
    const who = escapeText(serverName(name, roleId));
    const text = SN.GS(isRepelled ? 'yabiao_reward_log_lanjie_fail' : 'yabiao_reward_log_lanjie');
    // A function as replacement keeps a `$` in a name from being read as a pattern. A single pass
    // also leaves a name that contains `PARAM2` alone.
    this.logLabel.htmlText = text.replace(/PARAM[12]/g, (param) => (param === 'PARAM1' ? who : cart));
    // Told from the owner's side: a repelled attack is the success, in green.
    this.statusLabel.text = SN.GS(isRepelled ? 'yabiao_success' : 'yabiao_fail');
    this.statusLabel.textColor = isRepelled ? 0x0bb506 : 0xdb0000;
  }
}
