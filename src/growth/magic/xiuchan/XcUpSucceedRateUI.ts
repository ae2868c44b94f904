/*
 * Raises one track, chosen by the type in the panel's data, and lets the player spend items first
 * to better the chance. initCommon sets up the item, its sources and the taps, while refresh
 * rewrites the figures whenever the track, the daoheng or the bag changes. use and up each check
 * locally and then send their own request; the new chance and grade come back through XiuchanMgr.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { goToSource, showSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { Dot_Xiuchan } from './dotKinds';
import { gradeName, trackCost } from './grades';
import { Track_Xiuxing, Upgrade_Huasheng, Upgrade_Xiuxing } from './lists';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

const FULL = 100;

/** Raises one of the tracks of cultivation, and before that the chance that it succeeds. */
export class XcUpSucceedRateUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'xcUpSucceedRateUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_XIUCHAN_onXiuchanXiuxingNty,
    Net.NetMsg_XIUCHAN_onXiuchanHuashengNty,
    Net.NetMsg_XIUCHAN_onXiuchanDaohengNty,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare bkImg: SceneNode;
  declare closeBtn: Button;
  declare returnBtn: Button;
  declare useBtn: Button;
  declare upBtn: Button;
  declare itemComp: ItemCell;
  declare cntLabel: Label;
  declare nameLabel: Label;
  declare rateLabel: Label;
  declare gradeLabel: Label;
  /** Daoheng held, and what the raise takes. */
  declare costLabel: Label;
  declare maxLabel: Label;
  declare skipGrp: Group;
  declare skipLabelList: Parts<Label, 2>;

  /**
   * Any type other than Track_Xiuxing falls to the huasheng item, so a third track would need a
   * case of its own here.
   */
  private get item_id(): number {
    return GlobalUtil.ins().getValue(`xiuchan_${this.data.type === Track_Xiuxing ? 'xiuxing' : 'huasheng'}_upgrade_rate_item_id`);
  }
  /**
   * Not capped, unlike the text in refresh; use compares this raw value with FULL.
   */
  private get curRate(): number {
    return XiuchanMgr.ins().getCurRate(this.data.type);
  }

  /**
   * The item depends only on the track, so it is set up once. How many are held can change and is
   * left to refresh.
   */
  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    for (const button of [this.closeBtn, this.returnBtn]) this.bindTap(button, () => this.close());
    this.bindTap(this.useBtn, () => this.use());
    this.bindTap(this.upBtn, () => this.up());
    this.bindTap(this.itemComp.iconImg, () => UIUtil.loadCommonItemTip(this.item_id), false);
    const links = this.skipLabelList;
    links.forEach((label, place) => this.bindTap(label, () => goToSource(this.item_id, place)));
    showSources(links, this.item_id);
    show(BagCfg.ins().getItemSrc(this.item_id).length > 0, this.skipGrp);
    UIUtil.initRewardItem1(this.itemComp, this.item_id, 0);
    show(false, this.itemComp.nameLabel);
    this.nameLabel.text = `${BagCfg.ins().getItemName(this.item_id)}*1`;
  }
  protected override regDots(): void {
    // The dot is registered for this track alone, so the other one does not light up the button.
    this.regDot(DotUtil.genXiuchanDotType(Dot_Xiuchan, this.data.type), this.upBtn);
  }

  protected override refresh(): void {
    const { type } = this.data;
    const held = XiuchanMgr.ins().getTotalDaoHeng();
    const cost = trackCost(type);
    const isMax = XiuchanUtil.isXiuxingMaxGrade(type);
    this.cntLabel.text = String(BagMgr.ins().getItemCountByItemId(this.item_id));
    // Capped for display only: a chance of 115 reads 100%.
    this.rateLabel.text = `${Math.min(this.curRate, FULL)}%`;
    this.gradeLabel.text = gradeName(type);
    this.costLabel.text = `${UIUtil.getValueStr2(held)}/${UIUtil.getValueStr2(cost)}`;
    // The colour compares the raw numbers, not the shortened texts, which could look equal when
    // the amounts differ.
    this.costLabel.textColor = held >= cost ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    // At the top grade useBtn goes as well, since a better chance has no raise left to serve.
    show(!isMax, this.costLabel, this.upBtn, this.useBtn);
    show(isMax, this.maxLabel);
  }

  private use(): void {
    // A missing item is reported before a full chance, so with neither left to do the player reads
    // about the item.
    if (!BagMgr.ins().getItemCountByItemId(this.item_id)) return SN.AMTK('xiuchan_upgrade_item_not_enough');
    if (this.curRate >= FULL) return SN.AMTK('xiuchan_upgrade_rate_fill');
    // once: a further item would be lost on a chance that is full by then
    this.requestOnce(Net.NetMsg_XIUCHAN_UpSucceedRate, { type: this.data.type, itemCount: 1 });
  }
  /**
   * The reply tells success from failure and only picks the text to show. The figures themselves
   * are redrawn by the messages in redrawsOn.
   */
  private up(): void {
    const { type } = this.data;
    if (!XiuchanUtil.isCanUpgradeXiuxing(type)) return SN.AMTK('xiuchan_daoheng_not_enough');
    // The request names the kind of upgrade by a constant of its own, so the track number has to
    // be translated.
    const raise = type === Track_Xiuxing ? Upgrade_Xiuxing : Upgrade_Huasheng;
    // once: after a success the next grade would be tried with the chance that it has by itself
    this.requestOnce(Net.NetMsg_XIUCHAN_Upgrade, { type: raise }, ({ failed }) =>
      SN.AMTK(failed ? 'xiuchan_upgrade_failed' : 'xiuchan_upgrade_done'),
    );
  }
}
