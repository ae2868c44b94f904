/*
 * Shows the guild's main page: its card, its members and the buttons that lead to other panels or
 * act for the guild. initCommon binds the list and the taps once and asks for incense, benefit and
 * convert data, while the guild's own info is asked for whenever the tab is opened. refresh reads
 * what it draws from the managers, so no handler here uses what a message contains. Which buttons
 * show depends on the player's post; fund and waiting time are checked when a button is tapped.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { GameApp } from '../../app/GameApp';
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { Badge } from '../../ids/badges';
import { Func_GuildElite } from '../../ids/functions';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { GuildMgr } from '../GuildMgr';
import { GuildTitle_Chairman, GuildTitle_Normal, type GuildMember, GuildTmpMgr } from '../GuildTmpMgr';
import { GuildMemberItem_IR } from './GuildMemberItem_IR';

/** Seconds between two calls for new members. */
const RECRUIT_CD = 600;

/** The guild's card and members, and the ways to all that it has. */
export class SubGuildHallUI extends PanelUILayer {
  readonly pskinName = 'subGuildHallUISkin';
  /**
   * A message in this list redraws the page. reqGuildInfo relies on that, as it passes no callback
   * of its own.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_GUILD_GetGuildInfo,
    Net.NetMsg_GUILD_RecruitSetting,
    Net.NetMsg_GUILD_KickOffGuildMember,
    Net.NetMsg_GUILD_GuildRename,
    Net.NetMsg_GUILD_AppointMember,
    Net.NetMsg_GUILD_onGuildAttrNty,
  ]; // members may have come or gone, or hold other posts
  declare nameLabel: Label;
  declare chairmanLabel: Label;
  declare memberLabel: Label;
  declare fundLabel: Label;
  declare lvLabel: Label;
  declare noticeLabel: Label;
  declare renameBtn: Button;
  declare upgradeBtn: Button;
  declare noticeBtn: Button;
  declare guildActiveImg: Image;
  declare guildSceneImg: Image;
  /** The daily benefit. */
  declare guildWarImg: Image;
  declare guildEliteImg: Image;
  declare shopImg: Image;
  /** The words below these pictures, where they can be tapped, too. */
  declare placeLabelList: Parts<Label, 0>;
  declare memberScroller: Scroller;
  declare viewApplyBtn: Button;
  declare donateBtn: Button;
  declare guildListBtn: Button;
  declare logBtn: Button;
  declare recruitBtn: Button;
  declare exitBtn: Button;
  declare dissolveBtn: Button;
  /**
   * Bound to the list once; refresh replaces its source and leaves the collection itself in place.
   */
  private readonly members = new ArrayCollection<GuildMember>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.memberScroller, { dp: this.members, ir: GuildMemberItem_IR, irsn: 'guildmember_item', layout });
    this.bindPlaces();
    this.bindOffice();
    this.reqGuildIncenseInfo();
    this.reqGuildBenefitInfo();
    this.requestMsg(Net.NetMsg_GUILD_GuildConvertList, { isCost: false });
  }
  private bindPlaces(): void {
    const places: [Image, () => void][] = [
      [this.guildActiveImg, () => openPanel(Panel.Panel_GuildActiveUI)],
      [this.guildSceneImg, () => GameApp.ins().loadGuildScene()],
      [this.guildWarImg, () => openPanel(Panel.Panel_GuildBenefitUI)],
      [this.guildEliteImg, () => FuncUtil.checkFuncOpen(Func_GuildElite) && openPanel(Panel.Panel_GuildEliteUI)],
      [this.shopImg, () => openPanel(Panel.Panel_GuildShopUI)],
    ];
    // Labels are matched to pictures by position, so the order of places has to agree with
    // placeLabelList: label 0 opens what guildActiveImg opens.
    places.forEach(([image, open], i) => {
      for (const part of [image, this.placeLabelList[i]]) this.bindTap(part, open);
    });
    this.bindPanel(this.donateBtn, Panel.Panel_GuildDonateUI);
    this.bindPanel(this.guildListBtn, Panel.Panel_GuildListUI, { op_forbit: true });
    this.bindPanel(this.logBtn, Panel.Panel_GuildLogUI);
  }
  private bindOffice(): void {
    this.bindPanel(this.renameBtn, Panel.Panel_GuildRenameUI);
    this.bindPanel(this.noticeBtn, Panel.Panel_GuildNoticeEditUI);
    this.bindPanel(this.viewApplyBtn, Panel.Panel_GuildApplicantUI);
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.recruitBtn, () => this.recruit());
    this.bindTap(this.exitBtn, () => this.leave('guild_exit_tip', Net.NetMsg_GUILD_GuildExit));
    this.bindTap(this.dissolveBtn, () => this.leave('guild_dissolve_tip', Net.NetMsg_GUILD_DissolveGuild));
  }
  protected override regDots(): void {
    this.regDot(Badge.GuildApplications, this.viewApplyBtn);
    this.regDot(Badge.GuildDonate, this.donateBtn);
    this.regDot(Badge.GuildList, this.guildListBtn);
    this.regDot(Badge.GuildActive, this.guildActiveImg);
    this.regDot(Badge.GuildMap, this.guildSceneImg);
    this.regDot(Badge.GuildBenefit, this.guildWarImg);
    this.regDot(Badge.GuildElite, this.guildEliteImg);
  }

  override onSubTabIn(): void {
    // The info is asked for on each return to the tab, so changes made in the meantime show up.
    super.onSubTabIn();
    this.reqGuildInfo();
  }
  private reqGuildInfo(): void {
    this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
  }
  private reqGuildIncenseInfo(): void {
    this.requestMsg(Net.NetMsg_GUILD_GuildIncenseInfo, undefined);
  }
  private reqGuildBenefitInfo(): void {
    this.requestMsg(Net.NetMsg_GUILDBENEFIT_BenefitInfo, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    // members may have come or gone, or hold other posts
    for (const id of [Net.NetMsg_GUILD_GuildDonate, Net.NetMsg_GUILD_onGuildDataChangeNty, Net.NetMsg_GUILD_onAppointMemberNty])
      this.addNetMsgHdlr(id, () => {
        // The page is redrawn at once with what is known, and again through redrawsOn when the
        // answer arrives. Adding GetGuildInfo to this loop would make each answer send the next
        // request, without end.
        this.reqGuildInfo();
        this.refresh();
      });
    this.addNetMsgHdlr(Net.NetMsg_GUILD_GuildMerge, () => this.refreshAcceptCode());
  }

  protected override refresh(): void {
    const guild = GuildTmpMgr.ins();
    const lv = guild.getGuildLv();
    const upCost = GuildCfg.ins().getGuildUpCost(lv);
    this.nameLabel.text = guild.getGuildName();
    this.chairmanLabel.text = guild.getGuildChairmanName();
    this.memberLabel.text = `${guild.getMemberCount()}/${GuildCfg.ins().getGuildCapacity(lv)}`;
    // No upgrade cost means the highest level, where the fund stands alone; otherwise fund and
    // cost are shown together, such as 260/261.
    this.fundLabel.text = upCost === undefined ? String(guild.getGuildFund()) : `${guild.getGuildFund()}/${upCost}`;
    this.lvLabel.text = String(lv);
    this.noticeLabel.text = guild.getGuildNotice();
    // Has to follow the assignments above, which would otherwise write the texts back.
    if (!GuildMgr.ins().hasGuild()) this.clear();
    this.refreshOffice();
    // The sort is ascending, so the keys are negative. A chairman who gave 500 gets
    // -2000000000500, a deputy with 900 gets -1000000000900 and an ordinary member with 700 gets
    // -700, which puts them in that order. This holds as long as contributions stay below the gap
    // of 1e12 between the posts.
    this.members.source = sortBy(guild.getAllMembers(), ({ title, contribute }) => -(weights[title] ?? 0) - contribute);
  }
  clear(): void {
    for (const label of [this.nameLabel, this.chairmanLabel, this.memberLabel, this.fundLabel, this.lvLabel]) label.text = '';
  }
  /** Shows the buttons that the role's post allows. */
  private refreshOffice(): void {
    const title = GuildTmpMgr.ins().getSelfMemberTitle();
    const isChairman = title === GuildTitle_Chairman;
    // Relies on both offices having higher numbers than the ordinary post.
    const isOfficer = title > GuildTitle_Normal;
    for (const btn of [this.renameBtn, this.dissolveBtn]) btn.visible = isChairman;
    for (const btn of [this.noticeBtn, this.upgradeBtn, this.recruitBtn, this.viewApplyBtn]) btn.visible = isOfficer;
    // A chairman gets the button to dissolve the guild in place of the one to leave it.
    this.exitBtn.visible = !isChairman;
  }
  /** Asks for everything anew after a merge that took effect. */
  private refreshAcceptCode(): void {
    if (Guild2Mgr.ins().getAcceptCode() !== 0) return;
    this.requestMsg(Net.NetMsg_GUILD_GuildConvertList, { isCost: false });
    this.reqGuildIncenseInfo();
    this.reqGuildInfo();
  }

  private upgrade(): void {
    const guild = GuildTmpMgr.ins();
    const cost = GuildCfg.ins().getGuildUpCost(guild.getGuildLv());
    // Has to come before the fund is compared: a comparison with undefined is false, and the
    // request would go out.
    if (cost === undefined) return SN.AMTK('guild_max_lv');
    // A fund equal to the cost is enough: 260 buys a level for 260, but not one for 261.
    if (guild.getGuildFund() < cost) return SN.AMTK('guild_fund_not_enough');
    this.requestOnce(Net.NetMsg_GUILD_UpgradeGuild, undefined, () => {
      SN.AMTK('guild_up_success');
      // UpgradeGuild is not in redrawsOn, so the new level and fund reach the page through this
      // request.
      this.reqGuildInfo();
    });
  }
  private recruit(): void {
    // 590 seconds after the last call 10 are left and the tip appears; after 600 nothing is left
    // and the request goes out.
    const left = GuildTmpMgr.ins().getLastRecruitTime() + RECRUIT_CD - NetTimer.ins().getServerTime();
    // Rounded up, so that the last fraction of a second reads as 1 and not as 0.
    if (left > 0) return SN.AMT(SN.GS('guild_recruit_cd').replace('TIME', String(Math.ceil(left))));
    this.requestOnce(Net.NetMsg_GUILD_GuildRecruit, undefined, () => SN.AMTK('guild_recruit_success'));
  }
  /**
   * Leaving and dissolving share this path, as both requests have no contents and differ just in
   * question and id.
   */
  private leave(question: string, request: typeof Net.NetMsg_GUILD_GuildExit | typeof Net.NetMsg_GUILD_DissolveGuild): void {
    confirm({ msg: SN.GS(question), confirmFunc: () => this.requestOnce(request, undefined) });
  }
}
/** The chairman first, then his deputies, then by what they have given. */
const weights: Readonly<Record<number, number>> = { 2: 2e12, 3: 1e12 };
