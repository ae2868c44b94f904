/*
 * Keeps a role's equipment on the server: the pieces, which one each slot wears, and how far each
 * slot is raised. Requests change the closet and then call changed, which sends the whole state
 * and has the role's attributes worked out again; roleAttrs supplies the equipment's share. Other
 * modules add pieces through gainPieces and dropPiece and take them out through removePieces. This
 * module and rankUp import each other, which works because neither uses the other while loading,
 * only inside functions.
 */
import { roundDown } from '../../../src/common/growth/roundDown';
import { GOLDEQUIP_QUALITY } from '../../../src/common/uiQuality';
import { AttrType_Coin } from '../../../src/ids/attrTypes';
import { EquipmentTypeList, EquipSrc_Role } from '../../../src/role/equip/slots';
import { TaskType_Strengthen, TaskType_Wear } from '../../../src/task/main/taskTypes';
import { removeLinePieces } from '../../aux1/server/lines';
import { gain, take } from '../../common/server';
import { practise } from '../../lilian/server';
import { godWorn } from '../../godEquip/server';
import { type Attr, pairs } from '../../../sandbox/growth';
import { attrsChanged, changeAmount } from '../../role/server/role';
import { goldMasterAttrs, rankAttrs } from './rankUp';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { isGrown } from '../../../sandbox/server/state';
import { COIN, globals, number, rowIds } from '../../../sandbox/server/tables';
import { progress } from '../../mainTask/server';

/**
 * The id tells one piece from another within a role, while itemId names the row in the equipment
 * table, which many pieces can share.
 */
export interface Piece {
  id: number;
  itemId: number;
  quality: number;
}

/**
 * Growth tables are keyed by slot times this plus level: slot 3 at level 12 is row 30012, and the
 * remainder gives the level back. Levels therefore have to stay below 10000.
 */
export const SLOT_KEY = 10000;
/**
 * These words are parts of table names and global keys as well as fields of the state message, so
 * they cannot be renamed here alone.
 */
const kinds = ['qianghua', 'jinglian', 'duanlian', 'gem'] as const;
type Kind = (typeof kinds)[number];
/** All slots this far make the next master level, but for the gems. */
const MASTER_STEP = 10;
const SMELTED_COIN = 200;
const BLUE = 3;
const PURPLE = 4;
/** The first stages fill the slots for which a new role has nothing good. */
const FIRST_DROP = 4;

/** Worn plain pieces for most slots; in the bag better ones, the first gold ones, and some for the furnace. */
const startPieces: readonly (readonly [itemIds: number[], quality: number])[] = [
  [[101, 102, 103, 104, 105, 106, 107, 108], 2],
  [[201, 203, 205, 206, 208, 109, 110], 3],
  [[301, 302, 303, 304, 305], GOLDEQUIP_QUALITY],
  [[101, 102, 104, 107], 1],
];
/** How far a grown role has raised each slot. */
const GROWN_SLOT = 8;
/**
 * Ids follow the order of startPieces, from 1 to 24. Each worn slot points to the piece with its
 * own number, which holds only while the plain pieces 101 to 108 stand first.
 */
export const closet = perRole((role) => ({
  pieces: startPieces
    .flatMap(([itemIds, quality]) => itemIds.map((itemId) => ({ itemId, quality })))
    .map((piece, i): Piece => ({ id: i + 1, ...piece })),
  /** Slot to how far it is ranked up. */
  ranks: new Map<number, { lv: number; star: number }>(),
  worn: new Map(EquipmentTypeList.slice(0, 8).map((slot) => [slot as number, slot as number])),
  lvs: Object.fromEntries(
    kinds.map((kind) => [kind, new Map(EquipmentTypeList.map((slot) => [slot as number, isGrown(role) ? GROWN_SLOT : 0]))]),
  ) as Record<Kind, Map<number, number>>,
}));
const record = (piece: Piece): Piece & { count: number; equipSrc: number } => ({ ...piece, count: 1, equipSrc: EquipSrc_Role });
/**
 * The lowest slot decides. Where the table sets no active_lv, level 2 needs 20 and level 3 needs
 * 30, so a lowest slot of 23 gives 2. Below the first step the result is 0. Rows have to be in
 * rising order for findLast.
 */
const masterLv = (kind: Kind, lvs: ReadonlyMap<number, number>): number => {
  const table = `equipment_${kind}_master`;
  const needed = (lv: number): number => number(table, lv, 'active_lv') || MASTER_STEP * lv;
  return rowIds(table).findLast((lv) => needed(lv) <= Math.min(...lvs.values())) ?? 0;
};
/** The gold piece that the slot wears. */
export function goldIn(player: Player, slot: number): Piece | undefined {
  // Gives undefined both for an empty slot and for one that wears a plain piece.
  const { pieces, worn } = closet(player);
  return pieces.find(({ id, quality }) => id === worn.get(slot) && quality === GOLDEQUIP_QUALITY);
}

/** The columns `attr_type1`, `attr_val1` and so on of a row. */
function attrsIn(table: string, id: number, count: number, factor = 1): Attr[] {
  // Each value is rounded by itself after the factor is applied, with the function that the
  // client's code uses too.
  return Array.from({ length: count }, (_, i) => [number(table, id, `attr_type${i + 1}`), roundDown(number(table, id, `attr_val${i + 1}`) * factor)]);
}
export const baseAttrs = ({ itemId, quality }: Piece): Attr[] => attrsIn('equipment', itemId, 2, number('equipment_quality', quality, 'factor'));
/**
 * Returns a plain list in which an attribute can occur several times, so whoever uses it has to
 * add the values up.
 */
export function roleAttrs(player: Player): Attr[] {
  const { pieces, worn, lvs } = closet(player);
  // A worn id without a piece in the bag is dropped by the empty array instead of putting
  // undefined in the list.
  const held = [...worn.values()].flatMap((id) => pieces.find((piece) => piece.id === id) ?? []);
  return [
    ...held.flatMap(baseAttrs),
    ...EquipmentTypeList.flatMap((slot) => rankAttrs(player, slot)),
    ...goldMasterAttrs(player),
    ...kinds.flatMap((kind) => [...lvs[kind]].flatMap(([slot, lv]) => growthAttrs(kind, slot, lv))),
    ...kinds.flatMap((kind) => attrsIn(`equipment_${kind}_master`, masterLv(kind, lvs[kind]), 3)),
  ];
}
/** Of the four gems of a slot the table of the sample game sets only the first. */
function growthAttrs(kind: Kind, slot: number, lv: number): Attr[] {
  const table = `equipment_${kind}`;
  const id = slot * SLOT_KEY + lv;
  // A gem slot at level 0 still names its attribute, with the value 0.
  return kind === 'gem' ? [[number(table, id, 'attr_type'), lv ? number(table, id, 'attr_val1') : 0]] : attrsIn(table, id, 2);
}

function addPiece(player: Player, itemId: number, quality: number): ReturnType<typeof record> {
  const { pieces } = closet(player);
  // One above the highest id held: after the 24 start pieces comes 25. The 0 covers an empty bag,
  // where Math.max would otherwise give minus infinity.
  const piece = { id: Math.max(0, ...pieces.map(({ id }) => id)) + 1, itemId, quality };
  pieces.push(piece);
  player.push('EquipmentCreateNty', { equipments: [record(piece)] });
  return record(piece);
}
/**
 * The pieces are created one by one, each with its own message, and a single tip then shows them
 * together.
 */
export function gainPieces(player: Player, itemId: number, count: number, quality = GOLDEQUIP_QUALITY): void {
  const equiplist = Array.from({ length: count }, () => addPiece(player, itemId, quality));
  player.push('GainTipsNty', { equiplist });
}
/** Of a stage's leader: the best that the role may wear, blue and purple by turns, for one slot after the other. */
export function dropPiece(player: Player, stageId: number): ReturnType<typeof record> {
  // Moves on one slot with each stage and starts over after the last: stage 1 takes the list's
  // entry at index 5, stage 2 the one at index 6.
  const slot = EquipmentTypeList[(stageId + FIRST_DROP) % EquipmentTypeList.length];
  const fits = (id: number): boolean => number('equipment', id, 'type') === slot && number('equipment', id, 'lv') <= player.role.lv;
  // Takes the last fitting row as the best, which needs the table ordered by rising worth. Odd
  // stages give blue, even ones purple.
  return addPiece(player, rowIds('equipment').findLast(fits)!, stageId % 2 ? BLUE : PURPLE);
}
/** Takes pieces that are not worn out of the bag. */
export function removePieces(player: Player, fits: (piece: Piece) => boolean): Piece[] {
  // Worn pieces are passed over without a refusal, so callers have to count what is returned, not
  // what they asked for. The pieces array is replaced, and one read earlier still holds what was
  // removed.
  const kept = closet(player);
  const gone = kept.pieces.filter((piece) => fits(piece) && ![...kept.worn.values()].includes(piece.id));
  kept.pieces = kept.pieces.filter((piece) => !gone.includes(piece));
  player.push('EquipmentDeleteNty', { ids: gone.map(({ id }) => id) });
  return gone;
}

function pushState(player: Player): void {
  const { worn, lvs, ranks } = closet(player);
  // Master levels are not stored but worked out from the slots each time, so they cannot fall out
  // of step.
  const growth = Object.fromEntries(kinds.map((kind) => [kind, { lvs: pairs(lvs[kind]), masterLv: masterLv(kind, lvs[kind]) }]));
  player.push('EquipmentInfoNty', {
    worn: pairs(worn),
    godWorn: pairs(godWorn(player)),
    ...growth,
    shengpin: Array.from(ranks, ([type, rank]) => ({ type, ...rank })),
  });
}
/**
 * Has to follow a change of worn pieces, levels or ranks; without it the client and the role's
 * attributes keep the old state.
 */
export function changed(player: Player): void {
  pushState(player);
  attrsChanged(player);
}
/** The new state first, then the answer. */
const raise =
  (kind: Kind, pay: (player: Player, cost: number) => void) =>
  ({ typelist }: { typelist: number[] }, player: Player): void => {
    const lvs = closet(player).lvs[kind];
    // The highest level is the largest remainder among the table's row ids, whichever slot it
    // belongs to.
    const highest = Math.max(...rowIds(`equipment_${kind}`).map((id) => id % SLOT_KEY));
    // One slot at the top refuses the whole request, before anything is paid or raised.
    if (typelist.some((slot) => lvs.get(slot)! >= highest)) refuse('top');
    // The row of the present level holds the price of the next: slot 2 at level 5 reads row 20005.
    // The slots are summed into one payment.
    const cost = typelist.reduce((sum, slot) => sum + number(`equipment_${kind}`, slot * SLOT_KEY + lvs.get(slot)!, 'cost'), 0);
    // Paying comes before the levels change, so a refusal while paying leaves them as they were.
    pay(player, cost);
    for (const slot of typelist) lvs.set(slot, lvs.get(slot)! + 1);
    changed(player);
  };
const raiseWithItems = (kind: Kind): ReturnType<typeof raise> => raise(kind, (player, cost) => take(player, globals[`equip_${kind}_item_id`]!, cost));

const strengthen = raise('qianghua', (player, cost) => changeAmount(player, AttrType_Coin, -cost));

/**
 * The pieces go first, because the state that follows refers to them by id.
 */
export const entered = (player: Player): void => {
  player.push('EquipmentBagNty', { equipments: closet(player).pieces.map(record) });
  pushState(player);
};

export const handlers: Handlers = {
  EquipAllReq: ({ equipList }, player) => {
    // Only the reference changes. The piece worn before stays among the pieces and counts as a
    // spare from now on.
    for (const { type, id } of equipList) closet(player).worn.set(type, id);
    changed(player);
    progress(player, TaskType_Wear);
  },
  EquipUpgradeQianghuaReq: (request, player) => {
    strengthen(request, player);
    // Raising three slots in one request counts as three times for the task.
    for (const _slot of request.typelist) progress(player, TaskType_Strengthen);
  },
  EquipUpgradeJinglianReq: raiseWithItems('jinglian'),
  EquipUpgradeDuanlianReq: raiseWithItems('duanlian'),
  EquipUpgradeGemReq: raiseWithItems('gem'),
  EquipAutoRonglianReq: ({ ids }, player) => {
    // The same ids go to the role's bag and to the pieces of mounts and the like, and each side
    // takes out what it knows. Coin is paid for the pieces really removed: 3 make 600.
    const smelted = removePieces(player, ({ id }) => ids.includes(id)).length + removeLinePieces(player, ids);
    gain(player, [[COIN, SMELTED_COIN * smelted]]);
    practise(player, 'smelt');
  },
  GoldEquipRecoverReq: ({ id, isAll }, player) => {
    // With isAll the id does not matter. Plain pieces are left alone even when named.
    const pieces = removePieces(player, (piece) => piece.quality === GOLDEQUIP_QUALITY && (isAll || piece.id === id));
    const frags = pieces.map(({ itemId }) =>
      number('equipment_goldfrag', number('equipment', itemId, 'type') * SLOT_KEY + number('equipment', itemId, 'lv'), 'frag'),
    );
    // The check is needed because reduce without a start value throws on an empty list.
    if (frags.length) gain(player, [[globals.gold_equip_item_id!, frags.reduce((sum, frag) => sum + frag)]]);
  },
};
