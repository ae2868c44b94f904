import { AttrType_Gold, AttrType_GoldBind } from '../src/ids/attrTypes';
import { Status_Code9 } from '../src/ids/statuses';
import { gain } from './common';
import { buyAwakened } from './profession';
import { changeAmount } from './role';
import { type Handlers, refuse } from './server/handlers';
import { number } from './server/tables';

const SHOP_AWAKE_EQUIP = 43;
/** Shops by number: what they take, and the column with their prices. */
const tills: Record<number, readonly [attrType: number, column: string]> = {
  1: [AttrType_Gold, 'gold_cost'],
  2: [AttrType_GoldBind, 'goldbind_cost'],
};

export const handlers: Handlers = {
  WelfareOfflineBenefitReq: () => {}, // nothing is earned while away
  ShopBuyingReq: ({ shopId, id, count }, player) => {
    if (shopId === SHOP_AWAKE_EQUIP) return buyAwakened(player, id);
    const [attrType, column] = tills[shopId] ?? refuse(Status_Code9);
    const price = number('goldshop', id, column);
    if (!price || count < 1) refuse(Status_Code9);
    changeAmount(player, attrType, -price * count);
    gain(player, [[number('goldshop', id, 'itemId'), number('goldshop', id, 'count') * count]]);
  },
};
