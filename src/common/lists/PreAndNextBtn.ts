import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { Sound_BtnTap } from '../../ids/sounds';
import { Ev_Resize, Ev_Scroll } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import type { Scroller } from '../../platform/ui/controls';
import { refreshPreAndNextBtnVisible, SCROLL_DIR_LEFT, SCROLL_DIR_RIGHT, scrollDirH } from '../uiScroll';

/** Seconds after a scroll until the arrows follow. */
const SETTLED = 0.5;

/** The arrows beside a horizontal list: each moves it one step, and shows only where there is more. */
export class PreAndNextBtn<Owner = unknown> {
  private timeTick: number;
  private refreshFlag = false;
  private refreshTick = 0;

  /** `refreshDotFunc` puts badges on the arrows. Taps within `timeValue` seconds of the last one count as one. */
  constructor(
    private readonly preBtn: SceneNode,
    private readonly nextBtn: SceneNode,
    protected readonly scroller: Scroller,
    private readonly refreshDotFunc: (() => void) | null = null,
    protected readonly thisObject: Owner | null = null,
    private readonly timeValue = 0,
  ) {
    this.timeTick = timeValue;
    this.bind(preBtn, () => this.onPreBtnTab());
    this.bind(nextBtn, () => this.onNextBtnTab());
    preBtn.visible = false;
    scroller.viewport?.on(Ev_Resize, () => this.refreshPreAndNextBtn());
    scroller.viewport?.on(Ev_Scroll, () => this.refreshLater());
  }
  private bind(button: SceneNode, move: () => void): void {
    bindTouchAction(button);
    button.aett(() => {
      SN.playEffect(Sound_BtnTap);
      move();
    });
  }

  /** For the frames of the owner, when it gave a throttle. */
  update(dt: number): void {
    if (this.timeTick > 0) this.timeTick -= dt;
  }
  /** For the seconds of the owner. */
  delayRefresh(dt: number): void {
    if (!this.refreshFlag) return;
    this.refreshTick -= dt;
    if (this.refreshTick < 0) this.refreshPreAndNextBtn();
  }
  private refreshLater(): void {
    if (this.refreshFlag) return;
    this.refreshFlag = true;
    this.refreshTick = SETTLED;
  }

  refreshPreAndNextBtn(): void {
    this.refreshFlag = false;
    refreshPreAndNextBtnVisible(this.scroller, this.preBtn, this.nextBtn);
    this.refreshPreAndNextBtnDot();
  }
  refreshPreAndNextBtnDot(): void {
    if (this.thisObject) this.refreshDotFunc?.call(this.thisObject);
  }

  protected onPreBtnTab(): void {
    this.step(SCROLL_DIR_LEFT);
  }
  protected onNextBtnTab(): void {
    this.step(SCROLL_DIR_RIGHT);
  }
  private step(dir: number): void {
    if (this.timeTick > 0) return;
    this.timeTick = this.timeValue;
    scrollDirH(this.scroller, dir);
  }
}

/** A panel that moves its banner itself. */
interface BannerOwner {
  bannerRoll(scroller: Scroller, direction: number): void;
}
export class ShowGrpPreAndNextBen extends PreAndNextBtn<BannerOwner> {
  protected override onPreBtnTab(): void {
    this.thisObject?.bannerRoll(this.scroller, SCROLL_DIR_LEFT);
  }
  protected override onNextBtnTab(): void {
    this.thisObject?.bannerRoll(this.scroller, SCROLL_DIR_RIGHT);
  }
}
