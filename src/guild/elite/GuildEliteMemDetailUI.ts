/*
 * Shows the elite members of one guild, the strongest first. The panel takes the guild from its
 * opening data, asks the server for that guild's members and fills the list when the push with
 * them arrives. Nothing is kept in GuildEliteMgr by this panel; the rows live only in its own
 * collection.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { fillRole, serverName } from '../../common/rank/person';
import { sameId } from '../../engine/ids';
import { NetMsg_GUILD_GuildEliteMemDetail, NetMsg_GUILD_onGuildEliteLookBattleNty } from '../../ids/netMessages';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { Look_Members } from './eliteStates';
import type { EliteMember } from './GuildEliteMgr';

interface DetailRow {
  member: EliteMember;
}

/** The elite of one of the guilds that take part. */
export class GuildEliteMemDetailUI extends PanelUILayer<{ guildId: number; guildName: string }> {
  readonly pskinName = 'guildEliteMemDetailUISkin';
  declare bgComp: BgComp;
  declare guildLabel: Label;
  declare memberScroller: Scroller;
  private readonly rows = new ArrayCollection<DetailRow>();

  protected override initCommon(): void {
    const { guildId, guildName } = this.data;
    this.bindFrame(this.bgComp);
    // The title needs only the opening data, so it stands before the members have come.
    this.guildLabel.text = serverName(guildName, guildId);
    const layout = new TileLayout({ horizontalGap: 2, verticalGap: 2, requestedColumnCount: 2 });
    this.bindList(this.memberScroller, { dp: this.rows, ir: GuildEliteMemberDetailItem_IR, irsn: 'guildelite_member_item02', layout });
    this.requestMsg(NetMsg_GUILD_GuildEliteMemDetail, { lookType: Look_Members, guildId });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildEliteLookBattleNty, ({ lookType, guildId, members }) => {
      // The same push also brings battles and the members of other guilds, so both the type and
      // the guild must match; otherwise a foreign answer would replace this list.
      if (lookType === Look_Members && sameId(guildId, this.data.guildId))
        this.rows.replaceAll(sortBy(members, ({ fc }) => -fc).map((member) => ({ member })));
    });
  }
}

export class GuildEliteMemberDetailItem_IR extends PanelRow<DetailRow> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;

  protected override onUIComplete(): void {
    // The member is looked up at the tap, so a row that has been given other data opens the right
    // role.
    this.bindTap(this.headImg, () => RoleDetailUI.doOpenOther(this.data.member.roleId));
  }
  override dataChanged(): void {
    const { name, lv, fc, career } = this.data.member;
    fillRole(this, { name, lv, fc, career }, { fc: 'short' });
  }
}
