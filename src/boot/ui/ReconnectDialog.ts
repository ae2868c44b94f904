/*
 * Runs a reconnect dialog on whatever panel supplies the parts in `ReconnectParts`. The
 * constructor sets up the display from the panel's data, `update` counts down frame by frame, and
 * the end of the countdown leads to the same `confirm` as a tap, which closes the panel and then
 * calls back.
 */
import { callFunc } from '../../engine/BaseUtil';
import { parseMarkup } from '../../platform/text/markup';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { SN } from '../SN';
import type { BgComp } from './BgComp';

export interface ReconnectData {
  /** Markup. */
  msg: string;
  thisObject: unknown;
  confirmFunc?: (() => void) | null;
  /** Does not confirm by itself. */
  notick: boolean;
  weakNetMode: boolean;
}
export interface ReconnectParts {
  data: ReconnectData;
  bgComp: BgComp;
  confirmBtn: Button;
  grp1: Group;
  grp2: Group;
  msgLabel: Label;
  tickLabel: Label;
  weakNetImg: Image;
  close(): void;
}
/** Degrees a second. */
const ROTATE_SPEED = 180;

/** The connection is gone: it can only be confirmed, and does so itself after ten seconds. */
export class ReconnectDialog {
  static readonly DEF_TICK = 10;
  /** Seconds left. */
  private tick = ReconnectDialog.DEF_TICK;

  constructor(private readonly panel: ReconnectParts) {
    const { msg, notick, weakNetMode } = panel.data;
    if (panel.bgComp.closeBtn) panel.bgComp.closeBtn.visible = false;
    // Just one of the two groups shows, chosen by `weakNetMode`.
    panel.grp1.visible = !weakNetMode;
    panel.grp2.visible = weakNetMode;
    panel.msgLabel.textFlow = parseMarkup(msg);
    panel.tickLabel.visible = !notick;
  }
  static toConfirmData(
    msg: string,
    thisObject: unknown = null,
    confirmFunc?: ReconnectData['confirmFunc'],
    notick = false,
    weakNetMode = false,
  ): ReconnectData {
    return { msg, thisObject, confirmFunc, notick, weakNetMode };
  }

  confirm(): void {
    this.panel.close();
    callFunc(this.panel.data.thisObject, this.panel.data.confirmFunc);
  }
  /**
   * `dt` is in seconds. Rounding up keeps a started second on display: after 0.5 s there are 9.5
   * left and the label says 10, and 1 stays until the frame that confirms. With `notick` the
   * picture can still turn, as its step comes before the return.
   */
  update(dt: number): void {
    const { data, weakNetImg, tickLabel } = this.panel;
    if (data.weakNetMode) weakNetImg.rotation -= ROTATE_SPEED * dt;
    if (data.notick) return;
    this.tick -= dt;
    tickLabel.text = Math.ceil(this.tick) + SN.GS('disconnect_reconnect_tick');
    if (this.tick <= 0) this.confirm();
  }
}
