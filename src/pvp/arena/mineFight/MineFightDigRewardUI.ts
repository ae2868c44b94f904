import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { draw } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_MINEFIGHT_DigRewardDrawn } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { NetMsg_MINEFIGHT_DigDraw, NetMsg_MINEFIGHT_DigReward } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { MineFightCfg } from './MineFightCfg';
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
  declare bgComp: BgComp;
  declare cartScroller: Scroller;
  private readonly carts = new ArrayCollection<CartRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.cartScroller, { dp: this.carts, ir: MineFightDigRewardItem_IR, irsn: 'mineFightDigReward_item' });
    const { type } = this.data ?? { type: Mine_Xiantong };
    this.requestMsg(NetMsg_MINEFIGHT_DigReward, { type }, ({ harvesters }) => {
      const itemsOf = (cart: number): CartRow['items'] => harvesters.find(({ index }) => index === cart)?.items ?? [];
      this.carts.source = MineFightBattleType.map((_kind, index) => ({ type, index, items: itemsOf(index) }));
    });
  }
}

export class MineFightDigRewardItem_IR extends PanelRow<CartRow> {
  declare nameLabel: Label;
  declare itemList: List<CartItem>;
  declare drawBtn: Button;
  private readonly cells = new ArrayCollection<CartItem>();

  protected override onUIComplete(): void {
    this.bindList(this.itemList, { dp: this.cells, ir: MineFightDigRewardItem_Item_IR, irsn: 'reward_rareitem02' });
    this.bindTap(this.drawBtn, () => this.draw());
  }
  override dataChanged(): void {
    const { index, items } = this.data;
    const free = Math.max(MineFightCfg.ins().getCarGeziNum() - items.length, 0);
    this.nameLabel.text = MineFightUtil.getDigCarNameByIndex(index);
    this.cells.source = [...items.map(({ ck: id, cv: count }) => ({ id, count })), ...Array.from({ length: free }, () => ({ count: 0 }))];
    UIUtil.setGrey(this.drawBtn, !items.length);
    this.drawBtn.touchEnabled = items.length > 0;
  }
  private draw(): void {
    const cart = this.data;
    this.requestOnce(NetMsg_MINEFIGHT_DigDraw, { type: cart.type, index: cart.index }, () => {
      SN.DLM(LocalMsg_MINEFIGHT_DigRewardDrawn);
      cart.items = [];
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
      if (this.data.id) UIUtil.loadCommonItemTip(this.data.id);
    });
  }
  override dataChanged(): void {
    const { id, count } = this.data;
    this.cntLabel.visible = !!id;
    if (id) UIUtil.initRewardItem1(this, id, count);
    else draw(this, { icon: '', frame: '65baikuang', base: '65wupinzhidi' });
    this.nameLabel.visible = false;
  }
}
