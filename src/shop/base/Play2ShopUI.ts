/*
 * Shows a list of shops beside the goods of the chosen one. Choosing a shop stores its number,
 * marks its row, redraws title and goods, and then requests its data. The stored number is the
 * shared state: the tip, the source link and the fallback at the start all work on it. The shops
 * come from PlayShopCfg, and the goods rows from the common shop row.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { openSources } from '../../common/source/sources';
import { revealRow } from '../../common/uiScroll';
import * as UIUtil from '../../common/UIUtil';
import { Item_Gold } from '../../ids/moneyItems';
import { Shop_Guild } from '../../ids/shops';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { type Layout, VerticalLayout } from '../../platform/ui/layouts';
import { CommonShopItem_IR } from './CommonShopItem_IR';
import { CHOICE_COLORS } from './EquipShopLvItem_IR';
import { PlayShopCfg } from './PlayShopCfg';
import { ShopBaseUI, type ShopTabData } from './ShopBaseUI';
import { ShopUtil } from './ShopUtil';

/**
 * Adds nothing to the common row, but gives this list a renderer class of its own.
 */
export class PlayShopItem_IR extends CommonShopItem_IR {}

/** One shop of the list. */
export class PlayShopTypeItem_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = PlayShopCfg.ins().getName(id) ?? '';
    this.nameLabel.textColor = sel ? CHOICE_COLORS.selected : CHOICE_COLORS.other;
    this.bgImg.source = sel ? '60anniu031' : '60anniu030';
    // Looked up at each redraw rather than kept in the entry, so a redraw is enough to bring the
    // dot up to date.
    this.dotImg.visible = DotUtil.isPlayShopDotActive(id);
  }
}

/** The shops of all features in one list. */
export class Play2ShopUI extends ShopBaseUI {
  declare bgComp?: BgComp;
  declare typeScroller: Scroller;
  declare srcLabel: Label;
  private readonly types = new ArrayCollection<{ id: number; sel: boolean }>();

  constructor(data: ShopTabData | void) {
    // The dialog can be opened without data, and the base class then gets an empty object instead
    // of undefined.
    super(data ?? {});
  }
  protected override getSkinName(): string {
    return 'play2ShopUISkin';
  }
  protected override getItemSkinName(): string {
    return 'playShop_item';
  }
  protected override getItemRenderer(): new () => CommonShopItem_IR {
    return PlayShopItem_IR;
  }
  protected override getItemLayout(): Layout {
    return new VerticalLayout({ gap: 6 });
  }
  protected override getItemIds(): readonly number[] {
    return this.cfg.getAllItemCnfIds();
  }

  get shopIdSel(): number {
    return this.shopId;
  }
  protected override initShopId(): void {
    super.initShopId();
    const shops = PlayShopCfg.ins().getAllIds();
    // A number that the list does not hold, such as that of the pet shop, which PlayShopCfg leaves
    // out, gives way to the first shop. With an empty list it becomes 0.
    if (!shops.includes(this.shopId)) this.shopId = shops[0] ?? 0;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    const rows = { dp: this.types, ir: PlayShopTypeItem_IR, irsn: 'playShop_typeItem', layout: new VerticalLayout({ gap: 9 }) };
    this.bindList(this.typeScroller, { ...rows, picked: ({ id }) => this.selShop(id) });
    this.srcLabel.aett(() => this.openSource());
    // This fills the list of shops, which is still empty after binding, so it has to come before
    // the scrolling below.
    this.selShop(this.shopId);
    const shops = PlayShopCfg.ins().getAllIds();
    // A shop far down the list would otherwise be chosen but out of sight.
    revealRow(this.typeScroller, shops.indexOf(this.shopId), shops.length);
  }
  private selShop(shopId: number): void {
    // Set first, because the steps below draw the shop that this field names.
    this.shopId = shopId;
    // Every entry is made anew with its own mark, so exactly the entries of the chosen shop are
    // selected and the previous one loses its mark.
    this.types.replaceAll(
      PlayShopCfg.ins()
        .getAllIds()
        .map((id) => ({ id, sel: id === shopId })),
    );
    this.initTitle();
    this.refresh();
    this.refreshShopItemScroller();
    // The request comes last: what is already known shows at once, without waiting for the server.
    ShopUtil.reqDataAndCallback(shopId);
  }
  protected override onDotsChanged(): void {
    // The entries stay the same; their rows only have to be drawn again to look up their dots.
    this.types.refresh();
  }

  protected override refreshTipLabel(): void {
    super.refreshTipLabel();
    const source = ShopUtil.shopId2SrcStr(this.shopId);
    const buysGold = ShopUtil.shopId2ItemId(this.shopId) === Item_Gold;
    if (this.refreshLabel) this.refreshLabel.textColor = this.shopId === Shop_Guild ? UIUtil.GREEN_COLOR1 : UIUtil.BROWN_COLOR1;
    // A shop whose currency is gold loses the link where recharging may not be shown; for other
    // currencies a source text is enough.
    this.srcLabel.visible = !!source && (!buysGold || PlatformUtil.canShowRecharge());
    this.srcLabel.text = source ? SN.GS(source) : '';
    UIUtil.underline(this.srcLabel);
  }
  private openSource(): void {
    const itemId = ShopUtil.shopId2ItemId(this.shopId);
    // A shop without a currency item has nothing to look up, so the tap does nothing.
    if (itemId) openSources(itemId);
  }
}
