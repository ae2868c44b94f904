/*
 * Plays the server of a board game in layers, with one board, stock of power and list of purchases
 * per role. A step costs power and either picks up what lies on the cell or starts a fight, in
 * which case the move is finished only when the fight reports back. Stones have to be removed by a
 * request of their own. After a change the whole state is pushed again, so the client never has to
 * work out a difference.
 */
import { BORN_POSITION, END_POSITION, Find_Ambush, Find_BigBox, Find_Monster, Find_Stone, isInRound } from '../../src/activity/misc/dgtb/board';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_DGTB } from '../../src/ids/fightTypes';
import { challenge } from '../battle/server/battle';
import { countOf, gain, give, take } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const PRODUCTS = 'dgtb_product';
const REWARDS = 'dgtb_pass_reward';
const SHOP = 'dgtb_shop';
/**
 * A name missing from the globals counts as 0.
 */
const constant = (name: string): number => globals[`dgtb_${name}`] ?? 0;
const SHOVEL = constant('shovel_item_id');
const KEY = constant('key_item_id');
const Find_Box = 3;
const Find_Shovel = 5;
const Find_Key = 6;
const Find_Spring = 7;
const START_POWER = 60;
const SPRING_POWER = 5;
/** How many finds of each kind lie on every layer, wherever they fall. */
const laid = [...[0, 0, 0, 0, 0].map(() => Find_Stone), ...[0, 0, 0, 0].map(() => Find_Monster), Find_BigBox, Find_BigBox, Find_Ambush, Find_Ambush];
const MONSTERS = [101, 102, 103, 111, 112];
const WON = [[3, 5000]] as const;
const boxes: Readonly<Record<number, [itemId: number, count: number][]>> = {
  [Find_Box]: [
    [3, 10_000],
    [1001, 2],
  ],
  [Find_BigBox]: [
    [1007, 5],
    [1004, 1],
    [1006, 5],
  ],
};
const found: Readonly<Record<number, [itemId: number, count: number]>> = { [Find_Shovel]: [SHOVEL, 1], [Find_Key]: [KEY, 1] };

/**
 * Shuffles the positions from 2 to END_POSITION - 1 and deals out the finds in order. The first 13
 * get what is laid on every layer, and the rest take turns among the other kinds.
 */
function layOut(layer: number) {
  const others = rowIds(PRODUCTS).filter((id) => !laid.includes(id));
  const places = Array.from({ length: END_POSITION - 2 }, (_, i) => i + 2).toSorted(() => Math.random() - 0.5);
  // The extra 1 in the divisor leaves a gap in each turn: with four other kinds, i = 13 takes the
  // last of them, i = 14 stays empty and i = 15 takes the first.
  const cells = new Map(places.map((position, i) => [position, laid[i] ?? others[i % (others.length + 1)] ?? 0]));
  return { layer, positionId: BORN_POSITION, killCount: 0, cells, opened: [BORN_POSITION] };
}
/**
 * fightsAt remembers the cell being fought for, as the report of a fight does not name it.
 */
const kept = perRole(() => ({ board: layOut(1), power: START_POWER, bought: [] as number[], rewardIds: [] as number[], fightsAt: 0 }));

function tell(player: Player): void {
  const { board, power, bought, rewardIds } = kept(player);
  player.push('UndergroundTreasureMapNty', { ...board, cells: [...board.cells].map(([ck, cv]) => ({ ck, cv })) });
  // What is left is the limit less the purchases so far: a limit of 1, bought once, gives 0.
  const products = rowIds(SHOP).map((ck) => ({ ck, cv: number(SHOP, ck, 'limit_count') - bought.filter((id) => id === ck).length }));
  player.push('UTPersonalInfoNty', { motivePower: power, products, rewardIds });
}
export const entered = tell;

/** Removes what lay on a cell. */
function clearCell(player: Player, positionId: number): void {
  // The position is added to opened only if it is not there yet, and the find becomes 0, which
  // stands for an empty cell.
  const { board } = kept(player);
  board.cells.set(positionId, 0);
  if (!board.opened.includes(positionId)) board.opened.push(positionId);
}
function stepOnto(player: Player, positionId: number): void {
  clearCell(player, positionId);
  kept(player).board.positionId = positionId;
}
/** A win clears the way; who loses stays where he was. */
const fight: FightHost = {
  // The monsters repeat after five layers: layer 1 and layer 6 both meet 101.
  foes: (player) => [MONSTERS[(kept(player).board.layer - 1) % MONSTERS.length]!],
  prizes: () => WON,
  fought: (player, _layer, won) => {
    const own = kept(player);
    // Monsters and ambushes both end here, so both raise killCount. After a loss the cell is open
    // but keeps its find, so the fight can be tried again.
    if (won) {
      own.board.killCount++;
      stepOnto(player, own.fightsAt);
    } else own.board.opened.push(own.fightsAt);
    tell(player);
  },
};
export const fights = { [FightType_DGTB]: fight };

/** What the player takes there; of a box he is shown the contents. */
function pickUp(player: Player, find: number): [itemId: number, count: number][] {
  // A spring gives 5 for a step that cost 1, so 10 power becomes 14.
  if (find === Find_Spring) kept(player).power += SPRING_POWER;
  if (found[find]) gain(player, [found[find]]);
  // The key is taken before the contents are given. Contents are returned for boxes alone; other
  // finds give an empty list.
  if (find === Find_BigBox) take(player, KEY, constant('open_big_box_cost_key'));
  const contents = boxes[find] ?? [];
  give(player, contents);
  return contents;
}
export const handlers: Handlers = {
  UTMobileReq: ({ positionId }, player) => {
    const own = kept(player);
    const find = own.board.cells.get(positionId) ?? 0;
    // A stone cannot be stepped on; DgtbOpenPositionReq has to clear it first.
    if (own.power <= 0 || find === Find_Stone || !isInRound(own.board.positionId, positionId)) refuse('unmet');
    own.power--;
    if (find === Find_Monster || find === Find_Ambush) {
      // The step ends here for now: fought moves the player on if he wins, so the cell must be
      // noted before the challenge begins.
      own.fightsAt = positionId;
      return challenge(player, FightType_DGTB, own.board.layer);
    }
    const contents = pickUp(player, find);
    stepOnto(player, positionId);
    tell(player);
    return { cfgIds: contents.map(([ck, cv]) => ({ ck, cv })) };
  },
  DgtbOpenPositionReq: ({ positionId }, player) => {
    const { board } = kept(player);
    if (board.cells.get(positionId) !== Find_Stone || !isInRound(board.positionId, positionId)) refuse('unmet');
    const shovels = constant('destroy_hinder_cost_shovel');
    // Gold is charged only when there are too few shovels; the two are never mixed.
    if (countOf(player, SHOVEL) >= shovels) take(player, SHOVEL, shovels);
    else changeAmount(player, AttrType_Gold, -constant('shovel_price'));
    // The cell is cleared but not entered, so the player stays where he is and no power is spent.
    clearCell(player, positionId);
    tell(player);
  },
  UTNextLayerReq: ({ layer }, player) => {
    const own = kept(player);
    const { layer: now, killCount } = own.board;
    // Layers can only be taken one by one: from layer 5 nothing but 6 is accepted, and only after
    // enough kills.
    if (layer !== now + 1 || killCount < constant('next_layer_kill_count') || now >= constant('max_layer_count')) refuse('unmet');
    // The new board starts with killCount 0, while power, purchases and drawn rewards carry over.
    own.board = layOut(layer);
    tell(player);
  },
  UTShopBuyReq: ({ productId }, player) => {
    const { bought } = kept(player);
    if (bought.includes(productId)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(SHOP, productId, 'price'));
    bought.push(productId);
    tell(player);
    gain(player, [[number(SHOP, productId, 'itemId'), number(SHOP, productId, 'count')]]);
  },
  UTBuyMotivePowersReq: ({ count }, player) => {
    changeAmount(player, AttrType_Gold, -count * constant('buy_action_power_cost_gold'));
    kept(player).power += count;
    tell(player);
  },
  DgtbRewardDrawReq: ({ id }, player) => {
    const { board, rewardIds } = kept(player);
    // A reward without a layer count becomes Infinity, which no layer reaches, so an unknown id is
    // refused.
    if (rewardIds.includes(id) || board.layer < (number(REWARDS, id, 'layer_cnt') || Infinity)) refuse('unmet');
    rewardIds.push(id);
    tell(player);
    gain(player, column(REWARDS, id, 'reward'));
  },
};
