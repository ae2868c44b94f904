/*
 * Shows an equipment shop with a row of levels above its goods, where one level is selected at a
 * time. The selected `lv` is the shared state: `getItemIds` filters the shop's rows by it, and the
 * level entries take their mark from it. Picking a level stores it, then rebuilds the entries and
 * the goods list. The same page serves Shop_GoldEquip and Shop_AwakeEquip, which differ in title,
 * renderer, badge and the panel behind the source button.
 */
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { revealRow } from '../../common/uiScroll';
import { Badge } from '../../ids/badges';
import { Panel_AwakeGoldEquipFenjieUI, Panel_GoldEquipFenjieUI, Panel_ShopItemBuyUI } from '../../ids/panels';
import { Shop_AwakeEquip, Shop_GoldEquip } from '../../ids/shops';
import { ArrayCollection, type Button, type ItemRenderer, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import type { Erased } from '../../platform/untyped';
import { RoleMgr } from '../../role/RoleMgr';
import { AwakeEquipShopItem_IR } from './AwakeEquipShopItem_IR';
import { AwakeEquipShopLvItem_IR, EquipShopLvItem_IR, type LvEntry } from './EquipShopLvItem_IR';
import { pieceOf } from './goods';
import { piecesOf } from './pieces';
import { ShopBaseUI, type ShopTabData } from './ShopBaseUI';

export interface EquipShopWish {
  /** The level of the equipment that is sold, or of the next one below; only with `type` 2. */
  roleLv?: number;
  /**
   * 2 or nothing asks for equipment; another number opens the page on the items.
   */
  type?: number;
  /** Asks at once how many of the first goods the player wants. */
  isLoadShopItemBuyUI?: boolean;
}
/**
 * Stands in the level list for goods that are items, and sorts before the positive levels.
 */
const ITEMS = 0;
/** The kind that asks for equipment. */
const EQUIPMENT = 2;

/** The shops for gold and for awakened gold equipment, which list one level at a time. */
export class SubEquipShopUI extends ShopBaseUI {
  declare lvScroller: Scroller;
  declare getSourceBtn: Button;
  private lv = ITEMS;
  private readonly levels = new ArrayCollection<LvEntry>();

  constructor(data: ShopTabData & EquipShopWish) {
    super(data);
  }
  protected override getSkinName(): string {
    return 'subEquipShopUISkin';
  }
  protected override getItemSkinName(): string {
    return 'equipShop_item';
  }
  protected override getItemRenderer(): new () => ItemRenderer<Erased> {
    return AwakeEquipShopItem_IR;
  }

  protected override initTitle(): void {
    super.initTitle();
    if (this.titleLabel && this.shopId === Shop_AwakeEquip) this.titleLabel.text = SN.GS('awake_equip_shop');
  }
  protected override refreshTipLabel(): void {
    super.refreshTipLabel();
    if (this.passCountLabel) this.passCountLabel.visible = this.shopId === Shop_GoldEquip;
  }
  protected override initItemScroller(): void {
    const ir = this.shopId === Shop_AwakeEquip ? AwakeEquipShopLvItem_IR : EquipShopLvItem_IR;
    const picked = ({ id }: LvEntry): void => this.selLv(id);
    this.bindList(this.lvScroller, { dp: this.levels, ir, irsn: 'equipShopLv_item', layout: new HorizontalLayout({ gap: 8 }), picked });
    // The level has to be chosen before the entries are built, which mark it, and before the base
    // class sets up the goods, because `getItemIds` filters by it.
    this.lv = this.firstLv();
    this.refreshLevels();
    revealRow(this.lvScroller, this.allLevels.indexOf(this.lv), this.allLevels.length);
    super.initItemScroller();
  }
  protected override initCommon(): void {
    super.initCommon();
    if ((this.data as EquipShopWish).isLoadShopItemBuyUI) this.offerFirst();
    this.bindPanel(this.getSourceBtn, this.shopId === Shop_GoldEquip ? Panel_GoldEquipFenjieUI : Panel_AwakeGoldEquipFenjieUI);
  }
  protected override regDots(): void {
    this.regDot(this.shopId === Shop_GoldEquip ? Badge.EquipShopSource : Badge.AwakeEquipShopSource, this.getSourceBtn);
  }

  private offerFirst(): void {
    // Takes the first goods of the level now selected; an empty list opens nothing.
    const [goods] = this.goods.source;
    if (goods) openPanel(Panel_ShopItemBuyUI, { ...goods, itemId: this.cfg.getItemId(goods.id), equipId: pieceOf(goods) });
  }
  /** The level of a row, 0 for items. */
  private lvOf(id: number): number {
    return this.cfg.getItemId(id) ? ITEMS : piecesOf(this.shopId).lv(pieceOf({ id, shopId: this.shopId }));
  }
  private get allLevels(): number[] {
    // Reads the rows through `super`, since this class's own `getItemIds` would return just the
    // selected level. The comparator makes the order numeric; the default sort would put 100
    // before 80.
    return [...new Set(super.getItemIds().map((id) => this.lvOf(id)))].sort((a, b) => a - b);
  }
  private firstLv(): number {
    const { roleLv, type } = this.data as EquipShopWish;
    // Without a wished level the player's own level counts.
    const wanted = type === undefined || type === EQUIPMENT ? (roleLv ?? RoleMgr.ins().getLv()) : ITEMS;
    const { allLevels } = this;
    // Relies on the ascending order. With levels 0, 60 and 80, a wish of 75 gives 60. If even the
    // lowest level is above the wish, that lowest one is taken, and a shop without rows gives 0.
    return allLevels.findLast((lv) => lv <= wanted) ?? allLevels[0] ?? ITEMS;
  }
  private selLv(lv: number): void {
    this.lv = lv;
    this.refreshLevels();
    this.refreshShopItemScroller();
  }
  private refreshLevels(): void {
    // The entries are made anew because each carries its own `sel` mark, which changes on the old
    // and the new level.
    this.levels.replaceAll(this.allLevels.map((id) => ({ shopId: this.shopId, id, sel: id === this.lv })));
  }
  protected override getItemIds(): readonly number[] {
    return super.getItemIds().filter((id) => this.lvOf(id) === this.lv);
  }
}
