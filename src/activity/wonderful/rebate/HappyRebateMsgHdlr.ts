/*
 * Takes the rebate state that the server pushes and stores it in HappyRebateMgr. The opening
 * rebate and the later one have separate messages of the same shape, which differ here only in the
 * activity id they are stored under.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { Activity_BgHappyRebate, Activity_KaifuHappyRebate } from '../../../ids/activities';
import { DotEvent_HappyRebateShop } from '../../../ids/dotEvents';
import { NetMsg_HAPPYREBATE_onBgHappyRebateShopNty, NetMsg_HAPPYREBATE_onKfHappyRebateShopNty } from '../../../ids/netMessages';
import { HappyRebateMgr } from './HappyRebateMgr';

/**
 * The activity id is bound when the table of pushes is built; the manager is fetched only when a
 * message arrives.
 */
const storeFor =
  (activityId: number) =>
  ({ ids, gold }: { ids: readonly number[]; gold: number }): void =>
    HappyRebateMgr.ins().initGiftInfo(ids, gold, activityId);
const dots = [[DotEvent_HappyRebateShop]] as const;

export class HappyRebateMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_HAPPYREBATE_onKfHappyRebateShopNty]: push('KfHappyRebateShopNty', storeFor(Activity_KaifuHappyRebate), dots),
    [NetMsg_HAPPYREBATE_onBgHappyRebateShopNty]: push('BgHappyRebateShopNty', storeFor(Activity_BgHappyRebate), dots),
  };
}
