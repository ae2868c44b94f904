/*
 * Shows the teams of the own guild's elite and lets the role pay to cheer one of them. The panel
 * asks for the teams again and again, and rebuilds its rows when one of the listed messages comes.
 * Each row gets a function that leads back to the panel, so a tap is first checked in the row and
 * then sold by the panel. The state of the contest and the team already cheered are both read from
 * GuildEliteMgr.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import * as Net from '../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { sellWhile } from '../../shop/pay';
import type { EliteMemberCell } from './EliteMemberCell';
import { State_Opening } from './eliteStates';
import { DEF_REQ_TEAM_DETAILED_INFO_TICK, type EliteTeamRow, eliteTeams, reqEliteTeams } from './eliteTeams';
import { GuildEliteCfg } from './GuildEliteCfg';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteUtil } from './GuildEliteUtil';

interface CheerRow extends EliteTeamRow {
  cheer: (memberType: number) => void;
}

/** Before the first round anybody may cheer one of the own guild's teams. */
export class GuildEliteCheerUI extends PanelUILayer {
  readonly pskinName = 'guildEliteCheerUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_TEAMFUBEN_onTeamDetailedInfoNty,
    Net.NetMsg_GUILD_onGuildElitePersonalInfoNty,
    Net.NetMsg_GUILD_onGuildEliteInfoNty,
  ];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare rewardLabel: Label;
  private readonly teams = new ArrayCollection<CheerRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.rewardLabel, () => this.showReward());
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.teamScroller, { dp: this.teams, ir: GuildEliteCheerItem_IR, irsn: 'guildelite_cheer_item01', layout });
    reqEliteTeams();
    // The request above fills the panel without waiting for a tick; the poll repeats it so that
    // changes in the teams show while the panel stays open.
    this.poll(DEF_REQ_TEAM_DETAILED_INFO_TICK, () => reqEliteTeams());
  }
  protected override refresh(): void {
    // A new row object is made from each team, which leaves the team itself without the added
    // function.
    this.teams.replaceAll(eliteTeams().map((team) => ({ ...team, cheer: (memberType) => this.cheer(memberType) })));
  }
  private showReward(): void {
    const rewardData = GuildEliteCfg.ins().getCheerReward();
    openPanel(Panel_FireworksGiftPreViewUI, { rewardData, tipsTxt: SN.GS('guild_elite_cheer_reward_tip') });
  }
  /** Cheers a team, which the role can do once in a contest. */
  private cheer(memberType: number): void {
    const price = GlobalUtil.ins().getPrice('guild_elite_cheer_gold_cost');
    // An unknown price leaves a gap in the question instead of the word "undefined".
    const ask = SN.GS('guild_elite_cheer_cost_tip').replace('NUM', String(price ?? ''));
    const send = (): void => this.requestOnce(Net.NetMsg_GUILD_GuildEliteCheer, { memberType }, undefined, 'cheer');
    const isOffered = (): boolean => GuildEliteMgr.ins().getState() === State_Opening && !GuildEliteMgr.ins().getCheerType();
    // The offer is made inside a function, so the state and the earlier cheer are looked at
    // whenever sellWhile calls it. Once the opening has passed or a team has been cheered, it
    // yields undefined and there is nothing to sell.
    sellWhile(this, () => (isOffered() ? { ask, price, send } : undefined));
  }
}

export class GuildEliteCheerItem_IR extends PanelRow<CheerRow> {
  declare typeImg: Image;
  declare memberCompList: Parts<EliteMemberCell>;
  declare cheerBtn: Button;
  declare cheerImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.cheerBtn, () => this.onCheerBtnTab());
  }
  override dataChanged(): void {
    const { memberType, info } = this.data;
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
    // A team with fewer members than cells gives undefined for the rest, which empties those
    // cells: with two members, the cell at i = 2 loses its picture and name.
    this.memberCompList.forEach((cell, i) => cell.show(info.infos[i]));
    const cheered = GuildEliteMgr.ins().getCheerType();
    // One cheer removes the button from all rows, not just from the chosen one. If the type
    // cheered is 2, only the row with memberType 2 shows the mark.
    this.cheerBtn.visible = !cheered;
    UIUtil.setGrey(this.cheerBtn, GuildEliteMgr.ins().getState() !== State_Opening);
    this.cheerImg.visible = cheered === memberType;
  }
  private onCheerBtnTab(): void {
    const { info, memberType, cheer } = this.data;
    // The state is checked before the team, so outside the opening an empty team gets the text
    // about the time. The panel checks the state once more when it makes the offer.
    if (GuildEliteMgr.ins().getState() !== State_Opening) SN.AMTK('guild_elite_can_not_cheer_tip');
    else if (!info.infos.length) SN.AMTK('guild_elite_cheer_team_has_member');
    else cheer(memberType);
  }
}
