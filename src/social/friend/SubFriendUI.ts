import { FuncMgr } from '../../app/FuncMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { Func_JieBai } from '../../ids/functions';
import * as Net from '../../ids/netMessages';
import { Panel_FindFriendUI, Panel_JifenShopUI, Panel_SysDescUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { Tab_Friendship } from '../../shop/base/shopTabs';
import { FriendItem_IR, type FriendRow } from './FriendItem_IR';
import { type Buddy, Friend_Attention, Friend_Black, Friend_Fans, Friend_Recommend, FriendMgr } from './FriendMgr';
import { Gift_Receive, Gift_Send } from './FriendMsgHdlr';

const PAGE_SIZE = 5;
/** Sort weight that puts those who are online first: more than any fighting capacity. */
const ONLINE = 1e10;
const OFFLINE = 1000;

/** The parts above a list: a caption with a count, twice. */
interface Heading {
  gifts?: [caption: string, count: string];
  list: [caption: string, count: number | string];
}
const headings: Readonly<Record<number, (friends: FriendMgr, rows: number) => Heading>> = {
  [Friend_Attention]: (friends, rows) => ({
    gifts: ['friend_send_count', `${friends.getSendCount()}/${FriendMgr.MAX_SEND}`],
    list: ['friend_my_attention', `${rows}/${FriendMgr.MAX_ATTENTION}`],
  }),
  [Friend_Fans]: (friends, rows) => ({
    gifts: ['friend_receive_count', `${friends.getReceiveCount()}/${FriendMgr.MAX_RECEIVE}`],
    list: ['friend_my_fans', `${friends.getEachBuddyCount()}/${rows}`],
  }),
  [Friend_Black]: (_friends, rows) => ({ list: ['friend_my_blacklist', rows] }),
  [Friend_Recommend]: (friends) => ({
    list: ['friend_my_attention', `${friends.getAllBuddyInfo(Friend_Attention).length}/${FriendMgr.MAX_ATTENTION}`],
  }),
};

/** One list of the friend panel. */
export class SubFriendUI extends PanelUILayer<{ friendType: number }> {
  readonly pskinName = 'subFriendUISkin';
  declare friendScroller: Scroller;
  declare emptyLabel?: Label;
  declare giftCntTitleLabel: Label;
  declare giftCntLabel: Label;
  declare listCntTitleLabel: Label;
  declare listCntLabel: Label;
  declare pageLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare sendAllBtn: Button;
  declare receiveAllBtn: Button;
  declare findBtn: Button;
  declare refreshBtn: Button;
  declare shopBtn: Button;
  declare friendlinessBtn: Button;
  declare friendlinessLabel: Label;
  private readonly friendType = this.data.friendType;
  private readonly rows = new ArrayCollection<FriendRow>();
  private buddyInfos: readonly Buddy[] = [];
  /** From 0. */
  private page = 0;

  protected override initCommon(): void {
    this.bindList(this.friendScroller, { dp: this.rows, ir: FriendItem_IR, irsn: 'friend_item' });
    this.initButtons();
    if (this.friendType === Friend_Recommend) this.recommend();
  }
  private initButtons(): void {
    const own: [Button, number][] = [
      [this.sendAllBtn, Friend_Attention],
      [this.findBtn, Friend_Attention],
      [this.receiveAllBtn, Friend_Fans],
      [this.refreshBtn, Friend_Recommend],
    ];
    for (const [button, friendType] of own) button.visible = friendType === this.friendType;
    this.bindTap(this.sendAllBtn, () => this.giftAll(Gift_Send, 'friend_send_success'));
    this.bindTap(this.receiveAllBtn, () => this.giftAll(Gift_Receive, 'friend_receive_success'));
    this.bindPanel(this.findBtn, Panel_FindFriendUI);
    this.bindTap(this.refreshBtn, () => this.recommend());
    this.bindTap(this.preBtn, () => this.turnTo(this.page - 1));
    this.bindTap(this.nextBtn, () => this.turnTo(this.page + 1));
    this.bindTap(this.shopBtn, () => openPanel(Panel_JifenShopUI, { tabType: Tab_Friendship }), false);
    this.bindTap(this.friendlinessBtn, () => openPanel(Panel_SysDescUI, { key: 'friendliness_desc' }), false);
  }
  protected override regNetMsgHdlrs(): void {
    const { NetMsg_FRIEND_onBuddyOperate, NetMsg_FRIEND_onAddBuddyByName, NetMsg_FRIEND_onFriendValue } = Net;
    const replies = [NetMsg_FRIEND_onBuddyOperate, NetMsg_FRIEND_onAddBuddyByName, NetMsg_FRIEND_onFriendValue] as const;
    const pushes = [Net.NetMsg_FRIEND_onBuddyInfoNty, Net.NetMsg_FRIEND_onBuddyUpdateNty, Net.NetMsg_FRIEND_onRecviveValueNty] as const;
    const others = [Net.NetMsg_FRIEND_onGetRecommendFriendList, Net.NetMsg_FRIEND_onFriendlinessInfoNty] as const;
    for (const id of [...replies, ...pushes, ...others]) this.addNetMsgHdlr(id, () => this.refresh());
  }

  protected override refresh(): void {
    const friends = FriendMgr.ins();
    const { friendType } = this;
    const all = friendType === Friend_Recommend ? friends.getRecommendBuddyInfo() : friends.getAllBuddyInfo(friendType);
    this.buddyInfos = sortBy(all, ({ online, fighting }) => -((online === 1 ? ONLINE : OFFLINE) + fighting));
    this.page = Math.min(this.page, this.lastPage);
    const first = this.page * PAGE_SIZE;
    this.rows.source = this.buddyInfos.slice(first, first + PAGE_SIZE).map((buddyInfo) => ({ buddyInfo, friendType }));
    this.refreshDetail();
  }
  private get lastPage(): number {
    return Math.max(Math.ceil(this.buddyInfos.length / PAGE_SIZE) - 1, 0);
  }
  private turnTo(page: number): void {
    if (page < 0 || page > this.lastPage) return;
    this.page = page;
    this.refresh();
  }
  private refreshDetail(): void {
    const { length } = this.buddyInfos;
    show(!length, this.emptyLabel);
    const { gifts, list } = headings[this.friendType]!(FriendMgr.ins(), length);
    this.giftCntTitleLabel.visible = this.giftCntLabel.visible = !!gifts;
    if (gifts) {
      this.giftCntTitleLabel.text = SN.GS(gifts[0]);
      this.giftCntLabel.text = gifts[1];
    }
    this.listCntTitleLabel.text = SN.GS(list[0]);
    this.listCntLabel.text = length ? String(list[1]) : '0/0';
    this.pageLabel.text = `${this.page + 1}/${this.lastPage + 1}`;
    const hasFriendliness = [Friend_Attention, Friend_Fans].includes(this.friendType) && FuncMgr.ins().isFuncOpen(Func_JieBai);
    this.friendlinessBtn.visible = this.friendlinessLabel.visible = hasFriendliness;
  }

  private recommend(): void {
    this.requestMsg(Net.NetMsg_FRIEND_onGetRecommendFriendList, undefined);
  }
  private giftAll(type: number, success: string): void {
    this.requestOnce(Net.NetMsg_FRIEND_FriendValueAll, { type }, () => {
      this.refresh();
      SN.AMTK(success);
    });
  }
}
