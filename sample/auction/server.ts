/*
 * Runs a timed auction for each server, held in memory. The first call that needs an auction opens
 * it and sets a timer for every thing in it; bids change the shared item records, and each change
 * is told to everyone on the server. Gold is taken when a bid is made and given back when somebody
 * else takes the lead. A thing is sold either by its timer, to whoever leads, or at once when a
 * player pays its full price.
 */
import { HOUR } from '../../src/common/timeUnits';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { PaiMaiType } from '../../src/shop/auction/PaimaiUtil';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { actorOf, roleOf } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perServer, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { number, rowIds } from '../../sandbox/server/tables';

const ITEMS = 'auction_item';
const of = (id: number, column: string): number => number(ITEMS, id, column);

interface Auction {
  items: Messages['AuctionItem'][];
  logs: Messages['AuctionLogEntry'][];
  endTime: number;
}
/** One at a time on each server. Everybody there bids in it. */
const house = perServer((player) => ({ auction: open(player) }));
function auctionOf(player: Player): Auction {
  const kept = house(player);
  // An auction is replaced only when somebody asks for it, and its end second already counts as
  // over.
  if (kept.auction.endTime <= seconds()) kept.auction = open(player);
  return kept.auction;
}
/** Its things are sold one after the other, the last one at its end, and the next auction follows at once. */
function open(player: Player): Auction {
  const startTime = seconds();
  // The ends are spread evenly over the hour: four rows would end after 900, 1800, 2700 and 3600
  // seconds.
  const items = rowIds(ITEMS).map((auctionItemId, i, { length }) => ({
    auctionItemId,
    gold: 0,
    owner: 0,
    endTime: startTime + Math.floor(((i + 1) * HOUR) / length),
    isDue: false,
  }));
  const auction = { items, logs: [], endTime: startTime + HOUR };
  // Unref keeps a waiting auction from holding the process open.
  const at = (time: number, run: () => void): NodeJS.Timeout => setTimeout(run, (time - startTime) * 1000).unref();
  for (const item of items) at(item.endTime, () => close(player, auction, item));
  // Set after the items' timers, so the last item, which ends at the same second, is closed first.
  // The first player entered here opens the next auction, and the others find it open.
  at(auction.endTime, () => player.everyone.forEach(entered));
  return auction;
}
const tell = (player: Player, item: Messages['AuctionItem']): void => {
  for (const one of player.everyone) one.push('AuctionItemListNty', { items: [item] });
};
/** What somebody leads at its end is his. */
function close(player: Player, auction: Auction, item: Messages['AuctionItem']): void {
  // A thing that was bought out is due already; without this its timer would sell it a second
  // time.
  if (item.isDue) return;
  item.isDue = true;
  // The owner stays 0 until somebody bids; a thing without a leader is closed and told, but not
  // sold.
  const owner = roleOf(player, item.owner);
  if (owner) sell(actorOf(player, owner), auction, item, PaiMaiType.jingjia);
  tell(player, item);
}
function sell(player: Player, { logs }: Auction, { auctionItemId, gold }: Messages['AuctionItem'], type: PaiMaiType): void {
  const itemId = of(auctionItemId, 'itemId');
  const num = of(auctionItemId, 'count');
  gain(player, [[itemId, num]]);
  // The newest sale stands first in the log.
  logs.unshift({ type, itemId, num, gold, name: player.role.roleName, serverId: player.server.id, time: seconds() });
}

export const entered = (player: Player): void => {
  const { items, endTime } = auctionOf(player);
  player.push('AuctionTimeNty', { startTime: endTime - HOUR, endTime });
  player.push('AuctionItemListNty', { items });
};

export const handlers: Handlers = {
  BiddingReq: ({ auctionItemId, type }, player) => {
    const auction = auctionOf(player);
    const item = auction.items.find((one) => one.auctionItemId === auctionItemId);
    if (!item || item.isDue) refuse('closed');
    const buysOut = type === PaiMaiType.yikoujia;
    const leader = roleOf(player, item.owner);
    // What the leader has already paid counts towards buying out: leading with 70 on a thing
    // priced 200, he pays 130 more.
    const own = leader === player.role ? item.gold : 0;
    // A leader may not raise his own bid, only buy out.
    if (own && !buysOut) refuse('unmet');
    const raised = item.gold ? item.gold + of(auctionItemId, 'add_price') : of(auctionItemId, 'base_price');
    // Ordinary bids may reach the full price but not pass it.
    if (raised > of(auctionItemId, 'price') && !buysOut) refuse('top');
    const price = buysOut ? of(auctionItemId, 'price') : raised;
    // The bidder pays before anything else changes, so if this throws, the item and the earlier
    // leader's gold stay as they were.
    changeAmount(player, AttrType_Gold, own - price);
    if (leader && !own) changeAmount(actorOf(player, leader), AttrType_Gold, item.gold); // the last bid comes back
    // Comes after the refund, which needs the old bid in item.gold, and before the sale, which
    // logs the new one.
    Object.assign(item, { gold: price, owner: player.role.roleId, isDue: buysOut });
    if (buysOut) sell(player, auction, item, type);
    tell(player, item);
  },
  ViewAuctionLogReq: (_message, player) => ({ logs: auctionOf(player).logs }),
};
