import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { LocalMsg_FESTIVALREDPACKET_Clear } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { openRedPacket } from '../../base/openRedPacket';
import { RedPacket_Festival } from '../../misc/redPacket/RedPacketUtil';
import { FestivalRedPacketCfg } from './FestivalRedPacketCfg';

export interface RedPacketEntry {
  id: number;
  canRob: boolean;
  isReceived: boolean;
  moneyIcon: string;
  moneyStr: string;
  /** Why it can't be opened; empty while it can. */
  stateStr: string;
  order: number;
}
/** Larger amounts are told in units of ten thousand. */
const LONG = 100_000;
const WAN = 10_000;
/** Sort weights: open packets first, then those of which the player had a share. */
const FIRST = { open: 10_000, received: 1000 };

const amountText = (money: number): string => (money > LONG ? Math.floor(money / WAN) + SN.GS('wan') : String(money));

/** Money that the server hands out at set times of a festival's day; the quickest players share it. */
export class FestivalRedPacketMgr {
  static ins = singleState(() => new FestivalRedPacketMgr());
  private redPacketList: readonly number[] = [];
  /** Packet to the shares that are gone. */
  private redPacketInfos = new Map<number, number>();
  private receivedRedPacketIds: readonly number[] = [];
  /** The packets that were announced on this day. */
  private redPacketList2 = new Set<number>();
  private day = 0;
  /** Packets that have not flown over the screen yet. */
  private dispatchRedPacketList: number[] = [];

  clear(): void {
    this.redPacketList = this.receivedRedPacketIds = [];
    this.redPacketInfos.clear();
    this.redPacketList2.clear();
    this.dispatchRedPacketList = [];
    this.day = 0;
  }
  /** Begins a new day: the same packets come again, full and not announced yet. The list itself always comes whole. */
  private startDay(): void {
    const today = NetTimer.ins().getTotayZeroPointServerTime();
    if (today === this.day) return;
    this.day = today;
    this.redPacketInfos.clear();
    this.redPacketList2.clear();
  }
  updateRedPacketList({ redPacketTypeList }: Pick<Messages['FestivalRedPacketDispatchNty'], 'redPacketTypeList'>): void {
    this.startDay();
    this.dispatchRedPacketList.push(...redPacketTypeList.filter((id) => !this.redPacketList2.has(id)));
    for (const id of redPacketTypeList) this.redPacketList2.add(id);
  }
  updateRedPacketInfos({ receivedCnt, receivedList, redPacketIdList }: Messages['Festivalredpacket30595Nty']): void {
    this.startDay();
    for (const { ck, cv } of receivedCnt) this.redPacketInfos.set(ck, cv);
    this.receivedRedPacketIds = receivedList;
    this.redPacketList = redPacketIdList;
  }
  /** The next packet that is to fly over the screen; 0 for none. */
  getOneNewRedPacketId(): number {
    return this.dispatchRedPacketList.shift() ?? 0;
  }

  getReceivedCnt = (id: number): number => this.redPacketInfos.get(id) ?? 0;
  /** The packet still has a share. */
  isCanRob = (id: number): boolean => FestivalRedPacketCfg.ins().getNum(id) > this.getReceivedCnt(id);
  isReceived = (id: number): boolean => this.receivedRedPacketIds.includes(id);
  isCanRobRedPacket = (): boolean => this.redPacketList.some((id) => !this.isReceived(id) && this.isCanRob(id));
  /** The packet may have been taken on its page, so it must not fly on, or set off later. */
  afterRob({ redPacketId, redPacketMoney }: Messages['FestivalredpacketRobRes']): void {
    this.dispatchRedPacketList = this.dispatchRedPacketList.filter((id) => id !== redPacketId);
    SN.DLM(LocalMsg_FESTIVALREDPACKET_Clear, { id: redPacketId });
    openRedPacket(redPacketMoney, RedPacket_Festival, FestivalRedPacketCfg.ins().getAttrType(redPacketId));
  }

  /** The packets in the order of the page, the latest first. */
  getRedPacketList(): RedPacketEntry[] {
    return this.redPacketList.map((id) => this.entryOf(id)).sort((a, b) => b.order - a.order);
  }
  private entryOf(id: number): RedPacketEntry {
    const cfg = FestivalRedPacketCfg.ins();
    const isReceived = this.isReceived(id);
    const canRob = !isReceived && this.isCanRob(id);
    const closed = SN.GS(isReceived ? 'festival_redpacket_tip_3' : 'festival_redpacket_tip_4');
    return {
      id,
      canRob,
      isReceived,
      moneyIcon: getAttrTypeImg(cfg.getAttrType(id)),
      moneyStr: SN.GS('festival_redpacket_tip_5').replace('PARAM1', amountText(cfg.getMoney(id))),
      stateStr: canRob ? '' : closed,
      order: id + cfg.getTimestamp(id) + (canRob ? FIRST.open : isReceived ? FIRST.received : 0),
    };
  }
}
