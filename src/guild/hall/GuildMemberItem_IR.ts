/*
 * Draws one guild member and sends the changes of post and the expulsions that the player orders.
 * dataChanged fills the texts and then lets refreshOffice choose the buttons from two posts, the
 * player's and the member's. Handing over and expelling ask for confirmation first, while
 * appointing or dismissing a deputy is sent at once. The row does not change its data after a
 * request; new data has to come from outside.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { fillRole } from '../../common/rank/person';
import { confirm } from '../../common/tip/confirm';
import { sameId } from '../../engine/ids';
import * as Net from '../../ids/netMessages';
import { escapeText } from '../../platform/text/markup';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { RoleMgr } from '../../role/RoleMgr';
import { MAX_VICECHAIRMAN_CNT } from '../GuildMgr';
import { GuildTitle_Chairman, GuildTitle_Normal, GuildTitle_ViceChairman, type GuildMember, GuildTmpMgr } from '../GuildTmpMgr';
import { GuildUtil } from '../GuildUtil';
import { showPresence } from '../presence';

/** A member, with what the player's own post allows. */
export class GuildMemberItem_IR extends PanelRow<GuildMember> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare titleLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare contributeLabel: Label;
  declare onlineLabel: Label;
  /** Makes a deputy, or an ordinary member again. */
  declare appointBtn: Button;
  declare handOverBtn: Button;
  declare kickBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.headImg, () => RoleDetailUI.doOpenOther(this.data.roleId));
    this.bindTap(this.appointBtn, () => this.appoint());
    this.bindTap(this.handOverBtn, () => this.ask('guild_appoint_tip', (roleId) => this.reqAppoint(roleId, GuildTitle_Chairman)));
    this.bindTap(this.kickBtn, () => this.ask('guild_kick_tip', (roleId) => this.requestOnce(Net.NetMsg_GUILD_KickOffGuildMember, { roleId })));
  }
  override dataChanged(): void {
    const { name, career, lv, fighting, title, contribute } = this.data;
    fillRole(this, { name, career, lv, fc: fighting }, { fc: 'short' });
    this.titleLabel.text = GuildUtil.titleStr(title);
    this.contributeLabel.text = String(contribute);
    showPresence(this.onlineLabel, this.data.lastOnlineDate, SN.GS('guild_away'));
    this.refreshOffice();
  }
  private refreshOffice(): void {
    const own = GuildTmpMgr.ins().getSelfMemberTitle();
    // The player's own row offers none of the three buttons.
    const other = !sameId(this.data.roleId, RoleMgr.ins().getRoleId());
    const { title } = this.data;
    this.appointBtn.visible = this.handOverBtn.visible = other && own === GuildTitle_Chairman;
    // A chairman may expel anyone else, a deputy just ordinary members, so a deputy sees no button
    // beside the chairman or another deputy.
    this.kickBtn.visible = other && (own === GuildTitle_Chairman || (own === GuildTitle_ViceChairman && title === GuildTitle_Normal));
    this.appointBtn.label = SN.GS(title === GuildTitle_ViceChairman ? 'guild_dismiss' : 'guild_appoint');
  }

  private appoint(): void {
    const { roleId, title } = this.data;
    // Dismissal comes before the limit is checked, so it works even when the deputies' posts are
    // full.
    if (title === GuildTitle_ViceChairman) return this.reqAppoint(roleId, GuildTitle_Normal);
    if (GuildTmpMgr.ins().getViceChairmanCnt() >= MAX_VICECHAIRMAN_CNT) return SN.AMTK('guild_vicechairman_full');
    this.reqAppoint(roleId, GuildTitle_ViceChairman);
  }
  private reqAppoint(roleId: number, title: number): void {
    this.requestOnce(Net.NetMsg_GUILD_AppointMember, { roleId, title });
  }
  private ask(key: string, confirmed: (roleId: number) => void): void {
    // Read before the question opens, so the answer concerns the member named in it even if the
    // row has since been given other data.
    const { roleId, name } = this.data;
    // The replacement is a function so that a dollar sign in a name is not read as a replacement
    // pattern; escaping keeps markup in the name from taking effect.
    confirm({ msg: SN.GS(key).replace('NAME', () => escapeText(name)), confirmFunc: () => confirmed(roleId) });
  }
}
