/*
 * Draws the row of one method and asks the server to raise it. The row's data is just the type
 * number; level, price and foqi are looked up in XiuchanMgr and XiuchanCfg on each redraw. Nothing
 * is changed locally after a tap.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { NetMsg_XIUCHAN_Upgrade } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { canRaiseXianfa } from './lines';
import { Upgrade_Xianfa } from './lists';
import { rateText } from './XcAttrItem_IR';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

/** One of the methods (xianfa), each of which adds daoheng. */
export class XcFofaItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare speedLabel: Label;
  declare costLabel: Label;
  declare maxLabel: Label;
  declare upBtn: Button;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.upBtn, () => this.up());
  }
  override dataChanged(): void {
    const type = this.data;
    const cfg = XiuchanCfg.ins();
    const lv = XiuchanMgr.ins().getXianfaLvByType(type);
    const held = XiuchanMgr.ins().getFoqiRemnantCount();
    // The price depends on the level held now, so the level has to be read first.
    const cost = cfg.getXianfaUpgradeCost(type, lv);
    this.iconImg.source = XiuchanUtil.getBenXinIcon(type);
    this.nameLabel.text = cfg.getXianfaName(type);
    this.lvLabel.text = lv + SN.GS('ji');
    this.speedLabel.htmlText = rateText(cfg.getXianfaDHRate(type, lv));
    this.costLabel.text = `${held}/${cost}`;
    // An exact match is enough: 50/50 is green, 49/50 is red.
    this.costLabel.textColor = held >= cost ? GREEN_COLOR1 : RED_COLOR1;
    // At the top level the price and the button give way to maxLabel, whatever cost came out
    // above.
    const isMax = lv >= cfg.getFofaMaxLv(type);
    show(!isMax, this.costLabel, this.upBtn);
    show(isMax, this.maxLabel);
    show(canRaiseXianfa(type), this.dotImg);
  }
  private up(): void {
    // The button stays visible when foqi is short, so the tap repeats the check that drives the
    // dot.
    if (!canRaiseXianfa(this.data)) return SN.AMTK('xiuchan_foqi_not_enough');
    // Here id is the method's type number, while type names the kind of upgrade.
    this.requestOnce(NetMsg_XIUCHAN_Upgrade, { id: this.data, type: Upgrade_Xianfa });
  }
}
