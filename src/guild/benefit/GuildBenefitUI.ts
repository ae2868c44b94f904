/*
 * Shows today's guild gift, the log of draws and the button that draws it. Opening the panel binds
 * the lists and asks the server for the benefit info; the replies are stored in GuildBenefitMgr,
 * and refresh redraws from there. The rewards themselves come from the level table, chosen by the
 * guild's current level. The multiplier is shown only after a draw made from this panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { RewardAuxItem_IR, type RewardEntry } from '../../common/item/rewardCells';
import { openPanel } from '../../common/openPanel';
import { setGrey } from '../../common/uiTouch';
import { NetMsg_BENEFIT_RewardGet, NetMsg_GUILD_onGuildAttrNty, NetMsg_GUILDBENEFIT_BenefitInfo } from '../../ids/netMessages';
import { Panel_GuildBenefitDetailShowUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../platform/ui/layouts';
import { GuildBenefitLogItem_IR, type GuildLog, newestFirst } from '../guildLogs';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { GuildBenefitDetailCfg } from './GuildBenefitDetailCfg';
import { GuildBenefitMgr } from './GuildBenefitMgr';

/** The guild's gift of the day, and who has drawn it. */
export class GuildBenefitUI extends PanelUILayer {
  readonly pskinName = 'guildBenefitUISkin';
  /**
   * Guild attributes are among these because refresh picks the rewards by guild level.
   */
  protected override readonly redrawsOn = [NetMsg_GUILDBENEFIT_BenefitInfo, NetMsg_BENEFIT_RewardGet, NetMsg_GUILD_onGuildAttrNty];
  declare bgComp: BgComp;
  declare previewLabel: Label;
  declare rewardScroller: Scroller;
  declare logScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare luckGrp: Group;
  declare luckLabel: Label;
  /**
   * Both collections are bound once in initLists; refresh then swaps their source instead of
   * binding the lists again.
   */
  private readonly rewards = new ArrayCollection<RewardEntry>();
  private readonly logs = new ArrayCollection<GuildLog>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Hidden at opening, so a multiplier still held by the manager from an earlier draw does not
    // show.
    this.luckGrp.visible = false;
    this.bindLink(this.previewLabel, () => openPanel(Panel_GuildBenefitDetailShowUI));
    this.bindTap(this.drawBtn, () => this.draw());
    this.initLists();
    this.requestMsg(NetMsg_GUILDBENEFIT_BenefitInfo, undefined);
  }
  private initLists(): void {
    this.bindList(this.rewardScroller, {
      dp: this.rewards,
      ir: RewardAuxItem_IR,
      irsn: 'reward_auxitem06',
      layout: new HorizontalLayout({ gap: 5 }),
    });
    const layout = new VerticalLayout({ gap: 8, paddingTop: 6 });
    this.bindList(this.logScroller, { dp: this.logs, ir: GuildBenefitLogItem_IR, irsn: 'guildbenefitlog_item', layout });
  }
  protected override refresh(): void {
    const drawn = GuildBenefitMgr.ins().isGetReward();
    // Copied, so the collection does not hold the array that the table lookup returned.
    this.rewards.source = [...GuildBenefitDetailCfg.ins().getReward(GuildTmpMgr.ins().getGuildLv())];
    this.logs.source = newestFirst(GuildBenefitMgr.ins().getAllRecords());
    setGrey(this.drawBtn, drawn);
    // Button and dot go together: both are on until the flag says the gift was drawn. The flag
    // starts as false in the manager.
    this.drawBtn.touchEnabled = this.dotImg.visible = !drawn;
  }
  private draw(): void {
    // The multiplier is read back from the manager, so the message handler must have stored it
    // before this callback runs. With 3 the group appears and reads 3; with 1 or 0 it stays
    // hidden.
    this.requestOnce(NetMsg_BENEFIT_RewardGet, undefined, () => {
      const times = GuildBenefitMgr.ins().getCrit();
      this.luckGrp.visible = times > 1;
      this.luckLabel.text = String(times);
    });
  }
}
