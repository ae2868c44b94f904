/*
 * Lists the roles that the player may propose to and announces the chosen one by a local message,
 * on which this panel closes. The list is requested on opening and again after news of friends;
 * the answer is stored in MarryMgr, from where showTargets sorts it into the rows. Either the list
 * or the hint with a link to recommended friends is visible, never both.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { fillRole } from '../../common/rank/person';
import { LocalMsg_MARRY_SelProposalTar } from '../../ids/localMessages';
import { NetMsg_FRIEND_onBuddyUpdateNty, NetMsg_MARRY_ProposalTarList } from '../../ids/netMessages';
import { Panel_FriendUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { Tab_Recommend } from '../friend/FriendUI';
import { MarryMgr, type ProposalTarInfo } from './MarryMgr';

/** Milliseconds in which the news of several friends ask for the list only once. */
const NEWS_DELAY = 300;
/** Added to the place in the list, so that who can't marry now comes behind who can, and all who are away come last. */
const NO_REMAINDER = 10_000;
const OFFLINE = 100_000;

/** Whom the player may ask: who follows him and is followed. */
export class ProposalTarListUI extends PanelUILayer {
  readonly pskinName = 'proposalTarListUISkin';
  declare bgComp: BgComp;
  declare listGrp: Group;
  declare tarScroller: Scroller;
  /** Shown in place of an empty list. */
  declare attentionGrp: Group;
  declare attentionLabel: Label;
  private readonly targets = new ArrayCollection<ProposalTarInfo>();
  private isWaiting = false;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.attentionLabel, () => openPanel(Panel_FriendUI, { tabType: Tab_Recommend }), false);
    this.bindList(this.tarScroller, { dp: this.targets, ir: ProposalTarItem_IR, irsn: 'proposaltar_item01' });
    // Both stay hidden until the first answer, so the hint for an empty list doesn't flash up
    // while the list is still on its way.
    this.listGrp.visible = this.attentionGrp.visible = false;
    this.ask();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_FRIEND_onBuddyUpdateNty, () => this.askSoon());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MARRY_SelProposalTar, () => this.close());
  }
  private ask(): void {
    this.requestMsg(NetMsg_MARRY_ProposalTarList, undefined, () => this.showTargets());
  }
  /**
   * The first news starts the delay and further news within it is dropped, since the one request
   * covers it too. The flag falls before the request goes out, so news that comes later starts a
   * new delay.
   */
  private askSoon(): void {
    if (this.isWaiting) return;
    this.isWaiting = true;
    this.after(NEWS_DELAY, () => {
      this.isWaiting = false;
      this.ask();
    });
  }
  private showTargets(): void {
    const infos = MarryMgr.ins().getProposalTarInfos();
    // Remembers where each entry stood, so that entries of the same standing keep the order in
    // which they were received.
    const places = new Map(infos.map((info, i) => [info, i]));
    this.listGrp.visible = infos.length > 0;
    this.attentionGrp.visible = infos.length === 0;
    // For example, place 3 gives 3 if online and free to marry, 10,003 with no marriage left,
    // 100,003 if offline and 110,003 if both. The groups stay apart as long as the list has fewer
    // than 10,000 entries.
    this.targets.source = sortBy(infos, (info) => {
      const { baseInfo, marryRemainder } = info;
      return places.get(info)! + (marryRemainder ? 0 : NO_REMAINDER) + (baseInfo?.online ? 0 : OFFLINE);
    });
  }
}

export class ProposalTarItem_IR extends PanelRow<ProposalTarInfo> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare selBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.selBtn, () => this.choose(), false);
  }
  override dataChanged(): void {
    const { baseInfo } = this.data;
    if (baseInfo) fillRole(this, { ...baseInfo, fc: baseInfo.fighting }, { fc: 'short' });
  }
  /**
   * Being offline is reported first, even if no marriage is left either. The whole entry travels
   * with the message, so the listener needs no second lookup.
   */
  private choose(): void {
    const { baseInfo, marryRemainder } = this.data;
    if (!baseInfo?.online) SN.AMTK('marry_proposal_tar_offline');
    else if (!marryRemainder) SN.AMTK('marry_proposal_tar_no_remainder');
    else SN.DLM(LocalMsg_MARRY_SelProposalTar, { info: this.data });
  }
}
