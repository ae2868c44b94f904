/*
 * Draws a panel for one artifact and one way of raising it, where the `layer` of the subclass
 * answers every question about places, attributes, prices and the request to send. A redraw asks
 * the layer for the place reached and the one after it, fills both columns, and then the cost if
 * there is a next place. A tap on the button sends one step. The panel stores no progress itself,
 * so the pushes and the bag and coin messages in `redrawsOn` are what keep it current.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { canStep, type Layer, mayStep } from './layers';
import { ShenqiCfg } from './ShenqiCfg';

export const artifactPushes = [
  Net.NetMsg_SHENQI_onShenQiInfoNty,
  Net.NetMsg_SHENQI_onShenQiYuanHunInfoNty,
  Net.NetMsg_SHENQI_onShenQiShenYuanInfoNty,
  Net.NetMsg_SHENQI_onShenQiAwakeInfoNty,
  Net.NetMsg_SHENQI_onShenQiJiLingInfoNty,
] as const;

/** Raises one artifact in one of its ways, a step a tap. */
export abstract class LayerUI extends PanelUILayer<{ shenqiId: number }> {
  /**
   * All five artifact pushes are listed, so the same set serves whichever layer a subclass
   * supplies. The bag and coin messages are there because the cost colours and the dot depend on
   * what the player holds.
   */
  protected override readonly redrawsOn = [...artifactPushes, Net.NetMsg_BAG_onItemChange, Net.NetMsg_PLAYER_onCoinChange];
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare curLabel: Label;
  declare nextLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  /** The coin that a step takes; hidden where it takes none. */
  declare coinGrp: Group;
  declare coinLabel: Label;
  declare upgradeBtn: Button;
  /** Stands in place of the cost at the top. */
  declare maxLvLabel: Label;
  protected abstract readonly layer: Layer;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
  }

  protected override refresh(): void {
    const { layer, data } = this;
    const cfg = ShenqiCfg.ins();
    const at = layer.at(data.shenqiId);
    // A missing next place is how the layer tells that the top is reached. It empties the next
    // column, hides cost and button, and shows the label for the top.
    const to = layer.next(data.shenqiId);
    this.nameLabel.text = cfg.getShenqiName(data.shenqiId);
    showcase(this.mcGrp, { model: cfg.getResKey(cfg.getShenqiResId(data.shenqiId)) }, { scale: 1.6 });
    this.curLabel.text = layer.text(at);
    this.nextLabel.text = to ? layer.text(to) : '';
    fillAttrs(this.attrLabelList, layer.attrs(data.shenqiId, at), { sep: '+' });
    fillAttrs(this.nextAttrLabelList, to ? layer.attrs(data.shenqiId, to) : [], { sep: '+' });
    show(!!to, this.costGrp, this.upgradeBtn);
    show(!to, this.maxLvLabel);
    this.refreshCost();
  }
  private refreshCost(): void {
    const { layer } = this;
    const id = this.data.shenqiId;
    const to = layer.next(id);
    // At the top there is no price to ask for, so the old cost texts stay as they were; `refresh`
    // has already hidden their group.
    if (!to) return;
    const [itemId, need] = layer.price(id, to);
    // A layer without a `coin` method counts as costing 0, which hides the coin group. The
    // comparison below includes equality: with a cost of 500, holding exactly 500 is green and 499
    // is red.
    const coin = layer.coin?.(id, to) ?? 0;
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    show(coin > 0, this.coinGrp);
    this.coinLabel.text = String(coin);
    this.coinLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.upgradeBtn, canStep(layer, id));
  }
  /** The step after the next one may break through, which takes another item. */
  private upgrade(): void {
    const { shenqiId } = this.data;
    if (mayStep(this.layer, shenqiId)) this.requestOnce(this.layer.request, { shenQiId: shenqiId }, () => this.refresh());
  }
}
