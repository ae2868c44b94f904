import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsg_COIN_EXCHANGE_CoinExchangeNty, NetMsg_COINEXCHANGE_CoinExchange } from '../../ids/netMessages';
import { CoinExchangeMgr } from './CoinExchangeMgr';

export class CoinExchangeMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_COINEXCHANGE_CoinExchange]: request('CoinExchangeReq'),
  };
  static override pushes = {
    [NetMsg_COIN_EXCHANGE_CoinExchangeNty]: push('CoinExchangeNty', ({ times }) => CoinExchangeMgr.ins().init(times)),
  };
}
