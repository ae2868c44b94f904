/*
 * Moves both bars by the elapsed time while the main module loads, reading its state through
 * gaproxy in each update. Until the module is loaded the first bar starts over whenever it passes
 * 100; after that it runs to 100 and stays there, which LoadingMainModScene waits for.
 */
import type { Image } from '../../platform/ui/controls';
import { gaproxy, MainMod_Loaded } from '../gaproxy';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { BarsLayer, showPicture } from './BarsLayer';

/** A script's download reports no progress, so the first bar sweeps until the module is there. */
export class LoadingMainModLayer extends BarsLayer {
  /** Percent a second, once the module is there and before. */
  static readonly PROGRESS_SPEED1 = 300;
  static readonly PROGRESS_SPEED2 = 300;
  static readonly PROGRESS_SPEED1_SLOW = 100;
  static readonly PROGRESS_SPEED2_SLOW = 100;
  declare loginBgImg2?: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.setTip2(SN.GS('start_load_mainmod'));
    if (this.loginBgImg2) showPicture(this.loginBgImg2, PlatformUtil.getLoadingBgTex2(), PlatformUtil.getLoadingBgImg2());
  }

  update(dt: number): void {
    const loaded = gaproxy().getMainModState() === MainMod_Loaded;
    const { PROGRESS_MAX } = BarsLayer;
    // Once the module is loaded, a bar at 40 needs 60 / 300 = 0.2 seconds to fill.
    this.cur_percent1 += dt * (loaded ? LoadingMainModLayer.PROGRESS_SPEED1 : LoadingMainModLayer.PROGRESS_SPEED1_SLOW);
    const way = dt * (loaded ? LoadingMainModLayer.PROGRESS_SPEED2 : LoadingMainModLayer.PROGRESS_SPEED2_SLOW);
    // Stops at 50, so isFull stays false here and the scene asks for the first bar alone.
    this.cur_percent2 = Math.min(this.cur_percent2 + way, PROGRESS_MAX / 2);
    if (this.cur_percent1 > PROGRESS_MAX) this.cur_percent1 = loaded ? PROGRESS_MAX : 0;
    this.refreshCurProgress1();
    this.refreshCurProgress2();
  }
}
