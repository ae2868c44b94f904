import { callFunc } from '../../engine/BaseUtil';
import { parseMarkup } from '../../platform/text/markup';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';
import { SN } from '../SN';
import { BaseUILayerMgr } from './BaseUILayerMgr';
import type { BgComp } from './BgComp';

export interface BaseReconnectData {
  /** Markup. */
  msg: string;
  thisObject: unknown;
  confirmFunc?: (() => void) | null;
  /** Does not confirm by itself. */
  notick: boolean;
  weakNetMode: boolean;
}
/** Degrees a second. */
const ROTATE_SPEED = 180;

/** The connection is gone: it can only be confirmed, and does so itself after ten seconds. */
export class BaseReconnectUI extends PanelBase<BaseReconnectData> {
  static readonly DEF_TICK = 10;
  readonly pskinName = 'reconnectUISkin';
  declare bgComp: BgComp;
  declare confirmBtn: Button;
  declare grp1: Group;
  declare grp2: Group;
  declare msgLabel: Label;
  declare tickLabel: Label;
  declare weakNetImg: Image;
  /** Seconds left. */
  private tick = BaseReconnectUI.DEF_TICK;

  static toConfirmData(
    msg: string,
    thisObject: unknown = null,
    confirmFunc?: BaseReconnectData['confirmFunc'],
    notick = false,
    weakNetMode = false,
  ): BaseReconnectData {
    return { msg, thisObject, confirmFunc, notick, weakNetMode };
  }

  protected override initCommon(): void {
    const { msg, notick, weakNetMode } = this.data;
    this.bgComp.closeBtn.visible = false;
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.grp1.visible = !weakNetMode;
    this.grp2.visible = weakNetMode;
    this.msgLabel.textFlow = parseMarkup(msg);
    this.tickLabel.visible = !notick;
  }

  override close(): void {
    BaseUILayerMgr.ins().releaseUILayer(this);
  }
  confirm(): void {
    this.close();
    callFunc(this.data.thisObject, this.data.confirmFunc);
  }

  override update(dt: number): void {
    if (this.data.weakNetMode) this.weakNetImg.rotation -= ROTATE_SPEED * dt;
    if (this.data.notick) return;
    this.tick -= dt;
    this.tickLabel.text = Math.ceil(this.tick) + SN.GS('disconnect_reconnect_tick');
    if (this.tick <= 0) this.confirm();
  }
}
