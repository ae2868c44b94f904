import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import type { Button, Label } from '../../platform/ui/controls';
import { ShopBaseUI } from './ShopBaseUI';
import { ShopUtil } from './ShopUtil';

export interface ShopTab {
  id: number;
  shopId: number;
  button?: Button;
  /** The badge on the tab's button. */
  dot?: number;
  /** Says why when its shop is still locked. */
  guarded?: boolean;
}

/** Numbered shops side by side. */
export abstract class ShopHubUI<Data extends { tabType?: number } | { shopId: number } | void = { tabType?: number } | void> extends TabHubUI<Data> {
  /** A hint that is shown with the first tab. */
  declare tipLabel?: Label;

  /** The first one is shown when nobody asks for another. */
  protected abstract get shopTabs(): readonly ShopTab[];
  /** The shops whose lists of goods the hub asks for. */
  protected get shopIds(): readonly number[] {
    return this.shopTabs.map(({ shopId }) => shopId);
  }

  protected override createTabs(): readonly Tab[] {
    return this.shopTabs.map(({ id, shopId, button, dot, guarded }) => ({
      id,
      button,
      dot,
      page: () => new ShopBaseUI({ shopId }),
      guard: guarded ? () => FuncUtil.checkFuncOpen(ShopUtil.shopId2FuncId(shopId)) : undefined,
    }));
  }
  protected override get firstTab(): number {
    const { tabType } = (this.data ?? {}) as { tabType?: number };
    return tabType ?? this.shopTabs[0]!.id;
  }
  protected override initCommon(): void {
    super.initCommon();
    for (const shopId of this.shopIds) ShopUtil.reqDataAndCallback(shopId);
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    if (!this.tipLabel) return;
    this.tipLabel.visible = this.tabType === this.shopTabs[0]!.id;
    this.addChild(this.tipLabel); // above the pages
  }
}
