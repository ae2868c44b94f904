import { PlatformUtil } from '../../boot/PlatformUtil';
import type { Button } from '../../platform/ui/controls';
import { PanelUILayer } from '../PanelUILayer';
import { SavePowerMgr } from './SavePowerMgr';

/** Covers the world while it sleeps. It has no panel id: its manager shows it. */
export class SavePowerUI extends PanelUILayer {
  readonly pskinName = 'savePowerUISkin';
  declare cancelBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.cancelBtn, () => SavePowerMgr.ins().exit());
    this.cacheAsBitmap = PlatformUtil.useCacheAsBitmap();
  }
}
