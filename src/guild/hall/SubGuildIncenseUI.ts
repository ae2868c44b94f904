/*
 * Shows how much incense the guild has burnt, the boxes this opens, the kinds to burn and the log.
 * Opening the tab asks for the incense info; its answer, like those to burning and to taking a
 * reward, redraws the page through redrawsOn. Burning itself happens in the rows, and a tap on a
 * box opens the reward panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { RewardType_GuildIncense } from '../../common/reward/rewardKinds';
import * as Net from '../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../ids/panels';
import { ArrayCollection, type Image, type Label, type Parts, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { GuildIncenseLogItem_IR, type GuildLog, newestFirst } from '../guildLogs';
import { GuildIncenseItem_IR } from './GuildIncenseItem_IR';
import { BOXES, incenseBoxState } from './incense';

/** Members burn incense for their guild, which opens boxes for them all. */
export class SubGuildIncenseUI extends PanelUILayer {
  readonly pskinName = 'subGuildIncenseUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_GUILD_GuildIncenseInfo, Net.NetMsg_GUILD_GuildIncense, Net.NetMsg_GUILD_CommonRewardGet];
  declare sumLabel: Label;
  declare sumBar: ProgressBar;
  declare boxImgList: Parts<Image, 3>;
  declare boxLabelList: Parts<Label, 3>;
  declare boxDoneImgList: Parts<Image, 3>;
  declare kindScroller: Scroller;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<GuildLog>();

  protected override initCommon(): void {
    // Pictures, labels and done marks go by the position of their box in BOXES, so the three lists
    // must keep its order.
    for (const [i, img] of this.boxImgList.entries()) {
      this.addDotImg(img);
      this.bindPanel(img, Panel_CommonRewardUI, { rewardId: BOXES[i], rewardType: RewardType_GuildIncense });
    }
    // The kinds come from configuration and are set once, while the log is refilled by each
    // refresh.
    const dp = new ArrayCollection(GuildCfg.ins().getIncenseKinds());
    this.bindList(this.kindScroller, { dp, ir: GuildIncenseItem_IR, irsn: 'guildincense_item', layout: new HorizontalLayout({ gap: 7 }) });
    this.bindList(this.logScroller, { dp: this.logs, ir: GuildIncenseLogItem_IR, irsn: 'guildincenselog_item' });
  }
  override onSubTabIn(): void {
    this.requestMsg(Net.NetMsg_GUILD_GuildIncenseInfo, undefined);
  }
  protected override refresh(): void {
    const sum = Guild2Mgr.ins().getIncenseSum();
    const labels = this.boxLabelList;
    const images = this.boxImgList;
    const done = this.boxDoneImgList;
    this.sumLabel.text = String(sum);
    // The last box fills the bar. With thresholds 50, 110 and 111, a sum of 200 is cut to 111 on
    // the bar while the label still says 200. The maximum is set first because the next line reads
    // it.
    this.sumBar.maximum = GuildCfg.ins().getBoxIncenseVal(BOXES.at(-1)!) ?? 1;
    this.sumBar.value = Math.min(sum, this.sumBar.maximum);
    for (const [i, box] of BOXES.entries()) {
      labels[i].text = String(GuildCfg.ins().getBoxIncenseVal(box) ?? '');
      this.switchDotImg(images[i], incenseBoxState(box) === 'ready');
      done[i].visible = incenseBoxState(box) === 'taken';
    }
    this.logs.source = newestFirst(Guild2Mgr.ins().getIncenseLogs());
  }
}
