import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { DotEvent_BagItemChange } from '../../ids/dotEvents';
import { LocalMsg_QUICKUSE_OPEN } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_BAG_onItemChange, NetMsg_BAG_UseItem, NetMsg_BAG_UseSelItem } from '../../ids/netMessages';
import { BagCfg } from './BagCfg';
import { BagMgr } from './BagMgr';
import { companionBags } from './companionBags';
import { BagType_Main } from './itemTypes';

type Change = Messages['BagItemChangeNty'];

interface UseItem {
  itemId: number;
  /** Callers name the number either way. */
  itemCount?: number;
  count?: number;
  /** For one stack and no other. */
  itemUniqueId?: number;
}

/** The bags of the player: what the server says of them, and using what is in them. */
export class BagMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_BAG_UseItem]: request('BagUseItemReq', ({ itemId, itemCount, count = 1, itemUniqueId }: UseItem) => ({
      itemId,
      itemCount: itemCount ?? count,
      ...(itemUniqueId && { itemUniqueId }),
    })),
    [NetMsg_BAG_UseSelItem]: request('BagUseSelItemReq', (p: { itemId: number; count: number; selItemId: number }) => p),
  };
  static override pushes = {
    [NetMsg_BAG_onItemChange]: push('BagItemChangeNty', applyChange, dotsOf),
  };
  static override namedPushes = [push('BagInfoNty', fillBag)];
}

function fillBag({ bagType, items }: Messages['BagInfoNty']): void {
  if (bagType === BagType_Main) BagMgr.ins().initBagData(items);
  else companionBags()[bagType]?.fill(items);
}

function applyChange({ bagType, ...item }: Change): void {
  if (bagType !== BagType_Main) return companionBags()[bagType]?.change(item);
  if (BagMgr.ins().changeBagData(item) > 0) offerQuickUse(item.itemId);
}

function dotsOf({ bagType, ...item }: Change): readonly DotEventArgs[] {
  return bagType === BagType_Main ? [[DotEvent_BagItemChange, item.itemId]] : (companionBags()[bagType]?.dots(item) ?? []);
}

/** The HUD decides whether the player is asked. */
function offerQuickUse(itemId: number): void {
  const cfg = BagCfg.ins();
  if (cfg.getItemQuickType(itemId)) SN.DLM(LocalMsg_QUICKUSE_OPEN, { itemId, firstType: cfg.getAuxActItemFirstType(itemId) });
}
