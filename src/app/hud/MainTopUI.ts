import { UILayerParam } from '../../boot/UILayerParam';
import * as Local from '../../ids/localMessages';
import type { Image } from '../../platform/ui/controls';
import { Tween, type TweenOf } from '../../platform/Tween';
import { AnswerTestTipUI } from '../../task/quiz/AnswerTestTipUI';
import { PanelUILayer } from '../PanelUILayer';

/** Milliseconds. */
const FADE = 1000;
const subLayers: Readonly<Record<number, new () => PanelUILayer>> = { 322: AnswerTestTipUI };

/** Above the HUD: the curtain between scenes, and small panels that others open by message. */
export class MainTopUI extends PanelUILayer {
  readonly pskinName = 'mainTopUISkin';
  declare blackBgImg: Image;

  static subLayerId2Clazz(id: number): (new () => PanelUILayer) | undefined {
    return subLayers[id];
  }

  protected override initCommon(): void {
    this.blackBgImg.visible = false;
    if (UILayerParam.ADAPT_SCREEN) this.blackBgImg.scaleX = this.blackBgImg.scaleY = UILayerParam.LOGIC_SCALE;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_OpenSubUILayer, ({ id }) => this.openSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_CloseSubUILayer, ({ id }) => this.closeSubUILayer(id));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_BlackBgFadeIn, (fade) => this.blackBgFadeIn(fade?.timeInMS));
    this.addLocalMsgListener(Local.LocalMsg_MainTopUI_BlackBgFadeOut, (fade) => this.blackBgFadeOut(fade?.timeInMS));
  }

  openSubUILayer(id: number): void {
    const Sub = MainTopUI.subLayerId2Clazz(id);
    if (Sub && !this.hasSubLayer(id)) this.regSubLayer(id, new Sub());
  }
  closeSubUILayer(id: number): void {
    if (this.hasSubLayer(id)) this.unregSubLayer(id);
  }

  blackBgFadeIn(ms = FADE): void {
    this.fade(0).to({ alpha: 1 }, ms);
  }
  blackBgFadeOut(ms = FADE): void {
    this.fade(1)
      .to({ alpha: 0 }, ms)
      .call(() => (this.blackBgImg.visible = false));
  }
  /** What ran before ends at once. */
  private fade(from: number): TweenOf<Image> {
    Tween.removeTweens(this.blackBgImg);
    this.blackBgImg.visible = true;
    this.blackBgImg.alpha = from;
    return this.tween(this.blackBgImg);
  }
}
