/*
 * Draws one item of the guild's exchange and sends the request when its button is tapped. The row
 * keeps no state of its own: both taps and every redraw read the current data, so the row can be
 * handed other goods. A redraw paints the item, the name and either the button or the mark for
 * bought goods, then sets each price against the amount that Guild2Mgr reports as held.
 */
import { PanelRow } from '../../app/PanelRow';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_GUILD_GuildConvert } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { Guild2Mgr, type GuildGoods } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';

const ENOUGH = 0x089a01;
const TOO_LITTLE = 0xfd0606;
const GAP = 2;

/** Something that can be had once, for one or two currencies. */
export class GuildConvertItem_IR extends PanelRow<GuildGoods> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare costNameLabel1: Label;
  declare costLabel1: Label;
  declare costNameLabel2: Label;
  declare costLabel2: Label;
  declare convertBtn: Button;
  declare boughtImg: Image;

  protected override onUIComplete(): void {
    this.itemComp.nameLabel.visible = false;
    this.boughtImg.touchEnabled = false;
    this.bindTap(this.itemComp.iconImg, () => UIUtil.loadCommonItemTip(GuildCfg.ins().getConvertItemId(this.data.id)));
    // The request names the goods by their index, while the lookups in GuildCfg go by id; the two
    // fields can't be swapped.
    this.bindTap(this.convertBtn, () => this.requestOnce(NetMsg_GUILD_GuildConvert, { index: this.data.index }));
  }
  override dataChanged(): void {
    const { id, isBuy } = this.data;
    const cfg = GuildCfg.ins();
    const quality = cfg.getConvertItemQuality(id);
    UIUtil.initBagItem2(this.itemComp, cfg.getConvertItemId(id), quality);
    this.itemComp.nameLabel.visible = false;
    this.nameLabel.text = cfg.getConvertItemName(id);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(quality);
    this.refreshCosts();
    this.convertBtn.visible = !isBuy;
    this.boughtImg.visible = isBuy;
  }
  private refreshCosts(): void {
    const cost = GuildCfg.ins().getConvertCost(this.data.id);
    const places = [
      [this.costNameLabel1, this.costLabel1],
      [this.costNameLabel2, this.costLabel2],
    ];
    for (const [i, [name, amount]] of places.entries()) {
      // A pair of labels without a cost entry is hidden, so nothing is left over from goods drawn
      // here before. With one entry, i = 1 gives 1 < 1, which is false, and the second pair
      // disappears.
      name.visible = amount.visible = i < cost.length;
      if (!cost[i]) continue;
      const [attrType, need] = cost[i];
      const held = Guild2Mgr.ins().getAttrVal(attrType);
      name.text = BagCfg.ins().getItemNameByType(attrType);
      amount.text = `${held}/${need}`;
      // Holding exactly the price is enough: 50/50 takes the colour ENOUGH, 49/50 takes
      // TOO_LITTLE.
      amount.textColor = held >= need ? ENOUGH : TOO_LITTLE;
      UIUtil.centerHorzLabelList([name, amount], 0, GAP);
    }
  }
}
