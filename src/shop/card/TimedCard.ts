import { NetTimer } from '../../app/NetTimer';

interface CardRecord {
  /** Server seconds, 0 for a card that was never bought. */
  expirationTime: number;
  /** Today's gold is drawn. */
  isCurDayGoldRcd: boolean;
}

/** A card that ends: as the server last told it, whole. */
export abstract class TimedCard<Told extends CardRecord = CardRecord> {
  protected record?: Told;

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
  protected get runs(): boolean {
    return this.getExpirationTime() > NetTimer.ins().getServerTime();
  }
}
