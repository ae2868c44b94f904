import { BaseParam } from '../BaseParam';
import { BarsLayer } from './BarsLayer';

/** How far a bar goes by itself. */
const CREEP_END = 80;

/** The bars run after their targets. */
export class LoadingLayer extends BarsLayer {
  /** Percent a second, once the role is in the world and before. */
  static readonly PROGRESS_SPEED1 = 300;
  static readonly PROGRESS_SPEED2 = 300;
  static readonly PROGRESS_SPEED1_SLOW = 20;
  static readonly PROGRESS_SPEED2_SLOW = 20;
  protected tar_percent1 = 0;
  protected tar_percent2 = 0;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.loading2Bar.visible = false;
  }

  setTarProgress1(percent: number): void {
    this.tar_percent1 = percent;
  }
  setTarProgress2(percent: number): void {
    this.tar_percent2 = percent;
  }
  update(dt: number): void {
    const fast = BaseParam.ENTER_MAIN_SCENE;
    this.cur_percent1 = advance(this.cur_percent1, this.tar_percent1, dt * (fast ? LoadingLayer.PROGRESS_SPEED1 : LoadingLayer.PROGRESS_SPEED1_SLOW));
    this.cur_percent2 = advance(this.cur_percent2, this.tar_percent2, dt * (fast ? LoadingLayer.PROGRESS_SPEED2 : LoadingLayer.PROGRESS_SPEED2_SLOW));
    this.refreshCurProgress1();
    this.refreshCurProgress2();
  }
}

/** A bar's next value; it never moves back. */
const advance = (current: number, target: number, way: number): number => Math.max(current, Math.min(current + way, Math.max(target, CREEP_END)));
