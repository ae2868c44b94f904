import { single } from '../../platform/single';
import { FcTip } from './FcTip';
import { centred, Overlay } from './Overlay';

/** Tells the player that the fighting capacity has grown. */
export class FcTipMgr extends Overlay {
  static ins = single(() => new FcTipMgr());
  /** Seconds. */
  static readonly DEF_TIP_LIFE = 1.5;
  private tip?: FcTip;
  /** Seconds that the tip stays; nothing while it is hidden. */
  private life?: number;

  /** The capacity as it is now, and by how much it has grown. */
  showTip(fc: number, add: number): void {
    if (!(add > 0)) return;
    this.tip ??= this.makeTip();
    this.tip.visible = true;
    this.life = FcTipMgr.DEF_TIP_LIFE;
    this.tip.show(fc, add);
  }
  hideTip(): void {
    this.life = undefined;
    if (this.tip) this.tip.visible = false;
  }
  override update(dt: number): void {
    if (this.life === undefined) return;
    this.life -= dt;
    if (this.life < 0) this.hideTip();
  }

  private makeTip(): FcTip {
    const tip = this.container.addChild(new FcTip());
    tip.x = centred(tip.x);
    tip.touchEnabled = false;
    return tip;
  }
}
