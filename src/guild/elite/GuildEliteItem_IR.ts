/*
 * Draws one post of the guild's elite with its members, and opens the list in which an officer
 * changes them. The same row serves two panels, and the truce flag in its data decides which
 * states of the contest allow a change. A tap turns the officer's rank, the state and that flag
 * into either a refusal text or the opening of the list, which receives the flag in turn.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { Panel_GuildEliteMemListUI } from '../../ids/panels';
import type { Button, Image, Parts } from '../../platform/ui/controls';
import { GuildTmpMgr } from '../GuildTmpMgr';
import type { EliteMemberCell } from './EliteMemberCell';
import { State_Ended, State_Final, State_Opening, State_Rounds, State_Truce } from './eliteStates';
import { GuildEliteCfg } from './GuildEliteCfg';
import { GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteMemberTypeList, GuildEliteUtil } from './GuildEliteUtil';

export interface EliteRow {
  memberType: number;
  /** The row stands on the panel that opens between the rounds and the final. */
  isInTruce?: boolean;
}
export const eliteRows = (isInTruce?: true): EliteRow[] => GuildEliteMemberTypeList.map((memberType) => ({ memberType, isInTruce }));

/** Why the members can't be changed now, as the key of a text. */
function refusal(state: number, isInTruce: boolean): string {
  // On the truce panel a single state allows changes; all others are refused with the same text.
  if (isInTruce) return state === State_Truce ? '' : 'guild_elite_canchange_member_tip1';
  if (state === State_Ended || !state) return 'guild_elite_reset_tip';
  // A state that reaches this line and isn't in the list gives an empty string, which the tap
  // handler takes as permission.
  return [State_Opening, State_Rounds, State_Final].includes(state) ? 'guild_elite_open_can_not_change_member' : '';
}

/** Who is appointed to one of the posts of a guild's elite. */
export class GuildEliteItem_IR extends PanelRow<EliteRow> {
  declare typeImg: Image;
  declare memberCompList: Parts<EliteMemberCell>;
  declare appointBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.appointBtn, () => this.onAppointBtnTab());
  }
  override dataChanged(): void {
    const { memberType } = this.data;
    const members = GuildEliteMgr.ins().getInfoByMemberType(memberType);
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
    this.memberCompList.forEach((cell, i) => {
      // The number of places depends on the post: the cell at i = 2 is hidden for
      // Member_Alternate, which has 2 places, and visible for other posts, which have 3. A visible
      // place without a member is drawn empty.
      cell.visible = i < GuildEliteCfg.placesOf(memberType);
      cell.show(members[i]);
    });
  }
  private onAppointBtnTab(): void {
    const { memberType, isInTruce = false } = this.data;
    // Rank comes first: somebody who is no officer gets the same text in every state.
    const why = GuildTmpMgr.ins().isOfficer() ? refusal(GuildEliteMgr.ins().getState(), isInTruce) : 'guild_elite_click_tip';
    if (why) SN.AMTK(why);
    else openPanel(Panel_GuildEliteMemListUI, { memberType, isInTruce });
  }
}
