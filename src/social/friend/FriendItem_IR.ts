/*
 * Shows one role of a friend list with the one action that is possible for it now. A table gives
 * the possible actions for each kind of list; the first whose condition holds labels the button
 * and decides the request that a tap sends. If none holds, a text takes the button's place. The
 * conditions ask the friend manager's current state, so the same row can offer something else
 * later.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { fillRole } from '../../common/rank/person';
import { GREEN_COLOR1, GREY_COLOR1 } from '../../common/uiColors';
import { sameId } from '../../engine/ids';
import { Func_JieBai } from '../../ids/functions';
import { NetMsg_FRIEND_onBuddyOperate, NetMsg_FRIEND_onFriendValue } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { RoleDetailUI } from '../../role/RoleDetailUI';
import { JieBaiMgr } from '../jiebai/JieBaiMgr';
import { type Buddy, Friend_Attention, Friend_Black, Friend_Fans, Friend_Recommend, FriendMgr } from './FriendMgr';
import { Buddy_Follow, Buddy_Unblock, Gift_Receive, Gift_Send } from './FriendMsgHdlr';

export interface FriendRow {
  buddyInfo: Buddy;
  friendType: number;
}
/** What the player can do with a role of a list; the first that is possible is offered. */
interface Way {
  label: string;
  can: (buddy: Buddy) => boolean;
  /**
   * The request that carries `type`; the two belong together, as relations and gifts are separate
   * messages.
   */
  id: typeof NetMsg_FRIEND_onBuddyOperate | typeof NetMsg_FRIEND_onFriendValue;
  type: number;
}
/**
 * Shared by two lists and compared by identity in `act`, so a copy of it in a list would skip the
 * blacklist check.
 */
const follow: Way = { label: 'friend_follow', can: (buddy) => !buddy.isAttention, id: NetMsg_FRIEND_onBuddyOperate, type: Buddy_Follow };
/**
 * Order is priority. A fan's waiting gift comes before following him; once 10 gifts were taken
 * today, `canReceive` is false and following is offered instead, if he is not followed yet.
 */
const ways: Readonly<Record<number, readonly Way[]>> = {
  [Friend_Attention]: [
    { label: 'friend_send', can: ({ id }) => !FriendMgr.ins().isInSendList(id), id: NetMsg_FRIEND_onFriendValue, type: Gift_Send },
  ],
  [Friend_Fans]: [
    { label: 'friend_receive', can: ({ id }) => FriendMgr.ins().canReceive(id), id: NetMsg_FRIEND_onFriendValue, type: Gift_Receive },
    follow,
  ],
  [Friend_Black]: [{ label: 'friend_unblock', can: () => true, id: NetMsg_FRIEND_onBuddyOperate, type: Buddy_Unblock }],
  [Friend_Recommend]: [follow],
};

/**
 * The blacklist has no text, because unblocking can always be done.
 */
const doneTexts: Readonly<Record<number, string | undefined>> = {
  [Friend_Attention]: 'friend_sent',
  [Friend_Fans]: 'friend_each',
  [Friend_Recommend]: 'friend_followed',
};

/** A role of the friend lists. */
export class FriendItem_IR extends PanelRow<FriendRow> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare onlineLabel: Label;
  declare friendlinessLabel: Label;
  declare actBtn: Button;
  /** Says that nothing is left to do with the role. */
  declare doneLabel: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.headImg, () => RoleDetailUI.doOpen(this.data.buddyInfo.id));
    this.bindTap(this.actBtn, () => this.act());
  }
  /**
   * Worked out at every read; undefined if nothing is possible or the list is unknown.
   */
  private get way(): Way | undefined {
    const { friendType, buddyInfo } = this.data;
    return ways[friendType]?.find(({ can }) => can(buddyInfo));
  }

  override dataChanged(): void {
    const { buddyInfo, friendType } = this.data;
    const { name, career, lv, fighting, online } = buddyInfo;
    // Read once, so that button, label and text agree.
    const { way } = this;
    fillRole(this, { name, career, lv, fc: fighting }, { lv: 'Lv.' });
    this.onlineLabel.text = SN.GS(online === 1 ? 'online' : 'offline');
    this.onlineLabel.textColor = online === 1 ? GREEN_COLOR1 : GREY_COLOR1;
    this.friendlinessLabel.text = friendType === Friend_Attention || friendType === Friend_Fans ? this.getFriendliness() : '';
    this.actBtn.visible = !!way;
    this.doneLabel.text = way ? '' : SN.GS(doneTexts[friendType] ?? '');
    if (way) this.actBtn.label = SN.GS(way.label);
  }
  /**
   * Empty while the function is closed, but 0 for a role without a record.
   */
  private getFriendliness(): string {
    if (!FuncMgr.ins().isFuncOpen(Func_JieBai)) return '';
    const known = JieBaiMgr.ins().getFriendlinessInfo();
    return SN.GS('friend_friendliness') + (known.find(({ ck }) => sameId(ck, this.data.buddyInfo.id))?.cv ?? 0);
  }
  private act(): void {
    // Chosen again at the tap, so it may differ from the label drawn earlier; if nothing is left,
    // nothing is sent.
    const { way } = this;
    const { id, isBlack } = this.data.buddyInfo;
    if (way === follow && isBlack) SN.AMTK('friend_in_your_blacklist');
    else if (way) this.requestOnce(way.id, { id, type: way.type });
  }
}
