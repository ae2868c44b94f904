import { HOUR, MINUTE } from '../../src/common/timeUnits';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { PaiMaiType } from '../../src/shop/auction/PaimaiUtil';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { number, rowIds } from '../../sandbox/server/tables';

const ITEMS = 'auction_item';
const of = (id: number, column: string): number => number(ITEMS, id, column);

/** Each role has an auction of its own, which runs for an hour; nobody else bids. */
const auction = perRole(() => ({
  items: rowIds(ITEMS).map((auctionItemId, i) => ({ auctionItemId, gold: 0, owner: 0, endTime: seconds() + (i + 1) * 8 * MINUTE, isDue: false })),
  logs: [] as Messages['AuctionLogEntry'][],
}));

function sell(player: Player, auctionItemId: number, type: PaiMaiType, gold: number): void {
  const itemId = of(auctionItemId, 'itemId');
  const num = of(auctionItemId, 'count');
  gain(player, [[itemId, num]]);
  auction(player).logs.unshift({ type, itemId, num, gold, name: player.role.roleName, serverId: player.server.id, time: seconds() });
}
/** Settles the auction: what the player still leads at its end is his. */
function settle(player: Player): void {
  for (const item of auction(player).items.filter(({ isDue, endTime }) => !isDue && endTime <= seconds())) {
    item.isDue = true;
    if (item.owner) sell(player, item.auctionItemId, PaiMaiType.jingjia, item.gold);
  }
}

export const entered = (player: Player): void => {
  settle(player);
  const { items } = auction(player);
  player.push('AuctionTimeNty', { startTime: seconds(), endTime: seconds() + HOUR });
  player.push('AuctionItemListNty', { items });
};

export const handlers: Handlers = {
  BiddingReq: ({ auctionItemId, type }, player) => {
    settle(player);
    const item = auction(player).items.find((one) => one.auctionItemId === auctionItemId);
    if (!item || item.isDue) refuse('unmet');
    const buysOut = type === PaiMaiType.yikoujia;
    if (item.owner && !buysOut) refuse('unmet');
    const price = buysOut ? of(auctionItemId, 'price') : of(auctionItemId, 'base_price');
    changeAmount(player, AttrType_Gold, item.gold - price); // the last bid comes back
    Object.assign(item, { gold: price, owner: player.role.roleId, isDue: buysOut });
    if (buysOut) sell(player, auctionItemId, type, price);
    player.push('AuctionItemListNty', { items: [item] });
  },
  ViewAuctionLogReq: (_message, player) => {
    settle(player);
    return { logs: auction(player).logs };
  },
};
