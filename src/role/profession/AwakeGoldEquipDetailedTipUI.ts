import { NetMsgHdlr, requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { AWAKEGOLDEQUIP_QUALITY } from '../../common/uiQuality';
import { LocalMsg_AWAKEGOLDEQUIP_ExchangeDone, LocalMsg_AWAKEGOLDEQUIP_ExchangeStart } from '../../ids/localMessages';
import { NetMsg_SHOP_AwakeGodEquipDecompose, NetMsg_SHOP_onShopBuying } from '../../ids/netMessages';
import { Shop_AwakeEquip } from '../../ids/shops';
import { Ev_Tap } from '../../platform/events';
import type { Button } from '../../platform/ui/controls';
import { EquipMgr } from '../equip/EquipMgr';
import { EquipUtil } from '../equip/EquipUtil';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';
import { AwakeGoldEquipMgr } from './AwakeGoldEquipMgr';
import { AwakeGoldEquipTipUI } from './AwakeGoldEquipTipUI';

/** The tip of a worn piece, which can be exchanged for a better one of the shop. */
export class AwakeGoldEquipDetailedTipUI extends AwakeGoldEquipTipUI {
  override readonly pskinName = 'awakeGoldEquipDetailedTipUISkin';
  declare exchangeBtn: Button;

  private get slot(): number {
    return AwakeGoldEquipCfg.ins().getEquipmentType(this.data.itemId);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.exchangeBtn, () => this.exchange());
    this.exchangeBtn.on(Ev_Tap, (event) => event.stopPropagation()); // the tip stays until the shop has answered
    this.addDotImg(this.exchangeBtn);
    this.showDotImg(this.exchangeBtn);
    this.exchangeBtn.visible = EquipUtil.checkAwakeGoldEquipDotImg(this.slot) !== 0;
  }

  private exchange(): void {
    const worn = AwakeGoldEquipMgr.ins().getEquipedByType(this.slot);
    const id = EquipUtil.checkAwakeGoldEquipDotImg(this.slot);
    if (!id) return this.close(); // the currency was spent since the tip opened
    SN.DLM(LocalMsg_AWAKEGOLDEQUIP_ExchangeStart);
    const bought = (): void => {
      SN.DLM(LocalMsg_AWAKEGOLDEQUIP_ExchangeDone);
      if (worn) tradeIn(worn.id);
      if (!this.closed) this.close();
    };
    // not sent through the panel, so that the old piece is traded in even if the tip closes before the reply
    requestOnce(NetMsg_SHOP_onShopBuying, { shopId: Shop_AwakeEquip, id, count: 1 }, bought);
  }
}

/** Exactly the piece that was replaced: by now the slot may hold the new one. */
function tradeIn(id: number): void {
  const piece = EquipMgr.ins().getEquipmentById(id);
  if (piece?.quality === AWAKEGOLDEQUIP_QUALITY) NetMsgHdlr.ins().requestMsg(NetMsg_SHOP_AwakeGodEquipDecompose, { id });
}
