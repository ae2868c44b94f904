import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { TujianCfg } from '../../growth/magic/tujian/TujianCfg';
import { TujianMgr } from '../../growth/magic/tujian/TujianMgr';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { SkinUtil } from '../../role/skin/SkinUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { giftTimes } from '../../common/item/giftTimes';

/** What a quick use does, from the item table. */
export const Quick_Pet = 1;
export const Quick_Partner = 2;
export const Quick_Look = 3;
export const Quick_Tujian = 4;
export const Quick_Use = 5;
export const Quick_LoginGift = 6;

/** An item that the player may want to use at once, and the growth type that it belongs to. */
export interface QuickUse {
  itemId: number;
  firstType: number;
}

const hasCompanion =
  (auxType: number) =>
  ({ itemId }: QuickUse): boolean =>
    Aux2Mgr.ins().getMgr(auxType).isActive(Aux2Mgr.ins().getCfg(auxType).getTypeIdByActItemId(itemId));

function hasLook({ itemId, firstType }: QuickUse): boolean {
  if (!BagCfg.ins().isAuxActItem(itemId)) return false;
  const registry = SkinUtil.isRoleSkin(firstType) ? SkinMgr.ins() : AuxMgr.ins();
  const skinId = registry.getCfg(firstType)?.getTypeIdByActItemId(itemId);
  return !!skinId && registry.getMgr(firstType).isSkinActive(skinId);
}

/** Why an item is of no use now, by kind. */
const useless: Readonly<Record<number, (use: QuickUse) => boolean>> = {
  [Quick_Pet]: hasCompanion(AuxType_pet),
  [Quick_Partner]: hasCompanion(AuxType_partner),
  [Quick_Look]: hasLook,
  [Quick_Tujian]: ({ itemId }) => TujianMgr.ins().isTujianActive(TujianCfg.ins().getTypeIdByActItemId(itemId)),
  [Quick_LoginGift]: ({ itemId }) => {
    const { unlocksIn, endsIn = 0 } = giftTimes(itemId);
    return unlocksIn !== undefined || endsIn < 0;
  },
};

/** What to offer for an item that the player has gained; nothing when it is of no use. */
export function quickUseOf({ itemId, firstType }: QuickUse): QuickUse | undefined {
  const kind = BagCfg.ins().getItemQuickType(itemId);
  const use = { itemId, firstType: kind === Quick_Look ? BagCfg.ins().getAuxActItemFirstType(itemId) || firstType : firstType };
  const isHeld = BagMgr.ins().getItemCountByItemId(itemId) > 0;
  return kind && isHeld && !useless[kind]?.(use) ? use : undefined;
}
