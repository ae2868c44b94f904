/*
 * Draws the page of a festival's red packets and the row for each of them. A refresh asks the
 * manager for new entries and puts them into the collection behind the list. Taps in a row only
 * send requests: opening a packet changes its row once a push has altered the manager's counts,
 * and looking into one opens the tip with the reply.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_FestivalRedPacket } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Panel_FestivalRedPacketInfoTipUI } from '../../../ids/panels';
import { ArrayCollection, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { FestivalRedPacketCfg } from './FestivalRedPacketCfg';
import { FestivalRedPacketMgr, type RedPacketEntry } from './FestivalRedPacketMgr';
import { isThanksgiving } from './looks';

export class FestivalRedPacketItem extends PanelRow<RedPacketEntry> {
  declare robGrp: Group;
  declare noRobGrp: Group;
  declare lookGrp: Group;
  declare ganenRob: Image;
  declare ganenNorob: Image;
  declare tianjiangRob: Image;
  declare tianjiangNorob: Image;
  declare moneyLabel: Label;
  declare moneyIcon: Image;
  declare robDescLabel: Label;
  declare noRobDescLabel: Label;
  declare stateLabel: Label;

  protected override onUIComplete(): void {
    // The pictures and labels inside take no taps of their own, so a tap on them counts as one on
    // the group.
    this.robGrp.touchChildren = this.lookGrp.touchChildren = false;
    // The id is read at the tap and not when binding, since the row gets its data separately and
    // may be given another entry. Two quick taps send one request.
    this.bindTap(this.robGrp, () => this.requestOnce(Net.NetMsg_FESTIVALREDPACKET_Rob, { id: this.data.id }));
    // The panel opens only when the reply is there, because the reply itself is the panel's data.
    this.bindTap(this.lookGrp, () =>
      this.requestOnce(Net.NetMsg_FESTIVALREDPACKET_Look, { id: this.data.id }, (reply) => openPanel(Panel_FestivalRedPacketInfoTipUI, reply)),
    );
  }
  override dataChanged(): void {
    const { id, canRob, moneyStr, moneyIcon, stateStr } = this.data;
    const thanks = isThanksgiving(Activity_FestivalRedPacket);
    // Two choices that don't depend on each other: the plan picks the pictures, and canRob picks
    // the group. Each is set both on and off, so nothing stays from the entry shown before.
    show(thanks, this.ganenRob, this.ganenNorob);
    show(!thanks, this.tianjiangRob, this.tianjiangNorob);
    show(canRob, this.robGrp);
    show(!canRob, this.noRobGrp);
    this.moneyLabel.text = moneyStr;
    this.moneyIcon.source = moneyIcon;
    this.robDescLabel.text = this.noRobDescLabel.text = FestivalRedPacketCfg.ins().getDesc(id);
    this.stateLabel.text = stateStr;
  }
}

/** The red packets of the day. */
export class SubFestivalRedPacketUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subFestivalRedPacketUISkin';
  /**
   * The announcement matters here as well, though it doesn't change the list: the first one of a
   * new day clears the counts of shares taken, and those decide which rows can be opened.
   */
  protected override readonly redrawsOn = [Net.NetMsg_FESTIVALREDPACKET_festivalRedPacketDispatch, Net.NetMsg_FESTIVALREDPACKET_Nty30595];
  declare redPacketList: Scroller;
  declare tipLabel: Label;
  declare noRedBagTipLabel: Label;
  declare leftTimeLab: Label;
  /**
   * Field initialisers run right after the parent's constructor, so the data must be set by then.
   * Without data, or with an id of 0, the festival's red packet activity is used.
   */
  private readonly activity = act(this.data?.activityId || Activity_FestivalRedPacket);
  /**
   * One collection serves the page for good: the list is bound to it once, and a refresh swaps its
   * contents. Assigning a new collection here would leave the list bound to the old one.
   */
  private readonly packets = new ArrayCollection<RedPacketEntry>();

  protected override initCommon(): void {
    const layout = new VerticalLayout({ gap: 6, paddingTop: 2 });
    this.bindList(this.redPacketList, { dp: this.packets, ir: FestivalRedPacketItem, irsn: 'festival_redpacket_item', layout });
    this.tipLabel.text = SN.GS('festival_redpacket_tip_2');
  }
  protected override refresh(): void {
    const packets = FestivalRedPacketMgr.ins().getRedPacketList();
    this.packets.replaceAll(packets);
    this.noRedBagTipLabel.visible = packets.length === 0;
    // The seconds are rounded down for the text, so 59.9 is told as 59.
    this.countdown(this.leftTimeLab, this.activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
}
