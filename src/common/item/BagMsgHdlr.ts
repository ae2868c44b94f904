/*
 * Carries bag messages between the server and the bags that the client keeps. A push is split by
 * its bag type: the main bag goes to BagMgr, any other to the companion bag of that type. A full
 * message replaces the contents, while a change message touches one stack, yields the events for
 * listeners and may offer the item for quick use.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { DotEvent_BagItemChange, DotEvent_PetExcNeidanChange } from '../../ids/dotEvents';
import { LocalMsg_QUICKUSE_OPEN } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_BAG_onItemChange, NetMsg_BAG_UseItem, NetMsg_BAG_UseSelItem } from '../../ids/netMessages';
import { PetExcNeidanMgr } from '../../pet/neidan/PetExcNeidanMgr';
import { tellLack } from '../../platform/lacks';
import { BagCfg } from './BagCfg';
import { BagMgr } from './BagMgr';
import { type CompanionBag, companionBags } from './companionBags';
import { BagType_Main, ItemType_PetExcNeidan } from './itemTypes';
import type { BagItem } from './records';

type Change = Messages['BagItemChangeNty'];

interface UseItem {
  itemId: number;
  /** Callers name the number either way. */
  itemCount?: number;
  /**
   * Read only when `itemCount` is undefined or null; with neither given, 1 is sent. An `itemCount`
   * of 0 is kept as 0.
   */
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

function companionBag(bagType: number): CompanionBag | undefined {
  // An unknown type is reported and gives undefined. The callers go on with `?.`, so the message
  // then changes nothing.
  const bag = companionBags()[bagType];
  if (!bag) tellLack('bag of type', String(bagType));
  return bag;
}

function fillBag({ bagType, items }: Messages['BagInfoNty']): void {
  if (bagType !== BagType_Main) return companionBag(bagType)?.fill(items);
  BagMgr.ins().initBagData(items);
  // Runs after the bag is filled, since it is handed no items itself.
  PetExcNeidanMgr.ins().initPetExcNeidanInfo();
}

function applyChange({ bagType, ...item }: Change): void {
  if (bagType !== BagType_Main) return companionBag(bagType)?.change(item);
  // Told before the bag changes: the store updates a held stack in place, so the next line
  // overwrites its old count.
  if (isExcNeidan(item)) PetExcNeidanMgr.ins().changePetExcNeidanInfo(item);
  // Only growth is offered: a stack going from 2 to 1 gives -1 and stays silent.
  if (BagMgr.ins().changeBagData(item) > 0) offerQuickUse(item.itemId);
}
const isExcNeidan = ({ itemId }: BagItem): boolean => BagCfg.ins().getItemType(itemId) === ItemType_PetExcNeidan;

function dotsOf({ bagType, ...item }: Change): readonly DotEventArgs[] {
  if (bagType !== BagType_Main) return companionBag(bagType)?.dots(item) ?? [];
  // The first event carries the item id, the second carries nothing.
  return [[DotEvent_BagItemChange, item.itemId], ...(isExcNeidan(item) ? ([[DotEvent_PetExcNeidanChange]] as const) : [])];
}

/** The HUD decides whether the player is asked. */
function offerQuickUse(itemId: number): void {
  const cfg = BagCfg.ins();
  if (cfg.getItemQuickType(itemId)) SN.DLM(LocalMsg_QUICKUSE_OPEN, { itemId, firstType: cfg.getAuxActItemFirstType(itemId) });
}
