/*
 * Shows what activating one avatar gives and sends the request for it, at the price of one item.
 * The figure, name and attributes are set once in `initCommon`, since they depend on the avatar
 * alone; `refresh` redraws the item and its count when the bag changes. A successful request leads
 * on to the panel for new looks and closes this one. SubFlyHuashenUI tests the ascension level
 * before it opens this panel; here the item alone is tested.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import { Look_Huashen } from '../../../common/model/slots';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { UnlockNewFormUI } from '../../../common/UnlockNewFormUI';
import { NetMsg_BAG_onItemChange, NetMsg_FLY_HuashenActiveUp } from '../../../ids/netMessages';
import { Panel_UnlockNewFormUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { showHuashenName, standHuashen } from './showHuashen';

/** Activates an avatar with its item. */
export class HuashenActiveUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'huashenActiveUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bkImg?: SceneNode;
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  declare nameBgImg?: Image;
  declare mcGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare costLabel: Label;
  declare attrLabelList: Parts<Label, 4>;
  declare fcComp: FcCell;
  declare activeBtn: Button;

  private get itemId(): number {
    return FlyHuashenCfg.ins().getHuashenActiveItemId(this.data.id);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.activeBtn, () => this.activate());
    this.addDotImg(this.activeBtn);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.itemId));
    standHuashen(this.mcGrp)(this.data.id);
    showHuashenName(this.nameLabel, this.nameBgImg, this.data.id);
    // Taken from the config and not from FlyHuashenMgr, which scales the values by level and
    // counts the full 100 per cent just after activation. Here the player sees what the activation
    // itself adds.
    const attrs = FlyHuashenCfg.ins().getHuashenAttrs(this.data.id);
    fillAttrs(this.attrLabelList, attrs, { sep: '+' });
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
  }
  protected override refresh(): void {
    const { itemId } = this;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    const quality = BagCfg.ins().getItemQuality(itemId);
    UIUtil.initBagItem2(this.itemComp, itemId, quality);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.itemNameLabel.textColor = UIUtil.getQualityColorLCBG(quality);
    // The price is fixed at one item, so any count above 0 is enough: it turns the label green and
    // lights the button's dot.
    this.costLabel.text = `(${held}/1)`;
    this.costLabel.textColor = held ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.activeBtn, held > 0);
  }

  private activate(): void {
    const { id } = this.data;
    // Without the item nothing is requested; the player is shown where to get it and this panel
    // stays open.
    if (!BagMgr.ins().getItemCountByItemId(this.itemId)) return ShopUtil.openItemSrcOrBuyUI(this.itemId);
    this.requestOnce(NetMsg_FLY_HuashenActiveUp, { type: id }, () => {
      SN.AMTK('fly_huashen_active_success_tip');
      const cfg = FlyHuashenCfg.ins();
      // The avatar's name is coloured by its quality inside the text, so the description carries
      // markup.
      const desc =
        SN.GS('huashen_act_contribute_tip') + UIUtil.fontTag(UIUtil.getPetQualityColorLCBGStr(cfg.getHuashenQuality(id)), cfg.getHuashenName(id));
      // The avatar's id under its look slot tells the next panel which look to show on the
      // player's profession.
      const looks = { [Look_Huashen]: id };
      openPanel(Panel_UnlockNewFormUI, UnlockNewFormUI.genData(UnlockNewFormUI.COMMON, desc, RoleMgr.ins().getProfession(), looks));
      this.close();
    });
  }
}
