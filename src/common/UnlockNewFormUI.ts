/*
 * Announces one new gain in a panel that closes itself. The caller packs the gain into a record,
 * whose type decides the title picture, whether an icon replaces the figure, and whether floating
 * tips wait. A countdown in seconds runs with the frame updates; it, the background and the button
 * all end in the same leaving step, which closes the panel and then sends a local message.
 */
import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import { LocalMsg_QUICKUSE_CHECK_CACHE } from '../ids/localMessages';
import type { Button, Group, Image, Label } from '../platform/ui/controls';
import { BagCfg } from './item/BagCfg';
import { McCompGrp } from './McCompGrp';
import type { Looks } from './roleLooks';
import { MsgTipMgr } from './tip/MsgTipMgr';
import * as UIUtil from './UIUtil';

export interface NewForm {
  type: number;
  /** Markup. */
  desc: string;
  profession: number;
  datas: Looks;
  itemId: number;
  mcMode: number;
}

/** Celebrates a look, a pet or an item that the role has just got, for a few seconds. */
export class UnlockNewFormUI extends PanelUILayer<NewForm> {
  static readonly COMMON = 0;
  static readonly PET_CAPTURE = 1;
  static readonly ITEM = 2;
  static readonly REDCARD = 3;
  /** Seconds that it stays. */
  static readonly DEF_TICK = 5;
  readonly pskinName = 'unlockNewFormUISkin';
  declare bkImg: Image;
  declare titleImg: Image;
  declare particleGrp: Group;
  declare mcGrp: Group;
  declare iconImg: Image;
  declare descLabel: Label;
  declare confirmBtn: Button;
  private tick = UnlockNewFormUI.DEF_TICK;

  static genData(type: number, desc: string, profession: number, datas: Looks, itemId = 0, mcMode = 0): NewForm {
    return { type, desc, profession, datas, itemId, mcMode };
  }

  protected override initCommon(): void {
    const { type, desc, itemId } = this.data;
    this.bkImg.aett(() => this.leave());
    this.bindTap(this.confirmBtn, () => this.leave());
    if (type === UnlockNewFormUI.REDCARD) this.holdBackTips();
    UIUtil.addParticleToGrp(this.particleGrp, 'UI_106');
    // An item gets a figure too, which is merely hidden below, so `datas` must be an object even
    // then; an empty one will do.
    this.showFigure();
    this.descLabel.htmlText = desc;
    if (type === UnlockNewFormUI.PET_CAPTURE) this.titleImg.source = 'resource/ui/bg/09buzhuochenggong.png';
    if (type === UnlockNewFormUI.ITEM) this.iconImg.source = BagCfg.ins().getItemIconUrl(itemId);
    this.mcGrp.visible = type !== UnlockNewFormUI.ITEM;
  }
  /** The gains of the same draw float when the player has seen the best of them. */
  private holdBackTips(): void {
    MsgTipMgr.ins().hideTip();
    // Tied to the closing itself, so that each hiding of the tips is paired with a showing.
    this.onClose(() => MsgTipMgr.ins().showTip());
  }
  private showFigure(): void {
    const { profession, datas, mcMode } = this.data;
    const figure = new McCompGrp(profession);
    // The mode must be set before `refresh`, which reads it and starts the flight of the spirit or
    // soul.
    if (mcMode) figure.setMode(mcMode);
    figure.standIn(this.mcGrp);
    figure.refresh(datas);
  }
  protected override refresh(): void {
    // Rounded up: with 4.2 seconds left the button says 5, and it never says 0, because `update`
    // leaves instead of refreshing once the tick is used up.
    this.confirmBtn.label = SN.GS('btn_ok_djs').replace('PARAM1', String(Math.ceil(this.tick)));
  }

  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    if (this.tick > 0) this.refresh();
    else this.leave();
  }
  private leave(): void {
    this.close();
    SN.DLM(LocalMsg_QUICKUSE_CHECK_CACHE);
  }
}
