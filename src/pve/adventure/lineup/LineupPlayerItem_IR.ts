import type { LineupRun } from './LineupRun';
import { UnitRow } from './UnitRow';

export interface OpponentUnit {
  typeId: number;
  gameObjectType: number;
  /** Its place among those of its kind. */
  index: number;
}
/** A unit of the other player. */
export abstract class LineupPlayerItem_IR extends UnitRow<OpponentUnit> {
  protected abstract readonly run: LineupRun;

  protected drawUnit(): void {
    const { gameObjectType, typeId, index } = this.data;
    this.run.fillSlot(this, gameObjectType, typeId, true, index, false);
  }
}
