import { single } from '../../platform/single';
import { Image } from '../../platform/ui/controls';
import { setImageAndAnchor } from '../uiLayout';
import { centred, Overlay } from './Overlay';

/** The spinner of a weak connection. */
export class WeakNetTipMgr extends Overlay {
  static ins = single(() => new WeakNetTipMgr());
  static readonly ORI_X = 320;
  static readonly ORI_Y = 400;
  /** Degrees a second. */
  static readonly ROTATE_SPEED = 180;
  private spinner?: Image;

  showTip(): void {
    this.spinner ??= this.makeSpinner();
    this.spinner.visible = true;
  }
  hideTip(): void {
    if (this.spinner) this.spinner.visible = false;
  }
  override update(dt: number): void {
    if (this.spinner?.visible) this.spinner.rotation -= WeakNetTipMgr.ROTATE_SPEED * dt;
  }

  private makeSpinner(): Image {
    const spinner = this.container.addChild(new Image());
    spinner.x = centred(WeakNetTipMgr.ORI_X);
    spinner.y = WeakNetTipMgr.ORI_Y;
    setImageAndAnchor(spinner, '02quan', 0.5, 0.5);
    return spinner;
  }
}
