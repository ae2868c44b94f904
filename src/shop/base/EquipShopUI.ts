/*
 * Joins the shops for gold and for awakened equipment as two tabs of one dialog. Each tab builds
 * its page on demand from the same page class, with its own shop number and the wishes the dialog
 * was opened with. The awakened shop depends on a feature being open, which both its button and
 * its tab check. Data of both shops is requested as soon as the dialog is set up.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import { Func_AwakeEquipShop } from '../../ids/functions';
import { Shop_AwakeEquip, Shop_GoldEquip } from '../../ids/shops';
import type { Button } from '../../platform/ui/controls';
import { Tab_AwakeEquip, Tab_GoldEquip } from './shopTabs';
import { ShopUtil } from './ShopUtil';
import { type EquipShopWish, SubEquipShopUI } from './SubEquipShopUI';

/** Where what the player no longer wears turns into better equipment. */
export class EquipShopUI extends TabHubUI<({ tabType?: number } & EquipShopWish) | void> {
  readonly pskinName = 'equipShopUISkin';
  declare goldEquipBtn: Button;
  declare awakeEquipBtn: Button;

  protected override get firstTab(): number {
    // A caller may open the dialog without data; then the gold tab comes first.
    return this.data?.tabType ?? Tab_GoldEquip;
  }
  protected override createTabs(): readonly Tab[] {
    const { roleLv, type, isLoadShopItemBuyUI } = this.data ?? {};
    // The result is a function, not a page: a page is created only when that function is called.
    const page = (shopId: number) => (): SubEquipShopUI => new SubEquipShopUI({ shopId, roleLv, type, isLoadShopItemBuyUI });
    // Hiding the button is not enough, because a caller can name the awakened tab in tabType
    // without any tap.
    const guard = (): boolean => FuncUtil.checkFuncOpen(Func_AwakeEquipShop);
    return [
      { id: Tab_GoldEquip, button: this.goldEquipBtn, dot: Badge.EquipShop, page: page(Shop_GoldEquip), tellAgain: true },
      { id: Tab_AwakeEquip, button: this.awakeEquipBtn, dot: Badge.AwakeEquipShop, page: page(Shop_AwakeEquip), tellAgain: true, guard },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.awakeEquipBtn.visible = FuncMgr.ins().isFuncOpen(Func_AwakeEquipShop);
    for (const shopId of [Shop_GoldEquip, Shop_AwakeEquip]) ShopUtil.reqDataAndCallback(shopId);
  }
}
