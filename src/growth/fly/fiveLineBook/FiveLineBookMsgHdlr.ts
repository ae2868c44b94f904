/*
 * Ties the messages of the five-line books to requests, and writes what comes back into
 * FiveLineBookMgr. Requests that change a worn book share `applyWorn`, which stores the one record
 * and then spreads the news. The push instead replaces the worn books and the locks as a whole.
 * Composing books and taking them apart store nothing here.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { Cost_ItemOnly } from '../../../ids/costs';
import { DotEvent_ComposeTianShu, DotEvent_TianShu } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { FiveLineBookMgr, type WornBook } from './FiveLineBookMgr';

interface OnWorn {
  /** The id of the worn book, not that of its item. */
  bookUid: number;
  /** The wearer of the book. */
  auxType: number;
}
type Pair = Messages['CommonKV1'];

/** Whoever shows the worn books hears of a change as of a push, before the panel that asked for it. */
function applyWorn({ info }: { info: WornBook | null }): void {
  // Comes first, because listeners read the manager when they hear the news. A null `info`, or one
  // whose book id is 0, leaves the stored books as they were.
  FiveLineBookMgr.ins().refreshWearInfo(info);
  MsgHdlr.raiseDots([[DotEvent_TianShu]]);
  // Carries only the one `info`, not the full lists of the push, so a listener that needs
  // everything has to ask the manager.
  SN.DNM(Net.NetMsg_FIVELINEBOOK_onTianShuNty, { info });
}

/** The five-line books. Those that nobody wears come with their bag. */
export class FiveLineBookMsgHdlr extends MsgHdlr {
  /**
   * Where a cost type is optional, `||` turns both a missing one and 0 into Cost_ItemOnly. A lock
   * is not changed when the request is made, but only in its handler.
   */
  static override requests = {
    [Net.NetMsg_FIVELINEBOOK_ComposeTianShuNty]: request('ComposeTianShuReq', (p: { bookId: number }) => p, undefined, [[DotEvent_ComposeTianShu]]),
    [Net.NetMsg_FIVELINEBOOK_SlotTianShu]: request('SlotTianShuReq', (p: OnWorn) => p, applyWorn),
    [Net.NetMsg_FIVELINEBOOK_UpTianShuStar]: request('UpTianShuStarReq', (p: OnWorn & { bookCipDict: Pair[]; bookDict: Pair[] }) => p, applyWorn),
    [Net.NetMsg_FIVELINEBOOK_TianShuSecondAttrDevelop]: request(
      'TianShuSecondAttrDevelopReq',
      ({ bookUid, auxType, costType }: OnWorn & { costType?: number }) => ({ bookUid, auxType, costType: costType || Cost_ItemOnly }),
      applyWorn,
    ),
    [Net.NetMsg_FIVELINEBOOK_TianShuBreak]: request(
      'TianShuBreakReq',
      ({ bookType, auxType, costType }: { bookType: number; auxType: number; costType?: number }) => ({
        bookType,
        auxType,
        costType: costType || Cost_ItemOnly,
      }),
      applyWorn,
    ),
    [Net.NetMsg_FIVELINEBOOK_LockTianShuBook]: request(
      'LockTianShuBookReq',
      (p: { bookId: number; type: number }) => p,
      ({ bookId, type }) => FiveLineBookMgr.ins().setLockIds(bookId, type),
      [[DotEvent_TianShu]],
    ),
    [Net.NetMsg_FIVELINEBOOK_BookResolve]: request('BookResolveReq', (p: { bookIds: number[] }) => p),
  };
  static override pushes = {
    [Net.NetMsg_FIVELINEBOOK_onTianShuNty]: push(
      'TianShuNty',
      ({ infos, lockIds }) => {
        // Both calls start from empty, so a wearer who is missing from `infos` has no book
        // afterwards, and a book missing from `lockIds` is unlocked.
        FiveLineBookMgr.ins().initWearInfos(infos);
        FiveLineBookMgr.ins().initLockInfos(lockIds);
      },
      { dotsFirst: [[DotEvent_TianShu]] },
    ),
  };
}
