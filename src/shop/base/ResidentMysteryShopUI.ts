import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import { Shop_ResidentPoints } from '../../ids/shops';
import { ArrayCollection, type Image, type List } from '../../platform/ui/controls';
import { type MysteryShopBtn, MysteryShopBtnItem_IR } from './MysteryShopBtnItem_IR';
import { ResidentMysteryShopUtil } from './ResidentMysteryShopUtil';
import { ShopUtil } from './ShopUtil';

/** The mystery shop and its neighbours. */
export class ResidentMysteryShopUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'residentMysteryShopUISkin';
  declare tabList: List<MysteryShopBtn>;
  declare bgImg?: Image;
  private readonly buttons = new ArrayCollection<MysteryShopBtn>();

  protected override get firstTab(): number {
    return this.data?.tabType ?? ResidentMysteryShopUtil.shopBtnList[0]!.tabType;
  }
  protected override createTabs(): readonly Tab[] {
    return ResidentMysteryShopUtil.shopBtnList.map(({ tabType, page }) => ({ id: tabType, button: undefined, page }));
  }
  protected override initCommon(): void {
    const picked = (_button: MysteryShopBtn, index: number): void => this.selTab(ResidentMysteryShopUtil.openTabs()[index]?.tabType ?? this.tabType);
    this.bindList(this.tabList, { dp: this.buttons, ir: MysteryShopBtnItem_IR, irsn: 'mysteryShopBtn_item', picked });
    super.initCommon();
    ShopUtil.reqDataAndCallback(Shop_ResidentPoints);
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    const tabs = ResidentMysteryShopUtil.openTabs();
    const shown = tabs.find((tab) => tab.tabType === this.tabType);
    if (this.bgImg) this.bgImg.visible = !!shown?.background;
    if (shown?.visitDot) this.closeDotForever(shown.visitDot);
    this.buttons.replaceAll(tabs.map((tab): MysteryShopBtn => ({ btnEnable: tab !== shown, btnName: SN.GS(tab.name), dotType: tab.visitDot })));
  }
  protected override onDotChange(dotType: number): void {
    super.onDotChange(dotType);
    this.buttons.refresh();
  }
}
