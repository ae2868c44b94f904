/*
 * Shows one worn soul jade as it is now and, below the top level, as it would be after the next,
 * with the price in fragments and coins. What is fixed by the panel's data is bound once in
 * initCommon; refresh reads the rest from the managers by the jade's id. The buttons send requests
 * and change no state here, so a new level appears with a redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { linkToSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_XiantongYuhunBagUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import type { AttrVal } from '../../aux2/attrVals';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { canRaiseYuhun, yuhunPrice } from './yuhunPrice';
import { fillYuhunAttrs, showYuhunCell, yuhunFc, yuhunName } from './yuhunTexts';

/** A worn soul jade: raises it, changes it or takes it off. */
export class XiantongYuhunPropertyUI extends PanelUILayer<{ xiantongId: number; type: number; yuhunUId: number }> {
  readonly pskinName = 'xiantongYuhunPropertyUISkin';
  /**
   * The level, the fragments held and the coins can each change while the panel is open. Without
   * one of these the attributes, the counts or the colour of the price would go stale.
   */
  protected override readonly redrawsOn = [Net.NetMsg_XIANTONG_YuHunReinforce, Net.NetMsg_BAG_onItemChange, Net.NetMsg_PLAYER_onCoinChange];
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare yuhunComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare yuhunAttrLabelList: Parts<Label, 5>;
  declare yuhunAttrValLabelList: Parts<Label, 5>;
  /** After the next level; hidden at the top. */
  declare nextGrp?: Group;
  declare nextYuhunAttrLabelList: Parts<Label, 5>;
  declare nextYuhunAttrValLabelList: Parts<Label, 5>;
  declare costGrp?: Group;
  declare fragImg: Image;
  declare fragLabel: Label;
  declare coinLabel: Label;
  declare maxLabel?: Label;
  declare srcLabel: Label;
  declare strengthenBtn: Button;
  declare changeBtn: Button;
  declare unequipBtn: Button;

  protected override initCommon(): void {
    const { xiantongId, type, yuhunUId } = this.data;
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.addDotImg(this.strengthenBtn);
    // The id is taken from the panel's data when it is bound: this panel stays with one jade for
    // as long as it is open.
    this.bindTap(this.strengthenBtn, () => this.requestOnce(Net.NetMsg_XIANTONG_YuHunReinforce, { yuhunUId }));
    this.bindTap(this.changeBtn, () => {
      openPanel(Panel_XiantongYuhunBagUI, { xiantongId, type });
      // Closes because a choice in the bag may put another jade into this slot, and this panel
      // would go on describing the old one.
      this.close();
    });
    this.bindTap(this.unequipBtn, () => this.unequip());
    // Handed over as a function, so the item id is looked up when the link asks for it.
    linkToSources(this.srcLabel, () => XiantongYuhunMgr.ins().getYuhunFragItemId());
  }
  protected override refresh(): void {
    const mgr = XiantongYuhunMgr.ins();
    const uid = this.data.yuhunUId;
    const attrs = mgr.getYuhunAttrs(uid);
    showYuhunCell(this.yuhunComp, mgr.getItemId(uid));
    this.nameLabel.text = yuhunName(mgr.getItemId(uid), mgr.getYuhunLv(uid));
    UIUtil.setFcComp(this.fcComp, yuhunFc(attrs));
    fillYuhunAttrs(this.yuhunAttrLabelList, this.yuhunAttrValLabelList, attrs);
    this.refreshNext(attrs);
  }
  private refreshNext(attrs: readonly AttrVal[]): void {
    const uid = this.data.yuhunUId;
    const price = yuhunPrice(uid);
    show(!!price, this.nextGrp, this.costGrp, this.strengthenBtn);
    show(!price, this.maxLabel);
    // Stands before the early return so that the dot is also switched off at the top level, where
    // canRaiseYuhun compares with Infinity and gives false.
    this.switchDotImg(this.strengthenBtn, canRaiseYuhun(uid));
    // At the top there is no price to unpack, and no next level for grown to look up.
    if (!price) return;
    const [fragments, coin] = price;
    const itemId = XiantongYuhunMgr.ins().getYuhunFragItemId();
    fillYuhunAttrs(this.nextYuhunAttrLabelList, this.nextYuhunAttrValLabelList, grown(uid, attrs));
    this.fragImg.source = BagCfg.ins().getItemIconUrl(itemId);
    showHeld(this.fragLabel, BagMgr.ins().getItemCountByItemId(itemId), fragments);
    this.coinLabel.text = UIUtil.getValueStr(coin);
    // Having exactly the price is enough, as in canRaiseYuhun: 50 coins against a price of 50 stay
    // brown, 49 turn red.
    this.coinLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
  }
  private unequip(): void {
    const { xiantongId, type: partType } = this.data;
    // Closes in the callback of the request and not at the tap, so the panel stays until then.
    this.requestOnce(Net.NetMsg_XIANTONG_YuhunPutOn, { xiantongId, partType, yuhunUId: 0 }, () => this.close());
  }
}

/** One level higher; the first attribute gains more than the others. */
function grown(uid: number, attrs: readonly AttrVal[]): AttrVal[] {
  // Works from the attributes that refresh has already read. With gains of 10 for the first and 4
  // for the others, values of 100, 40 and 40 become 110, 44 and 44.
  const mgr = XiantongYuhunMgr.ins();
  const cfg = XiantongYuhunCfg.ins();
  // The gain is looked up under the level to be reached, whereas yuhunPrice looks up the cost
  // under the present one. The tuple type lets both values be spread into the two lookups.
  const next = [mgr.getYuhunLv(uid) + 1, cfg.getYuhunQuality(mgr.getItemId(uid))] as const;
  const gain = (place: number): number => (place ? cfg.getYuhunUpOtherAttr(...next) : cfg.getYuhunUpMainAttr(...next));
  // Makes new objects, because the list passed in is also what the current column was drawn from.
  return attrs.map(({ attrType, attrVal }, place) => ({ attrType, attrVal: attrVal + gain(place) }));
}
