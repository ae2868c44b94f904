/*
 * Shows the welfare pages behind a strip of title icons. FuliUtil supplies the page ids, icons and
 * classes; each way of choosing a page ends in selTabByIdx, which keeps tabType and the strip's
 * selection equal and swaps the page. Closing by the frame goes through leave, which may first ask
 * about offers that can still be bought.
 */
import { PanelRow } from '../../app/PanelRow';
import { DotUtil } from '../../app/dot/DotUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { IconStrip } from '../../common/lists/IconStrip';
import { confirm } from '../../common/tip/confirm';
import { Badge } from '../../ids/badges';
import type { Button, Image, Scroller } from '../../platform/ui/controls';
import { FuliLvLimitShopMgr } from './FuliLvLimitShopMgr';
import { Tab_LvLimitShop } from './tabIds';
import { FuliUtil } from './FuliUtil';

/** Badges that only ask for a look at the offers. */
const OFFER_DOTS = [Badge.FuliLvLimitShopDraw, Badge.FuliLvLimitShopVisit];

interface FuliTitle {
  id: number;
  sel: boolean;
}
export class FuliTitleItem_IR extends PanelRow<FuliTitle> {
  declare selImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.selImg.visible = sel;
    this.iconImg.source = FuliUtil.subLayerId2TitleIcon(id);
    this.dotImg.visible = DotUtil.isFuliDotActive(id);
  }
}

/** What the game gives away, one page for each kind. */
export class FuliUI extends PanelUILayer<{ tabType?: number } | undefined> {
  readonly pskinName = 'fuliUISkin';
  declare bgComp: BgComp;
  declare titleScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /**
   * 0 stands for no page yet, so the first selection is not mistaken for a repeat.
   */
  tabType = 0;
  private strip!: IconStrip<FuliTitle>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp, () => this.leave());
    this.strip = new IconStrip(this, {
      scroller: this.titleScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: FuliTitleItem_IR,
      irsn: 'fuli_titleitem01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selTab(id),
      lit: (id) => DotUtil.isFuliDotActive(id),
      badgesAt: [-10, 20],
    });
    const ids = FuliUtil.getFuliSubLayerIds();
    // Comes before the selection, because selTabByIdx looks up its index in strip.ids.
    this.strip.show(ids);
    // A tab that is absent or not offered gives -1, which becomes 0, the first page.
    this.selTabByIdx(Math.max(ids.indexOf(this.data?.tabType ?? 0), 0));
    this.strip.scrollTo(this.tabType);
  }
  protected override onDotsChanged(): void {
    // Shows the same ids again, so that the titles are redrawn with the current badges.
    this.strip.show(this.strip.ids);
  }

  get tabIds(): readonly number[] {
    return this.strip.ids;
  }
  selTab(id: number): void {
    this.selTabByIdx(this.strip.ids.indexOf(id));
  }
  selTabByIdx(index: number): void {
    const id = this.strip.ids[index];
    // An index out of range, such as the -1 that selTab passes for an unknown id, gives undefined
    // and changes nothing. Choosing the current page again doesn't rebuild it.
    if (!id || id === this.tabType) return;
    this.tabType = this.strip.selected = id;
    this.strip.reveal(id);
    // Opening the offers is the look these badges ask for, so those that are lit are put out here.
    if (id === Tab_LvLimitShop) for (const dot of OFFER_DOTS) if (this.isDotActive(dot)) this.closeDotForever(dot);
    const Page = FuliUtil.subLayerId2Clazz(id);
    this.showSubLayer(id, () => new Page());
  }

  private leave(): void {
    if (this.isPopConfirmTip()) this.askToStay();
    else this.close();
  }
  /** An offer would be left behind, and the player has not said to know it. */
  isPopConfirmTip(): boolean {
    const shop = FuliLvLimitShopMgr.ins();
    // Offers count only while one is on sale: once the last one's time has run out, the page
    // closes without a question.
    return this.tabType === Tab_LvLimitShop && shop.isShopListCanBuy() && !shop.getIsPopFlag();
  }
  private askToStay(): void {
    confirm({
      msg: SN.GS('fuli_lv_limit_shop_leave_tip'),
      btnCombType: 1,
      // The panel stays open behind the question and closes only on confirmation.
      confirmFunc: () => this.close(),
      // The tick is kept in the manager, not in this panel, so it still holds when the panel is
      // opened anew, until the manager is cleared.
      noTipFunc: (ticked) => FuliLvLimitShopMgr.ins().setIsPopFlag(ticked),
      noTipCheckStr: SN.GS('cur_login_no_pop'),
    });
  }
}
