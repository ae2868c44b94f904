/*
 * Handles the growth of faxiang, the opening of slots and the learning of books. Slots and books
 * are kept here per role, while level, star and stage live in the instance that the caller passes
 * to raiseFaxiang and that is changed in place. Costs come from tables and globals and are taken
 * before anything is raised. Changes to slots or books are pushed to the client as the whole list.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { AuxType_faxiang } from '../../src/ids/auxTypes';
import type { Messages } from '../../src/ids/messages';
import { type Instance, instanceOf } from '../aux2/server';
import { take } from '../common/server';
import { pay } from '../../sandbox/growth';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { globals, number, rowIds } from '../../sandbox/server/tables';

type Books = Messages['CommonKV1'][];
const STARS = 9;
const BOOKS = 6;
/** What the server keeps of a role; a new one has one open slot. */
const kept = perRole(() => ({ slots: [1], books: new Map<number, Books>() }));

/**
 * Finds the first row in which all the wanted columns match, and refuses if there is none, as when
 * a value has grown past the table.
 */
const rowOf = (table: string, wanted: Record<string, number>): number =>
  rowIds(table).find((id) => Object.entries(wanted).every(([key, value]) => number(table, id, key) === value)) ?? refuse('unmet');
const item = (name: string): number => globals[`faxiang_${name}`] ?? 0;

/** One press on the level (1), the star (2) or the stage (3) of a faxiang; returns whether a new one was reached. */
export function raiseFaxiang(player: Player, info: Instance, type: number, costType: number, times: number): boolean {
  if (type === 3) return raiseStage(player, info, costType, times);
  const { typeId, lv = 1, skillUpStar = 1, exp = 0 } = info;
  // The fields cross over: a press on the level raises skillUpStar, matched with the table's lv
  // column, and a press on the star raises lv.
  if (type === 1) {
    const row = rowOf('faxiang_upgrade', { type: typeId, lv: skillUpStar });
    // A cost of 0 marks the top. The refusal happens while the arguments are worked out, so
    // nothing has been paid by then.
    pay(player, item('shengji_dan_itemId'), number('faxiang_upgrade', row, 'item_cost') || refuse('top'), costType);
    info.skillUpStar = skillUpStar + 1;
    return true;
  }
  const row = rowOf('faxiang_upstar', { type: typeId, lv });
  take(player, number('faxiang', typeId, 'act_item_id'), number('faxiang_upstar', row, 'item_cost') || refuse('top'));
  // Exp beyond the need is lost on rising: if 100 were needed, 95 plus 10 would give the next lv
  // with exp 0, not 5.
  const risen = exp + times * UPGRADE_EXP >= number('faxiang_upstar', row, 'exp');
  Object.assign(info, risen ? { lv: lv + 1, exp: 0 } : { exp: exp + times * UPGRADE_EXP });
  return risen;
}
/** Exp lights nine stars; then the stage is broken through. */
function raiseStage(player: Player, info: Instance, costType: number, times: number): boolean {
  const { typeId, stage = 0, stageExp = 0 } = info;
  const row = rowOf('faxiang_upstage', { faxiang_id: typeId, stage });
  const full = STARS * number('faxiang_upstage', row, 'exp');
  // Breaking through takes a press of its own. The press that fills the last star only reaches the
  // cap, and the next one pays the break cost and starts the new stage at 0.
  const breaks = stageExp >= full;
  const [name, cost] = breaks ? ['shengjie_break_itemId', 'break_cost'] : ['shengjie_shi_itemId', 'cost'];
  pay(player, item(name), number('faxiang_upstage', row, cost) || refuse('top'), costType);
  Object.assign(info, breaks ? { stage: stage + 1, stageExp: 0 } : { stageExp: Math.min(stageExp + times * UPGRADE_EXP, full) });
  return breaks;
}

function pushBooks(player: Player): void {
  player.push('FaxianBookNty', { infos: Array.from(kept(player).books, ([typeId, books]) => ({ typeId, books })) });
}
const booksOf = (player: Player, typeId: number): Books => {
  instanceOf(player, AuxType_faxiang, typeId);
  // For a faxiang without books the empty list is new and not yet in the map, so whoever adds to
  // it must store the result.
  return kept(player).books.get(typeId) ?? [];
};

export const entered = (player: Player): void => {
  player.push('FaxiangZhanweiInfoNty', { zhanweiIds: kept(player).slots });
  pushBooks(player);
};

export const handlers: Handlers = {
  FaxiangZhanweiOpenReq: ({ index }, player) => {
    const { slots } = kept(player);
    if (slots.includes(index)) refuse('unmet');
    take(player, item('zhanwei_item'), 1);
    // This is the kept array itself, so the push is all it takes to save the slot.
    slots.push(index);
    player.push('FaxiangZhanweiInfoNty', { zhanweiIds: slots });
  },
  Aux2FaxiangComprehendReq: ({ typeId, bookId }, player) => {
    const books = booksOf(player, typeId);
    const learnt = books.find(({ ck }) => ck === bookId);
    // A known book is limited by its level, a new one by the six places; a full faxiang can
    // therefore still improve what it knows.
    if (learnt ? learnt.cv >= item('upskill_max_lv') : books.length >= BOOKS) refuse('unmet');
    take(player, bookId, 1);
    if (learnt) learnt.cv++;
    else kept(player).books.set(typeId, [...books, { ck: bookId, cv: 1 }]);
    pushBooks(player);
  },
  Aux2FaxiangForgetReq: ({ typeId, bookId }, player) => {
    // Forgetting gives nothing back, and an id that was not learnt leaves the list as it was.
    const books = booksOf(player, typeId).filter(({ ck }) => ck !== bookId);
    kept(player).books.set(typeId, books);
    pushBooks(player);
  },
};
