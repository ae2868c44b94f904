/*
 * Holds a black curtain that fades in and out on request, and opens or closes small panels by id.
 * Both are driven by local messages, so callers need no reference to this panel. The curtain is
 * one image whose tweens replace each other, which is why both fades start in fade().
 */
import { UILayerParam } from '../boot/UILayerParam';
import * as Local from '../ids/localMessages';
import type { Image } from '../platform/ui/controls';
import { Tween, type TweenOf } from '../platform/Tween';
import { AnswerTestTipUI } from '../task/quiz/AnswerTestTipUI';
import { scale } from './fit';
import { HudPanel, type SubLayerClass } from './HudPanel';
import { SubLayer_AnswerTestTip } from './values';

/** Milliseconds. */
const FADE = 1000;
/**
 * Kept outside the class so that the static lookup and the instance share one table.
 */
const subLayers: Readonly<Record<number, SubLayerClass>> = { [SubLayer_AnswerTestTip]: AnswerTestTipUI };

/** Above the HUD: the curtain between scenes, and small panels that others open by message. */
export class MainTopUI extends HudPanel {
  readonly pskinName = 'mainTopUISkin';
  declare blackBgImg: Image;
  protected override readonly subLayerClasses = subLayers;

  static subLayerId2Clazz(id: number): SubLayerClass | undefined {
    return subLayers[id];
  }

  protected override initCommon(): void {
    this.blackBgImg.visible = false;
    if (UILayerParam.ADAPT_SCREEN) scale(UILayerParam.LOGIC_SCALE, this.blackBgImg);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_OpenSubUILayer, ({ id }) => this.openSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_CloseSubUILayer, ({ id }) => this.closeSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_BlackBgFadeIn, (fade) => this.blackBgFadeIn(fade?.timeInMS));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_BlackBgFadeOut, (fade) => this.blackBgFadeOut(fade?.timeInMS));
  }

  /**
   * The curtain stays up afterwards until a fade out removes it. A time of 0 is kept as 0; only a
   * missing one becomes 1000.
   */
  blackBgFadeIn(ms?: number): void {
    this.fade(0).to({ alpha: 1 }, ms ?? FADE);
  }
  /**
   * Hidden at the end, not just transparent.
   */
  blackBgFadeOut(ms?: number): void {
    this.fade(1)
      .to({ alpha: 0 }, ms ?? FADE)
      .call(() => (this.blackBgImg.visible = false));
  }
  /** What ran before ends at once. */
  private fade(from: number): TweenOf<Image> {
    // Needed before a new fade: a fade out that was still running would otherwise hide the curtain
    // at its end, in the middle of the fade in that followed. The new fade starts at its fixed
    // alpha, even if the old one stood halfway.
    Tween.removeTweens(this.blackBgImg);
    this.blackBgImg.visible = true;
    this.blackBgImg.alpha = from;
    return this.tween(this.blackBgImg);
  }
}
