import { PanelUILayer } from '../../app/PanelUILayer';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { Timer } from '../../platform/Clock';
import { Ev_Scroll, Ev_TouchBegin } from '../../platform/events';
import { clamp } from '../../platform/math';
import { outside } from '../../platform/outside';
import type { Button, Parts, Scroller } from '../../platform/ui/controls';

const COUNT_KEY = 'RECHARGE_GUIDE_COUNT';
/** How often the guide is shown, and seconds to the next page, where the game's table does not say. */
const SHOWN_TIMES = 3;
const PAGE_SECONDS = 2;
/** Ms in which a page glides in. */
const TURN = 300;

/** Three pictures of how to pay, before the first payments on a device. `data` runs when the player goes on to pay. */
export class RechargeGuideUI extends PanelUILayer<(() => void) | undefined> {
  readonly pskinName = 'rechargeGuideUISkin';
  declare closeBtn: Button;
  declare rechargeBtn: Button;
  declare tabBtnList: Parts<Button>;
  declare pageScroller: Scroller;
  /** Counted from 1: that of which the player sees most. */
  private page = 0;
  private sinceTurn = 0;
  private turning: Timer | undefined;
  private goOn: (() => void) | undefined;

  static getRechargeGuideCount(): number {
    return Number(outside.store.get(COUNT_KEY)) || 0;
  }
  static setRechargeGuideCount(count: number): void {
    outside.store.set(COUNT_KEY, String(count));
  }
  static needRechargeGuide(): boolean {
    return RechargeGuideUI.getRechargeGuideCount() < (GlobalUtil.ins().getValue('recharge_guide_count') || SHOWN_TIMES);
  }

  protected override initCommon(): void {
    this.goOn = this.data;
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.rechargeBtn, () => this.goToPay());
    this.tabBtnList.forEach((tab, i) => this.bindTap(tab, () => this.jumpTo(i + 1)));
    this.pageScroller.on(Ev_TouchBegin, () => this.rest());
    this.pageScroller.viewport?.on(Ev_Scroll, () => this.showPage());
    this.showPage();
  }
  private showPage(): void {
    const { viewport, width } = this.pageScroller;
    this.page = clamp(Math.round((viewport?.scrollH ?? 0) / width) + 1, 1, this.tabBtnList.length);
    this.tabBtnList.forEach((tab, i) => (tab.enabled = i + 1 !== this.page));
  }
  private placeOf(page: number): number {
    return (page - 1) * this.pageScroller.width;
  }
  /** The page stays for its full time from now on. */
  private rest(): void {
    this.sinceTurn = 0;
    this.turning?.stop();
  }
  private jumpTo(page: number): void {
    if (page === this.page) return;
    this.rest();
    this.pageScroller.stopAnimation();
    this.pageScroller.viewport!.scrollH = this.placeOf(page);
  }

  /** Turns the pages; the last one stays. */
  override update(dt: number): void {
    super.update(dt);
    this.sinceTurn += dt;
    const { viewport } = this.pageScroller;
    if (!viewport || this.sinceTurn < (GlobalUtil.ins().getValue('recharge_guide_interval') || PAGE_SECONDS)) return;
    this.sinceTurn = 0;
    const next = Math.min(this.page + 1, this.tabBtnList.length);
    this.pageScroller.stopAnimation();
    this.turning = this.tween(viewport).to({ scrollH: this.placeOf(next) }, TURN);
  }

  private goToPay(): void {
    const { goOn } = this;
    this.goOn = undefined;
    this.close();
    RechargeGuideUI.setRechargeGuideCount(RechargeGuideUI.getRechargeGuideCount() + 1);
    goOn?.();
  }
}
