import { PanelUILayer } from '../../app/PanelUILayer';
import { GlobalUtil } from '../../common/GlobalUtil';
import { SCROLL_DIR_RIGHT, scrollDirH } from '../../common/uiScroll';
import { outside } from '../../platform/outside';
import type { Button, Parts, Scroller } from '../../platform/ui/controls';

const COUNT_KEY = 'RECHARGE_GUIDE_COUNT';
/** How often the guide is shown, and seconds to the next page, where the game's table does not say. */
const SHOWN_TIMES = 3;
const PAGE_SECONDS = 2;

/** Three pictures of how to pay, before the first payments on a device. `data` runs when the player goes on to pay. */
export class RechargeGuideUI extends PanelUILayer<(() => void) | undefined> {
  readonly pskinName = 'rechargeGuideUISkin';
  declare closeBtn: Button;
  declare rechargeBtn: Button;
  declare tabBtnList: Parts<Button>;
  declare pageScroller: Scroller;
  private page = 0;
  private sinceTurn = 0;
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
    this.select(1);
  }
  private select(page: number): void {
    this.page = page;
    this.sinceTurn = 0;
    this.tabBtnList.forEach((tab, i) => (tab.enabled = i + 1 !== page));
  }
  private jumpTo(page: number): void {
    if (page === this.page) return;
    this.select(page);
    this.pageScroller.stopAnimation();
    this.pageScroller.viewport!.scrollH = (page - 1) * this.pageScroller.width;
  }

  /** Turns the pages; the last one stays. */
  override update(dt: number): void {
    super.update(dt);
    this.sinceTurn += dt;
    if (this.sinceTurn < (GlobalUtil.ins().getValue('recharge_guide_interval') || PAGE_SECONDS)) return;
    this.sinceTurn = 0;
    if (this.page >= this.tabBtnList.length) return;
    this.select(this.page + 1);
    scrollDirH(this.pageScroller, SCROLL_DIR_RIGHT);
  }

  private goToPay(): void {
    const { goOn } = this;
    this.goOn = undefined;
    this.close();
    RechargeGuideUI.setRechargeGuideCount(RechargeGuideUI.getRechargeGuideCount() + 1);
    goOn?.();
  }
}
