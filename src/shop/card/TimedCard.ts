import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { DotEvent_MOLCardReward } from '../../ids/dotEvents';

interface CardRecord {
  /** Server seconds, 0 for a card that was never bought. */
  expirationTime: number;
  /** Today's gold is drawn. */
  isCurDayGoldRcd: boolean;
}

/** A card that ends: as the server last told it, whole. */
export abstract class TimedCard<Told extends CardRecord = CardRecord> {
  protected record?: Told;
  private ran = false;

  init(record: Told): void {
    this.record = record;
  }
  clear(): void {
    this.record = undefined;
  }
  /** Server seconds. */
  getExpirationTime(): number {
    return this.record?.expirationTime ?? 0;
  }
  isCurDayGoldRcd(): boolean {
    return this.record?.isCurDayGoldRcd ?? false;
  }
  /** A card ends without a word from the server, and its badge with it. */
  update_1s(_dt: number): void {
    const { runs } = this;
    if (this.ran && !runs) DotMgr.ins().triggerDotEvent(DotEvent_MOLCardReward);
    this.ran = runs;
  }
  protected get runs(): boolean {
    return this.getExpirationTime() > NetTimer.ins().getServerTime();
  }
}
