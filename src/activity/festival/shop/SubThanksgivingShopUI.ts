/*
 * Fills in the parts of the base shop page that differ for a shop with stars: skins, item
 * renderer, goods and the group at the bottom. Progress is worked out from two sources, the
 * manager for the star and the renewals made so far, and the configuration for the range of
 * renewals that belongs to a star, read by the page's plan. The bottom group is drawn once at the
 * start; after that, the reply to a renewal or the server's push redraws the free count, the
 * progress and the goods together.
 */
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import { Panel_SubThanksgivingShopPreviewUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Group, Image, ItemRenderer, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { Erased } from '../../../platform/untyped';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';
import { ShopBaseUI } from '../../../shop/base/ShopBaseUI';
import { act } from '../../base/act';
import type { StarShopCfg } from './StarShopCfg';
import type { StarShopMgr } from './StarShopMgr';

const TOP_STAR = 3;
/** Where the price stands when there is an old one above it, and when it is alone. */
const PRICE_BELOW = 33;
const PRICE_ALONE = 18;

export class ThanksgivingShopItem_IR extends CommonShopItem_IR {
  protected override refreshDiscount(): void {
    super.refreshDiscount();
    // Equal prices count as no discount. An old price of 100 over a price of 80 puts the group at
    // 33, while 80 and 80 put it at 18.
    this.priceGrp.y = this.oldPrice > this.price ? PRICE_BELOW : PRICE_ALONE;
  }
}

/** The shop whose star rises as the player has its goods renewed. */
export class SubThanksgivingShopUI extends ShopBaseUI {
  /**
   * `declare` emits no code, so these parts have to be on the instance before `initBottomGrp` uses
   * them.
   */
  declare timeTickLabel: Label;
  declare previewLabel: Label;
  declare descImg: Image;
  declare starBar: ProgressBar;
  declare percentLabel: Label;
  declare starImgList: Parts<Image>;
  declare refreshBtnGrp: Group;
  declare refreshBtn: Button;
  declare refreshAttrTypeImg: Image;
  declare refreshCostLabel: Label;
  declare freeTimesLabel: Label;
  /**
   * Typed as undefined, these four cannot be used as a label or a picture in this class.
   */
  declare titleLabel?: undefined;
  declare attrTypeImg?: undefined;
  declare tipLabel?: undefined;
  declare refreshLabel?: undefined;

  private get stars(): StarShopCfg {
    return this.cfg as StarShopCfg;
  }
  private get state(): StarShopMgr {
    return this.mgr as StarShopMgr;
  }
  protected override getSkinName(): string {
    return 'subThanksgivingShopUISkin';
  }
  protected override getItemSkinName(): string {
    return 'thanksgivingShop_item';
  }
  protected override getItemRenderer(): new () => ItemRenderer<Erased> {
    return ThanksgivingShopItem_IR;
  }
  /**
   * The manager is asked, not the configuration.
   */
  protected override getItemIds(): readonly number[] {
    return this.mgr.getAllItemIds();
  }

  protected override initBottomGrp(): void {
    this.bindLink(this.previewLabel, () => this.showPreview());
    this.bindTap(this.refreshBtnGrp, () => this.onRefreshProduct());
    this.bindPanel(this.descImg, Panel_SysDescScrollerUI, { key: 'thanksgiving_shop_desc' });
    // Once is enough here, as the number of pictures shown does not depend on the player's star;
    // `refreshProgress` changes just their source.
    this.starImgList.forEach((star, i) => (star.visible = i < TOP_STAR));
    this.refreshFreeCount();
    this.refreshProgress();
    this.refreshTimeTick();
  }
  private showPreview(): void {
    openPanel(Panel_SubThanksgivingShopPreviewUI, { shopId: this.shopId, plan: this.planId });
  }
  protected override refreshTimeTick(): void {
    this.countdown(this.timeTickLabel, () => act(this.activityId).endTime(), toCountDownTimeStr_Long);
  }
  /** The push has brought the new goods. */
  protected override reqAndRefreshItemScroller(): void {
    // This override sends no request of its own; it draws from what is already held.
    this.refreshShopItemScroller();
  }
  protected override regNetMsgHdlrs(): void {
    // The reply and the push may come apart. Both redraw, so whichever comes last leaves the page
    // with the state held by then.
    for (const id of [Net.NetMsg_ThanksgivingShop_refresh, Net.NetMsg_ThanksgivingShop_ThanksgicingShopNty])
      this.addNetMsgHdlr(id, () => {
        this.refreshFreeCount();
        this.refreshProgress();
        this.replaceShopItemScroller();
      });
  }

  private refreshProgress(): void {
    const star = this.state.getShopStar();
    const isTop = star >= TOP_STAR;
    // At the top star there is no next one to count towards, so the range is not asked for and 1
    // serves as the maximum.
    const max = isTop ? 1 : this.stars.getShopStarMaxProgress(star, this.planId);
    // Renewals are counted over the whole activity, so those up to the end of the star before are
    // taken off. With 7 renewals at star 2, where star 1 ends at 5, the value is 2. At star 1 this
    // asks for the range of star 0, which must therefore give a pair as well.
    const value = this.state.getCurTimes() - this.stars.getShopStarExtent(star - 1, this.planId)[1];
    show(false, this.starBar.labelDisplay);
    this.starBar.maximum = max;
    this.starBar.value = value;
    this.percentLabel.text = isTop ? 'max' : `${value} / ${max}`;
    // With star 2, the first two pictures get the first source and the others the second.
    this.starImgList.forEach((img, i) => (img.source = i < star ? '95xingxing1' : '95xingxing2'));
  }
}
