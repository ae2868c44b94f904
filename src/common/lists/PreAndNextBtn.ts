import type { AnyPanel } from '../../app/PanelUILayer';
import { bindTap } from '../../boot/touch';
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

  /** `refreshDotFunc` puts badges on the arrows. Taps within `timeValue` seconds of the last step are ignored. */
  constructor(
    private readonly preBtn: SceneNode,
    private readonly nextBtn: SceneNode,
    protected readonly scroller: Scroller,
    private readonly refreshDotFunc: (() => void) | null = null,
    protected readonly thisObject: Owner | null = null,
    private readonly timeValue = 0,
  ) {
    this.timeTick = timeValue;
    bindTap(preBtn, () => this.onPreBtnTab());
    bindTap(nextBtn, () => this.onNextBtnTab());
    preBtn.visible = false;
    scroller.viewport?.on(Ev_Resize, () => this.refreshPreAndNextBtn());
    scroller.viewport?.on(Ev_Scroll, () => this.refreshLater());
  }

  /** An owner that gave a throttle calls this every frame. */
  update(dt: number): void {
    if (this.timeTick > 0) this.timeTick -= dt;
  }
  /** The owner calls this every second. */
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

/** The arrows of a list in a panel, which keeps them in time. `refreshDots` puts badges on them; `throttle`: seconds between two steps. */
export function bindArrows(
  panel: AnyPanel,
  preBtn: SceneNode,
  nextBtn: SceneNode,
  scroller: Scroller,
  { refreshDots, throttle }: { refreshDots?: () => void; throttle?: number } = {},
): PreAndNextBtn<AnyPanel> {
  const arrows = new PreAndNextBtn(preBtn, nextBtn, scroller, refreshDots, panel, throttle);
  const update = (dt: number): void => {
    arrows.update(dt);
    arrows.delayRefresh(dt);
  };
  panel.addRun({ update, stop: () => {} });
  return arrows;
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
