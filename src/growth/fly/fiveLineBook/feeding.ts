import type { Messages } from '../../../ids/messages';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr, type WornBook } from './FiveLineBookMgr';
import type { BookFood } from './FiveLineBookUtil';

/** The request that feeds a worn book. The chips have their entry even if there are none. */
export function feedParams({ bookId }: WornBook, auxType: number, { selCipCount, selIds }: BookFood): FeedParams {
  const chipId = FiveLineBookCfg.ins().getComposeItemId(FiveLineBookMgr.ins().getItemIdById(bookId));
  return { bookUid: bookId, auxType, bookCipDict: [{ ck: chipId, cv: selCipCount }], bookDict: selIds.map((ck) => ({ ck, cv: 1 })) };
}
type FeedParams = Messages['UpTianShuStarReq'];
