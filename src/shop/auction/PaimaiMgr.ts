import { NetTimer } from '../../app/NetTimer';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { sameId } from '../../engine/ids';
import { LocalMsg_PAIMAI_ListChange } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type AuctionItem = Messages['AuctionItem'];

const nothing = () => ({ startTime: 0, endTime: 0, listInfo: [] as readonly AuctionItem[] });

/** When the auction runs, and what is bid on. */
export class PaimaiMgr {
  static ins = singleState(() => new PaimaiMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  /** Server seconds. */
  setAuctiontTime(startTime: number, endTime: number): void {
    this.fromServer.startTime = startTime;
    this.fromServer.endTime = endTime;
  }
  getEndTime(): number {
    return this.fromServer.endTime;
  }
  isOnOpenTime(): boolean {
    return this.fromServer.endTime > NetTimer.ins().getServerTime();
  }

  /** Stores items: while an auction runs, news of those that are known; after it the items of the next one. */
  setListInfo(items: readonly AuctionItem[]): void {
    const held = this.fromServer.listInfo;
    const newsOf = (item: AuctionItem): AuctionItem => items.find(({ auctionItemId }) => sameId(auctionItemId, item.auctionItemId)) ?? item;
    this.fromServer.listInfo = held.every(isOver) ? [...items] : held.map(newsOf);
    LocalMsgDispatcher.ins().dispatchMsg(LocalMsg_PAIMAI_ListChange, this.fromServer.listInfo);
  }
  getListInfo(): readonly AuctionItem[] {
    return this.fromServer.listInfo;
  }
}
const isOver = ({ isDue, endTime }: AuctionItem): boolean => isDue || endTime <= NetTimer.ins().getServerTime();
