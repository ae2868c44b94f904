/*
 * Draws the first screen from plain bitmaps and a label, before any resource configuration is
 * needed. The constructor asks for the pictures side by side, the background possibly after a
 * delay, and each one is added when its file arrives. Background and logo textures are also handed
 * to PlatformUtil for use elsewhere. The bar shows passing time and not a loaded share: the owner
 * has to call update() with seconds, and sets text, speed and cycling from outside.
 */
import { Clock } from '../../platform/Clock';
import { Bitmap } from '../../platform/display/Bitmap';
import type { Texture } from '../../platform/res/Texture';
import { SceneNode } from '../../platform/SceneNode';
import { Label } from '../../platform/ui/Label';
import { withProps } from '../../platform/withProps';
import { PlatformUtil } from '../PlatformUtil';
import { SN } from '../SN';
import { fitBackground, shiftContent } from '../ui/adaptScreen';
import { AssetAdapter } from '../ui/AssetAdapter';
import { loadPicture } from '../ui/loadPicture';
import { reviewText } from './reviewText';

/**
 * The longest time the page's own loading view stays, counted from createBg() and not from the
 * constructor.
 */
const CLOSE_VIEW_AFTER_MS = 3000;
const SECOND_BG_Y = 663;
const states: Record<number, string> = { 1: '请求资源版本号中...', 2: '下载资源版本文件中...', 3: '下载界面文件中...' };

/** The first picture of the client, drawn before there is any skin. Its background serves all later loading screens. */
export class StartLoadingUI extends SceneNode {
  static readonly PROGRESS_BAR_X = 59;
  static readonly PROGRESS_BAR_Y = 969;
  static readonly PROGRESS_BAR_WIDTH = 522;
  static readonly PROGRESS_BAR_HEIGHT = 34;
  /**
   * True lets a full bar start again from 0, false leaves it full.
   */
  private _cycle = true;
  /** Percent of the bar a second. */
  private _progress_speed = 50;
  /** 0 to 1. */
  private _cur_percent = 0;
  private _create_bg = false;
  /**
   * Seconds until the next review text. It starts at 0, so the first update that gets that far
   * writes one at once.
   */
  private _shenheLabelTick = 0;
  private _shenheLabelCount = 0;
  private readonly textField = this.addChild(new Label());
  private progress_bar_bg: Bitmap | null = null;
  private progress_bar_img: Bitmap | null = null;
  /**
   * Remembers hideProgressBar() for bar pictures that arrive after the call; #showBar reads it.
   */
  #barHidden = false;

  constructor() {
    super();
    // Children are added in the order their files arrive, so what lies on top has to come from
    // zorder.
    this.$sortChildren = true;
    this.createView();
  }
  static getResourceUrl(path: string): string {
    return PlatformUtil.getResourceRoot() + path;
  }

  /** 1 the version, 2 the list of files, 3 the skins. */
  setState(step: number): void {
    if (!PlatformUtil.isIosShenhe()) this.setStateStr(SN.GS(states[step] ?? ''));
  }
  setStateStr(text: string): void {
    this.textField.text = text;
  }
  setProgressSpeed(speed: number): void {
    this._progress_speed = speed;
  }
  setCycle(flag: boolean): void {
    this._cycle = flag;
  }
  getCurPercent(): number {
    return this._cur_percent;
  }
  hideTextLabel(): void {
    this.textField.visible = false;
  }
  hideProgressBar(): void {
    this.#barHidden = true;
    for (const bar of [this.progress_bar_bg, this.progress_bar_img]) if (bar) bar.visible = false;
  }

  private createView(): void {
    withProps(this.textField, { x: 70, y: 1003, width: 500, height: 20, size: 20, stroke: 0.7, zorder: 1, textAlign: 'center' });
    shiftContent(this.textField);
    // Goes past setState(), so this line is shown in the review mode too, until the first text of
    // updateShenheTipLabel.
    this.setStateStr(SN.GS('(正在请求服务器...)'));
    const delay = PlatformUtil.getCreateLoadingBgDelay();
    if (delay > 0) Clock.ins().after(delay, () => this.createBg());
    else this.createBg();
    this.createLogoImg();
    this.createProgressBar();
  }
  private createBg(): void {
    if (this._create_bg) return;
    this._create_bg = true;
    // Covers a background that is slow or never comes. When the picture is there sooner, its
    // handler closes the view right away and this later call comes on top.
    Clock.ins().after(CLOSE_VIEW_AFTER_MS, () => PlatformUtil.closeLoadingView());
    this.#load(AssetAdapter.getAssetUrl(PlatformUtil.getLoadingBgImg()), (texture) => {
      PlatformUtil.setLoadingBgTex(texture);
      fitBackground(this.#show(texture, 0));
      PlatformUtil.closeLoadingView();
    });
    const second = PlatformUtil.getLoadingBgImg2();
    if (second) this.#load(AssetAdapter.getAssetUrl(second), (texture) => this.onBgImg2LoadHandler(texture));
  }
  private onBgImg2LoadHandler(texture: Texture): void {
    PlatformUtil.setLoadingBgTex2(texture);
    const picture = this.#show(texture, 1);
    picture.y = SECOND_BG_Y;
    shiftContent(picture);
  }
  private createLogoImg(): void {
    const path = PlatformUtil.getLogoImg();
    if (!path) return;
    this.#load(StartLoadingUI.getResourceUrl(path), (texture) => {
      if (PlatformUtil.isIosShenhe()) return; // the version reply may have said so meanwhile
      PlatformUtil.setLogoTex(texture);
      shiftContent(this.#show(texture, 1), 0);
    });
  }
  private createProgressBar(): void {
    this.#load(StartLoadingUI.getResourceUrl('resource/start/27lantiaodi.png'), (texture) => (this.progress_bar_bg = this.#showBar(texture, 1)));
    this.#load(StartLoadingUI.getResourceUrl('resource/start/27lantiao.png'), (texture) => {
      this.progress_bar_img = this.#showBar(texture, 2);
      this.progress_bar_img.fillMode = 'repeat';
      // Sets the width to 0 at once instead of leaving the picture's own width until the next
      // update.
      this.setProgress(0);
    });
  }
  #showBar(texture: Texture, zorder: number): Bitmap {
    const bar = this.#show(texture, zorder);
    bar.x = StartLoadingUI.PROGRESS_BAR_X;
    bar.y = StartLoadingUI.PROGRESS_BAR_Y;
    // Decided when the picture arrives, because both conditions may have changed since it was
    // asked for.
    bar.visible = !this.#barHidden && !PlatformUtil.isIosShenhe();
    shiftContent(bar);
    return bar;
  }
  #load(url: string, then: (texture: Texture) => void): void {
    // Without a texture nothing follows: the picture is left out and not asked for again.
    void loadPicture(url).then((texture) => texture && then(texture));
  }
  #show(texture: Texture, zorder: number): Bitmap {
    const picture = this.addChild(new Bitmap(texture));
    picture.zorder = zorder;
    return picture;
  }

  update(dt: number): void {
    // Until the bar picture is in, neither the share nor the review text moves on.
    if (!this.progress_bar_img) return;
    // At speed 50 a frame of 0.1 seconds adds 0.1 * 50 / 100 = 0.05, so the bar is full after two
    // seconds.
    this._cur_percent += (dt * this._progress_speed) / 100;
    // What goes beyond 1 is dropped, not carried into the next round.
    if (this._cur_percent >= 1) this._cur_percent = this._cycle ? 0 : 1;
    this.setProgress(this._cur_percent);
    if (PlatformUtil.isIosShenhe()) this.updateShenheTipLabel(dt);
  }
  private setProgress(share: number): void {
    if (this.progress_bar_img) this.progress_bar_img.width = StartLoadingUI.PROGRESS_BAR_WIDTH * share;
  }
  /** A store's reviewer sees that something goes on. */
  private updateShenheTipLabel(dt: number): void {
    this._shenheLabelTick -= dt;
    if (this._shenheLabelTick > 0) return;
    // The overshoot is not carried over. With frames of 0.4 seconds the tick goes 0.6, 0.2, -0.2,
    // so a new text comes every third frame.
    this._shenheLabelTick = 1;
    this._shenheLabelCount++;
    this.setStateStr(reviewText(this._shenheLabelCount));
  }
}
