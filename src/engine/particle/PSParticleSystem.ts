import { Widget } from '../../platform/ui/Widget';

/** A particle system from the pool; it plays while it is on the stage. pending: units */
export class PSParticleSystem extends Widget {
  setCycle(_flag: boolean): void {}
  getCycleTotalTime(): number {
    return 0;
  }
  setScaleTime(_factor: number): void {}
  setSkipTime(_seconds: number): void {}
  setEnable(_flag: boolean): void {}
  reset(): void {}
  update(_seconds: number): void {}
}
