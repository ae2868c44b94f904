import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { firstType2Str } from '../../common/CommonUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { BagUtil } from '../../common/item/BagUtil';
import { openPanel } from '../../common/openPanel';
import { askWhile, confirm } from '../../common/tip/confirm';
import { NetMsg_BAG_UseItem, NetMsg_BAG_UseSelItem } from '../../ids/netMessages';
import { Panel_ItemTipUI_Bag } from '../../ids/panels';
import { AuxMgr } from './AuxMgr';
import { isOfTiannv } from './auxTypes';

const heldOf = (itemId: number): number => BagMgr.ins().getItemCountByItemId(itemId);

/** Offers the pill that fills the line's present stage by some per cent, if the bag has one. */
export function askForExpPill(auxType: number): void {
  if (isOfTiannv(auxType)) return;
  const cfg = BagCfg.ins();
  const itemId = cfg.getAuxExpDanItemId(auxType, AuxMgr.ins().getMgr(auxType).getLv());
  if (itemId <= 0 || !heldOf(itemId)) return;
  const msg = SN.GS('aux_exp_dan_tip')
    .replace('LV', String(cfg.getAuxExpDanLv(itemId)))
    .replace('NAME', () => firstType2Str(auxType))
    .replace('EXP', `${cfg.getAuxExpDanExp(itemId)}%`);
  const confirmFunc = (): void => {
    if (BagUtil.isGiftByItemId(itemId)) openPanel(Panel_ItemTipUI_Bag, { itemId });
  };
  confirm({ msg, confirmFunc });
}

/** The line's upgrade pill for the lowest stage that the bag has. */
export function heldUpgradePill(auxType: number): { lv: number; itemId: number } | undefined {
  const pills = Object.entries(BagCfg.ins().getAuxUpgradeDanItemIds(auxType) ?? {});
  return pills.map(([lv, itemId]) => ({ lv: Number(lv), itemId })).find(({ itemId }) => heldOf(itemId) > 0);
}
/** Such a pill raises a line of just its stage by one; to any other it gives experience. Of companions it is for one, `typeId`. */
export function askForUpgradePill(auxType: number, typeId = 0): void {
  const pill = heldUpgradePill(auxType);
  if (!pill) return;
  const { lv, itemId } = pill;
  const held = heldOf(itemId);
  const msg = SN.GS('aux_upgrade_dan_tip')
    .replaceAll('LV1', String(lv + 1))
    .replaceAll('NAME', () => firstType2Str(auxType))
    .replace('EXP', String(BagCfg.ins().getAuxUpgradeDanExp(itemId)))
    .replaceAll('LV2', String(lv));
  const confirmFunc = (): void => {
    if (typeId) requestOnce(NetMsg_BAG_UseSelItem, { itemId, count: 1, selItemId: typeId });
    else if (BagUtil.isGiftByItemId(itemId)) requestOnce(NetMsg_BAG_UseItem, { itemId, itemCount: 1 });
  };
  askWhile(undefined, () => (heldOf(itemId) < held ? undefined : { msg, confirmFunc })); // the one before has raised the line past this stage
}
