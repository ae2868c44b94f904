/*
 * Lets an officer tick guild members for one post of the elite and saves the choice as a whole.
 * The ticks are kept in GuildEliteMgr, not in the rows: the panel fills them from the present
 * holders of the post, the rows read and change them, and saving sends what is there. Once the
 * elite is fixed, only roles that already have a post are listed, and the post can't be left with
 * fewer members than before.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { fillRole } from '../../common/rank/person';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_EQUIP_SELEQUIPCHANGE } from '../../ids/localMessages';
import { NetMsg_GUILD_GuildEliteAppoint } from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { type GuildMember, GuildTmpMgr } from '../GuildTmpMgr';
import { showPresence } from '../presence';
import { GuildEliteCfg } from './GuildEliteCfg';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteUtil, Member_Alternate } from './GuildEliteUtil';

interface MemberRow {
  member: GuildMember;
  memberType: number;
}

// the order: who has this post, who has another one, and then the others, each by fighting capacity
const OF_THIS_TYPE = 1e10;
const OF_OTHER_TYPE = 1e8;
/**
 * Scales fighting capacity down so that it orders roles only within a group. The groups stay apart
 * as long as fighting / FC_UNIT is below OF_OTHER_TYPE, that is, for fighting under 1e13.
 */
const FC_UNIT = 100_000;

/** The members of the guild, to be ticked for one of the elite's posts. */
export class GuildEliteMemListUI extends PanelUILayer<{ memberType: number; isInTruce?: boolean }> {
  readonly pskinName = 'guildEliteMemListUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare memberScroller: Scroller;
  declare saveBtn: Button;
  private readonly rows = new ArrayCollection<MemberRow>();

  protected override initCommon(): void {
    const { memberType } = this.data;
    this.bindFrame(this.bgComp);
    this.bindTap(this.saveBtn, () => this.onSaveBtnTab());
    this.titleLabel.text = UIUtil.getTitleStr(GuildEliteUtil.memberTypeToTitleStr(memberType));
    // This must come before the rows are filled, because each row takes its tick from the manager.
    // It also drops ticks left from an earlier opening of the list.
    GuildEliteMgr.ins().initMemberSelIds(this.appointed().map(({ roleId }) => roleId));
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.memberScroller, { dp: this.rows, ir: GuildEliteMemberItem_IR, irsn: 'guildelite_member_item01', layout });
    this.rows.replaceAll(this.listed().map((member) => ({ member, memberType })));
  }
  private appointed(): ReturnType<GuildEliteMgr['getInfoByMemberType']> {
    return GuildEliteMgr.ins().getInfoByMemberType(this.data.memberType);
  }
  /** The elite is fixed: its members can only change their posts. */
  private get isFixed(): boolean {
    return !!this.data.isInTruce || GuildEliteMgr.ins().isEnroll();
  }
  private listed(): GuildMember[] {
    const all = GuildTmpMgr.ins().getAllMembers();
    // Holders of any post are listed, not only those of this one, so that members can still trade
    // places.
    const free = this.isFixed ? all.filter(({ roleId }) => GuildEliteMgr.ins().isAppoint(roleId)) : all;
    return sortBy(free, (member) => -this.weight(member));
  }
  private weight({ roleId, fighting }: GuildMember): number {
    const mgr = GuildEliteMgr.ins();
    const type = mgr.getAppointType(roleId);
    // With a fighting value of 5,000,000, which adds 50, a holder of this post weighs 1e10 + 50, a
    // holder of another post of type 2 weighs 8e8 + 50, and a role without a post just 50. Among
    // other posts, the lower type comes first.
    const post = mgr.isAppointInOther(roleId, this.data.memberType) ? OF_OTHER_TYPE * (10 - type) : OF_THIS_TYPE;
    return fighting / FC_UNIT + (type ? post : 0);
  }

  private onSaveBtnTab(): void {
    const memberIds = GuildEliteMgr.ins().getMemberSelIds();
    // In a fixed elite, 3 appointed and 2 ticked is refused, while 3 others in their place may be
    // sent. Before that, fewer ticks or none at all are accepted here.
    if (this.isFixed && this.appointed().length > memberIds.length) return SN.AMTK('guild_elite_can_not_change_member_tip');
    // The panel closes only in the callback of the request, so the ticks stay on screen until
    // then.
    this.requestOnce(NetMsg_GUILD_GuildEliteAppoint, { memberType: this.data.memberType, memberIds }, () => {
      this.close();
      SN.AMTK('guild_elite_appoint_success');
    });
  }
}

export class GuildEliteMemberItem_IR extends PanelRow<MemberRow> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare loginLabel: Label;
  declare check: CheckBox;
  declare typeImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.headImg, () => RoleDetailUI.doOpenOther(this.data.member.roleId));
    this.check.on(Ev_Change, () => this.onCheck());
  }
  override dataChanged(): void {
    const { roleId, name, career, lv, fighting: fc, lastOnlineDate } = this.data.member;
    fillRole(this, { name, career, lv, fc }, { fc: 'short' });
    showPresence(this.loginLabel, lastOnlineDate);
    // The tick comes from the manager, since the box may still show that of the member drawn here
    // before.
    this.check.selected = GuildEliteMgr.ins().isInMemberSelIds(roleId);
    this.typeImg.visible = GuildEliteMgr.ins().isAppoint(roleId);
    // The type is 0 for a role without a post; the line above hides the picture in that case.
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(GuildEliteMgr.ins().getAppointType(roleId));
  }
  private onCheck(): void {
    const { member, memberType } = this.data;
    const mgr = GuildEliteMgr.ins();
    if (!this.check.selected) return mgr.delMemberSelId(member.roleId);
    // The new tick isn't counted yet, hence >= and not >. For Member_Alternate with 2 selected, 2
    // >= 2 holds and a third is turned down.
    if (mgr.getSelCount() >= GuildEliteCfg.placesOf(memberType)) {
      // The box has already changed when this handler runs, so it is set back by hand; the manager
      // never learns of the refused role.
      this.check.selected = false;
      return SN.AMTK(memberType === Member_Alternate ? 'guild_elite_substitution_tip' : 'guild_elite_member_tip');
    }
    mgr.addMemberSelId(member.roleId);
    SN.DLM(LocalMsg_EQUIP_SELEQUIPCHANGE);
  }
}
