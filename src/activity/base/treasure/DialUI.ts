import type { Place } from '../draw/WheelBaseUI';
import { ResidentWheelUI } from './ResidentWheelUI';

const LARGE = [1, 4, 7, 10];

/** One of the dials of the gods: four of its prizes are larger than the others. */
export abstract class DialUI extends ResidentWheelUI {
  protected override readonly frameSize = (slot: number): number => (LARGE.includes(slot) ? 158 : 105);
  protected override readonly lightScale = (): number => 1.5;
  /** The places of the dial, whose prizes are shown without their counts. */
  protected override get places(): Place[] {
    return super.places.map(({ reward: [itemId = 0], light }) => ({ reward: [itemId, 0], light }));
  }
}
