/*
 * Lets the player choose how much power to buy and pay for it in gold. CountPanel supplies the
 * count, while this class sets its upper bound and the total, shows both numbers and sends the
 * purchase once payGold lets it through.
 */
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { CountPanel } from '../../../common/CountPanel';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { NetMsg_DGTB_UTBuyMotivePowers } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { payGold } from '../../../shop/pay';
import { DGTBCfg } from './DGTBCfg';

/** Power for further steps, for gold. */
export class DGTBPowerBuyUI extends CountPanel {
  readonly pskinName = 'dgtbPowerBuyUISkin';
  declare bgComp: BgComp;
  declare bkImg: Image;
  declare countLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare buyBtn: Button;
  private readonly price = DGTBCfg.ins().getBuyPowerCost();

  protected get maxCount(): number {
    // As much as the gold covers: 250 gold at a price of 100 gives 2. Without a price there is
    // nothing to divide by, and the bound is 1.
    return this.price ? Math.floor(RoleMgr.ins().getGold() / this.price) : 1;
  }
  protected override get total(): number | undefined {
    // A missing price stays undefined and does not become 0, so the label is blank instead of
    // showing a free purchase.
    return this.price && this.price * this.count;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.costImg.source = getAttrTypeImg(AttrType_Gold);
    this.bindBuy(this.buyBtn, () => payGold(this.total, () => this.buy(this.count)));
  }
  protected override refresh(): void {
    super.refresh();
    this.countLabel.text = String(this.count);
    this.costLabel.text = String(this.total ?? '');
  }
  private buy(count: number): void {
    // The count comes in as a parameter, so the message names the amount that was sent even if the
    // counter has moved since.
    this.requestOnce(NetMsg_DGTB_UTBuyMotivePowers, { count }, () => SN.AMT(`${SN.GS('dgtb_power')}+${count}`));
  }
}
