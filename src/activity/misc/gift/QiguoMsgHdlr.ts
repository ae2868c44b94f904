/*
 * Hands the gift list of each incoming tree push to QiguoMgr, where it replaces the one held
 * before.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { NetMsg_QIGUO_onQiGuoTreeGiftNty } from '../../../ids/netMessages';
import { QiguoMgr } from './QiguoMgr';

export class QiguoMsgHdlr extends MsgHdlr {
  static override pushes = { [NetMsg_QIGUO_onQiGuoTreeGiftNty]: push('QiGuoTreeGiftNty', ({ gifts }) => QiguoMgr.ins().initData(gifts)) };
}
