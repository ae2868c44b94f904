/*
 * Keeps the latest record of the card for life and answers from it. Before the first record, and
 * after `clear`, all three flags are false.
 */
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

const nothing = (): Messages['WelfareLifeLongCardNty'] => ({ bought: false, received: false, ActiveGift: false });

/** The card for life. */
export class FuliLifeLongCardMgr {
  static ins = singleState(() => new FuliLifeLongCardMgr());
  private record = nothing();

  initLifeLongCardInfo(record: Messages['WelfareLifeLongCardNty']): void {
    this.record = record;
  }
  clear(): void {
    this.record = nothing();
  }
  hasLifeLongCard(): boolean {
    return this.record.bought;
  }
  /** Today's gold is drawn. */
  isGoldReceived(): boolean {
    return this.record.received;
  }
  /** The gift of the activation is taken. */
  hasDrawGift(): boolean {
    return this.record.ActiveGift;
  }
  /**
   * Changes a copy, so the message object that was handed in stays as it was; the next full record
   * replaces this flag too.
   */
  setHasDrawGift(taken: boolean): void {
    this.record = { ...this.record, ActiveGift: taken };
  }
}
