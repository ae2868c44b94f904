/*
 * Shows what each cart of a kind has brought and lets the player draw it. The panel asks the
 * server for the contents when it opens and again whenever the set of returned carts changes,
 * which it notices by comparing back with asked. Each row fills its cells with items and free
 * places. After a draw the row empties its own cart and tells the other panels by a local message.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { draw } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_MINEFIGHT_DigRewardDrawn } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { MineFightCfg } from './MineFightCfg';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { Mine_Xiantong, MineFightBattleType } from './mineKinds';

interface CartRow {
  type: number;
  index: number;
  items: readonly Messages['CommonKV1'][];
}
interface CartItem {
  id?: number;
  count: number;
}

/** What the carts of a kind have brought. */
export class MineFightDigRewardUI extends PanelUILayer<{ type: number } | void> {
  readonly pskinName = 'mineFightDigRewardUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MINEFIGHT_Nty30477];
  declare bgComp: BgComp;
  declare cartScroller: Scroller;
  private readonly type = this.data?.type ?? Mine_Xiantong;
  /**
   * Every cart has an empty row from the start, so the list stands before the answer comes. The
   * initialiser uses type, which must therefore be declared above it.
   */
  private readonly carts = new ArrayCollection<CartRow>(MineFightBattleType.map((_kind, index) => ({ type: this.type, index, items: [] })));
  /** The carts that were back when the server was last asked. */
  private asked = '';

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.cartScroller, { dp: this.carts, ir: MineFightDigRewardItem_IR, irsn: 'mineFightDigReward_item' });
    this.askRewards();
  }
  /**
   * The returned carts as one string, because two arrays with the same content would never compare
   * as equal. If the first and third carts are back, it holds the first and third kinds, joined by
   * a comma.
   */
  private get back(): string {
    return MineFightBattleType.filter((_kind, index) => MineFightMgr.ins().isThisMineHasReward(this.type, index)).join();
  }
  private askRewards(): void {
    const { type } = this;
    // Noted before the request goes out, so a redraw while the answer is still on its way doesn't
    // ask a second time.
    this.asked = this.back;
    this.requestMsg(Net.NetMsg_MINEFIGHT_DigReward, { type }, ({ harvesters }) => {
      // The answer need not name every cart; one that it leaves out counts as empty.
      const itemsOf = (cart: number): CartRow['items'] => harvesters.find(({ index }) => index === cart)?.items ?? [];
      this.carts.source = MineFightBattleType.map((_kind, index) => ({ type, index, items: itemsOf(index) }));
    });
  }
  /** Carts come back while the panel is open. */
  protected override refresh(): void {
    // A new array with the same row objects: where a cart is can change without its items, and the
    // rows keep the items they have until an answer comes.
    this.carts.source = [...this.carts.source];
    if (this.back !== this.asked) this.askRewards();
  }
}

export class MineFightDigRewardItem_IR extends PanelRow<CartRow> {
  declare nameLabel: Label;
  declare itemList: List<CartItem>;
  declare drawBtn: Button;
  /** Tells where an empty cart is, in place of free cells and a button that does nothing. */
  declare stateLabel?: Label;
  private readonly cells = new ArrayCollection<CartItem>();

  protected override onUIComplete(): void {
    this.bindList(this.itemList, { dp: this.cells, ir: MineFightDigRewardItem_Item_IR, irsn: 'reward_rareitem02' });
    this.bindTap(this.drawBtn, () => this.draw());
  }
  override dataChanged(): void {
    const { type, index, items } = this.data;
    // With room for 8 and 3 items there are 5 free places. A cart with more items than room has
    // none, and all its items are still shown.
    const free = Math.max(MineFightCfg.ins().getCarGeziNum() - items.length, 0);
    this.nameLabel.text = MineFightUtil.getDigCarNameByIndex(index);
    this.cells.source = [...items.map(({ ck: id, cv: count }) => ({ id, count })), ...Array.from({ length: free }, () => ({ count: 0 }))];
    UIUtil.setGrey(this.drawBtn, !items.length);
    this.drawBtn.touchEnabled = items.length > 0;
    // Skins without this label keep the free cells and the grey button. With it, an empty cart
    // shows only the text.
    if (!this.stateLabel) return;
    this.itemList.visible = this.drawBtn.visible = items.length > 0;
    this.stateLabel.text = items.length ? '' : MineFightUtil.whereIs(type, index);
  }
  private draw(): void {
    // The cart is held on to, because the row may show another one by the time the answer arrives.
    const cart = this.data;
    this.requestOnce(Net.NetMsg_MINEFIGHT_DigDraw, { type: cart.type, index: cart.index }, () => {
      SN.DLM(LocalMsg_MINEFIGHT_DigRewardDrawn);
      cart.items = [];
      // Only a row that still shows the drawn cart is redrawn. If a new answer has replaced the
      // rows meanwhile, the new data stays untouched.
      if (this.data === cart) this.dataChanged();
    });
  }
}

/** A thing in a cart, or a free place. */
export class MineFightDigRewardItem_Item_IR extends ItemRenderer<CartItem> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare nameLabel: Label;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => {
      // A free place has no id and so opens no tip. The id is read when the handler runs, as the
      // cell may have got other data since it was built.
      if (this.data.id) UIUtil.loadCommonItemTip(this.data.id);
    });
  }
  override dataChanged(): void {
    const { id, count } = this.data;
    // Set on each change of data, since a cell that showed a free place can be given an item
    // later, and the other way round.
    this.cntLabel.visible = !!id;
    if (id) UIUtil.initRewardItem1(this, id, count);
    else draw(this, { icon: '', frame: '65baikuang', base: '65wupinzhidi' });
    this.nameLabel.visible = false;
  }
}
