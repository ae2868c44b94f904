import { AttrType_GoldBind } from '../src/ids/attrTypes';
import { changeAmount } from './role';
import type { Handlers } from './server/handlers';

const BOUND_GOLD = 50;

export const handlers: Handlers = {
  RechargeHongbaoGetReq: (_, player) => {
    changeAmount(player, AttrType_GoldBind, BOUND_GOLD);
    return { bind: BOUND_GOLD };
  },
};
