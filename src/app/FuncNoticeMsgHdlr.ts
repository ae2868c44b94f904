import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty, NetMsg_FUNCNOTICE_RecFuncForenoticeReward } from '../ids/netMessages';
import { SysForenoticeMgr } from './sys/SysForenoticeMgr';

export class FuncNoticeMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_FUNCNOTICE_RecFuncForenoticeReward]: request('RecFuncForenoticeRewardReq', (p: { id: number }) => p),
  };
  static override pushes = {
    [NetMsg_FUNCNOTICE_onFuncForenoticeRewardNty]: push('FuncForenoticeRewardNty', ({ gifts }) => SysForenoticeMgr.ins().initData(gifts)),
  };
  static override namedPushes = [push('RoleFuncOpenNty')];
}
