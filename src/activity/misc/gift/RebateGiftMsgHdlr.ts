/*
 * Hands the bought packs of each rebate push to RebateGiftMgr, where they replace the list held
 * before.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { NetMsg_REBATEGIFT_onRebateGiftNty } from '../../../ids/netMessages';
import { RebateGiftMgr } from './RebateGiftMgr';

export class RebateGiftMsgHdlr extends MsgHdlr {
  static override pushes = { [NetMsg_REBATEGIFT_onRebateGiftNty]: push('RebateGiftNty', ({ gifts }) => RebateGiftMgr.ins().initGift(gifts)) };
}
