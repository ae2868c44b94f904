import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import { Shop_ResidentPoints } from '../../ids/shops';
import { ArrayCollection, type Image, type List } from '../../platform/ui/controls';
import { type MysteryShopBtn, MysteryShopBtnItem_IR } from './MysteryShopBtnItem_IR';
import { type MysteryTab, ResidentMysteryShopUtil } from './ResidentMysteryShopUtil';
import { ShopUtil } from './ShopUtil';

/** The mystery shop and its neighbours. */
export class ResidentMysteryShopUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'residentMysteryShopUISkin';
  declare tabList: List<MysteryShopBtn>;
  declare bgImg?: Image;
  private readonly buttons = new ArrayCollection<MysteryShopBtn>();
  /** The tabs that have a button. */
  private open: readonly MysteryTab[] = [];

  protected override get firstTab(): number {
    return this.data?.tabType ?? ResidentMysteryShopUtil.shopBtnList[0]!.tabType;
  }
  protected override createTabs(): readonly Tab[] {
    return ResidentMysteryShopUtil.shopBtnList.map(({ tabType, page }) => ({ id: tabType, button: undefined, page }));
  }
  protected override initCommon(): void {
    const picked = (_button: MysteryShopBtn, index: number): void => this.selTab(this.open[index]!.tabType);
    this.bindList(this.tabList, { dp: this.buttons, ir: MysteryShopBtnItem_IR, irsn: 'mysteryShopBtn_item', picked });
    super.initCommon();
    ShopUtil.reqDataAndCallback(Shop_ResidentPoints);
  }
  override selTab(tabType: number): void {
    if (tabType === this.tabType) return;
    super.selTab(tabType);
    this.open = ResidentMysteryShopUtil.openTabs();
    const shown = this.open.find((tab) => tab.tabType === this.tabType);
    if (this.bgImg) this.bgImg.visible = !!shown?.background;
    if (shown?.visitDot) this.closeDotForever(shown.visitDot);
    this.buttons.replaceAll(this.open.map((tab): MysteryShopBtn => ({ btnEnable: tab !== shown, btnName: SN.GS(tab.name), dotType: tab.visitDot })));
  }
  protected override onDotsChanged(): void {
    this.buttons.refresh();
  }
}
