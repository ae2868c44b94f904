/*
 * Lists the guild members other than the player and lets him light pieces on their pictures. The
 * member list has to be there first, because its role ids are what the server is asked about; the
 * answer lands in LianchongPicMgr, from where each row reads its counts. After a piece is lit the
 * counts are asked for again, so nothing is added up on the client.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { fillRole } from '../../../common/rank/person';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { setGrey } from '../../../common/uiTouch';
import { sameId } from '../../../engine/ids';
import { type GuildMember, GuildTitle_Chairman, GuildTitle_ViceChairman, GuildTmpMgr } from '../../../guild/GuildTmpMgr';
import { NetMsg_GUILD_GetGuildInfo, NetMsg_LIANCHONGPIC_LightFriendPuzzle, NetMsg_LIANCHONGPIC_ViewFriendLightInfo } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { LianchongPicMgr, PIECES } from './LianchongPicMgr';

/** Stands for "online" in the order of friends: later than any time at which somebody has left. */
const ONLINE = 0xffffffff;
/**
 * Added to the time at which a member left, with 1 for every other title. Among members who are
 * online this puts the chairman first and the vice chairmen next; among the others it shifts the
 * order by 2 at most.
 */
const ranks: Readonly<Record<number, number>> = { [GuildTitle_Chairman]: 3, [GuildTitle_ViceChairman]: 2 };
const isSelf = (roleId: number): boolean => sameId(roleId, RoleMgr.ins().getRoleId());

export class LianchongFriendHelpItem_IR extends PanelRow<GuildMember> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare onlineLabel: Label;
  declare progressLabel: Label;
  declare assistLabel: Label;
  declare helpBtn: Button;

  protected override onUIComplete(): void {
    // `isGuild` is false because the player offers this light himself; helpGuildLight sends true
    // when he answers a request.
    this.bindTap(this.helpBtn, () => this.requestOnce(NetMsg_LIANCHONGPIC_LightFriendPuzzle, { isGuild: false, roleId: this.data.roleId }));
  }
  override dataChanged(): void {
    const { roleId, name, career, lv, fighting: fc, lastOnlineDate } = this.data;
    fillRole(this, { name, career, lv, fc }, { fc: 'short' });
    // A time of 0 means that the member is online now.
    this.onlineLabel.text = SN.GS(lastOnlineDate ? 'offline' : 'online');
    this.onlineLabel.textColor = lastOnlineDate ? RED_COLOR1 : GREEN_COLOR1;
    const mgr = LianchongPicMgr.ins();
    // A member without an entry in the last answer counts 0 in all three, which leaves the help
    // button off.
    const lit = mgr.getFriendLightNum(roleId);
    const assists = mgr.getFriendCanAssistNum(roleId);
    const used = mgr.getFriendAssistNum(roleId);
    this.progressLabel.text = `(${lit}/${PIECES})`;
    this.assistLabel.text = `(${assists - used}/${assists})`;
    // With 3 assists of which 2 are used and 15 pieces lit, one more light is possible; at 16
    // pieces, or with all 3 used, none is.
    const canHelp = assists > used && lit < PIECES && !isSelf(roleId);
    this.helpBtn.touchEnabled = canHelp;
    setGrey(this.helpBtn, !canHelp);
  }
}

/** The guild members, for whose pictures the player can light pieces. */
export class LianchongHelpFriendUI extends PanelUILayer {
  readonly pskinName = 'lianchongHelpFriendUISkin';
  declare bgComp: BgComp;
  declare friendScroller: Scroller;
  /**
   * The list stays bound to this one collection; refresh changes its contents and never the
   * object.
   */
  private readonly friends = new ArrayCollection<GuildMember>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const rows = { ir: LianchongFriendHelpItem_IR, irsn: 'friend_lianchonghelp_item', layout: new VerticalLayout({ gap: 6 }) };
    this.bindList(this.friendScroller, { dp: this.friends, ...rows });
    this.friendScroller.scrollPolicyH = 'off';
    // Without a valid member list there are no role ids to send, so the guild is requested first
    // and the lights only from its callback.
    if (GuildTmpMgr.ins().isMembersValid()) this.askLights();
    else this.requestMsg(NetMsg_GUILD_GetGuildInfo, undefined, () => this.askLights());
  }
  protected override regNetMsgHdlrs(): void {
    // A light changes both the pieces and the assists left, hence the new question instead of a
    // local correction.
    this.addNetMsgHdlr(NetMsg_LIANCHONGPIC_LightFriendPuzzle, () => this.askLights());
  }
  /**
   * Asks about all members, the player included; his own row is left out later, in refresh.
   */
  private askLights(): void {
    const roleIds = GuildTmpMgr.ins()
      .getAllMembers()
      .map(({ roleId }) => roleId);
    this.requestMsg(NetMsg_LIANCHONGPIC_ViewFriendLightInfo, { roleIds }, () => this.refresh());
  }
  protected override refresh(): void {
    const others = GuildTmpMgr.ins()
      .getAllMembers()
      .filter(({ roleId }) => !isSelf(roleId));
    // The minus puts the greatest key first. An online chairman has 4294967295 + 3 and an online
    // member 4294967295 + 1, both ahead of anybody with a real leaving time. The sum exceeds 32
    // bits, which a JavaScript number holds exactly.
    this.friends.replaceAll(sortBy(others, ({ lastOnlineDate, title }) => -((lastOnlineDate || ONLINE) + (ranks[title] ?? 1))));
  }
}
