import { SN } from '../../boot/SN';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner } from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { escapeText } from '../../platform/text/markup';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../uiColors';
import { fontTag } from '../uiRichText';
import { BagCfg } from './BagCfg';
import { show } from './cellParts';
import { EquipSrc_God, EquipSrc_Role } from './equipSrc';
import type { ItemCellLike, ItemRecord, RewardList } from './records';
import { celebrateRedCards } from './redCards';
import { initRewardItem1 } from './uiItemCell';
import { loadCommonItemTip } from './uiItemTip';

/** Rows of a few reward cells that are no lists, and what surrounds rewards. */
export class RewardItemUtil {
  /** Cells beyond the list are hidden. */
  static initRewardItem(rewards: RewardList, cells: readonly ItemCellLike[]): void {
    cells.forEach((cell, i) => {
      show(i < rewards.length, cell);
      if (rewards[i]) initRewardItem1(cell, rewards[i][0], rewards[i][1]);
    });
  }
  static showItemDetail(rewards: RewardList, index: number): void {
    if (rewards[index]) loadCommonItemTip(rewards[index][0]);
  }
  /** Markup behind the description of a target. */
  static getProgressText(current: number, target: number): string {
    return fontTag(current >= target ? GREEN_COLOR1_STR : RED_COLOR1_STR, `(${Math.min(current, target)}/${target})`);
  }
  /** Celebrates the rarest of the items; called right after the panel that lists them has opened. */
  static onRewardList2RedCardNotify(items: readonly ItemRecord[]): void {
    celebrateRedCards(items);
  }

  /** Everything that a notice names, money as the items that stand for it. */
  static getItemListByAwardTips(notice: Messages['GainTipsNty']): ItemRecord[] {
    const money = (notice.kvs ?? []).map(({ ck, cv }) => ({ itemId: BagCfg.ins().getItemIdByType(ck), count: cv }));
    return [
      ...money.filter(({ itemId }) => itemId > 0),
      ...(notice.itemlist ?? []),
      ...(notice.equiplist ?? []).map((piece) => ({ ...piece, equipSrc: EquipSrc_Role })),
      ...(notice.auxEquiplist ?? []),
      ...(notice.godEquiplist ?? []).map((piece) => ({ ...piece, equipSrc: EquipSrc_God })),
    ];
  }

  /** Chips of a partner whom the player has already. */
  static isShowBuyPartnerTip(itemId: number): boolean {
    const partnerId = partnerOfChip(itemId);
    return partnerId > 0 && Aux2Mgr.ins().getMgr(AuxType_partner).isActive(partnerId);
  }
  static getPartnerChipConfirmStr(itemId: number): string {
    const name = Aux2Mgr.ins().getMgr(AuxType_partner).getName(partnerOfChip(itemId));
    return SN.GS('partner_chip_buy_confirm').replace('NAME', () => escapeText(name));
  }
}
/** Chips make the item that activates the partner. */
function partnerOfChip(chipId: number): number {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
  const itemId = cfg.getComposeIdByChipId(chipId);
  return itemId && cfg.getTypeIdByActItemId(itemId);
}
