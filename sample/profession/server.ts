/*
 * Keeps what a role gains from its change of profession: awakened pieces, runes and souls. The
 * closet and the growth store hold the state per role, handlers change it, and roleAttrs turns it
 * into attributes. Helpers such as wornChanged and runesChanged push the new state first and then
 * report changed attributes. Before the change of profession roleAttrs gives nothing, whatever the
 * closet holds.
 */
import { Activity_TreasureAwakeTreasure } from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { AWAKEGOLDEQUIP_QUALITY } from '../../src/common/uiQuality';
import { EquipSrc_Awake } from '../../src/role/equip/slots';
import { gain, take } from '../common/server';
import { type Attr, basics, pairs, pay } from '../../sandbox/growth';
import { attrsChanged, raceOf } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

/**
 * Added to a career to mark the change: career 1 becomes 101.
 */
const TRANSFERRED = 100;
/**
 * Joins an id and a level or layer into one row id: rune 3 at level 2 is row 30002. It works while
 * levels stay below 10000.
 */
const ID_KEY = 10000;
const STEP_EXP = 10;
/** Apart from the ids of other equipment. */
const FIRST_ID = 100_000;

/** Some awakened pieces wait in the bag for the change of profession. */
const closet = perRole(() => ({
  pieces: new Map([5101, 5202, 5103, 5204, 5105, 5106].map((itemId, i) => [FIRST_ID + i, itemId])),
  worn: new Map<number, number>(),
  nextId: FIRST_ID + 100,
}));
/**
 * Both maps start empty. Readers go through runeLv and soul, which supply the starting values
 * without storing them.
 */
const growth = perRole(() => ({ runes: new Map<number, number>(), souls: new Map<number, { layer: number; exp: number }>() }));

const record = (id: number, itemId: number): Fields<Messages['ItemRecord']> => ({
  id,
  itemId,
  quality: AWAKEGOLDEQUIP_QUALITY,
  count: 1,
  equipSrc: EquipSrc_Awake,
});
/**
 * An untouched rune counts as level 1, so it already gives attributes and its first raise leads to
 * level 2.
 */
const runeLv = (player: Player, rune: number): number => growth(player).runes.get(rune) ?? 1;
const soul = (player: Player, id: number): { layer: number; exp: number } => growth(player).souls.get(id) ?? { layer: 0, exp: 0 };

export function roleAttrs(player: Player): Attr[] {
  if (player.role.career < TRANSFERRED) return [];
  const { pieces, worn } = closet(player);
  // worn maps a slot to a piece id, not to an item. An id without a piece adds nothing.
  const held = [...worn.values()].flatMap((id) => pieces.get(id) ?? []);
  // Runes add up their rows from level 1: level 3 brings rows 1, 2 and 3. A soul on layer 2 with
  // 30 exp asks for its layer row with a factor of 3, and for the break values with 1.
  return [
    ...held.flatMap((itemId) =>
      [1, 2, 3].map((n): Attr => [number('equipment_awake', itemId, `attrtype${n}`), number('equipment_awake', itemId, `attrval${n}`)]),
    ),
    ...ownRunes(player).flatMap((rune) =>
      Array.from({ length: runeLv(player, rune) }, (_, i) => basics('fuyin_upgrade', ID_KEY * rune + i + 1, 1)).flat(),
    ),
    ...[...growth(player).souls].flatMap(([id, { layer, exp }]) => [
      ...basics('xiulian', ID_KEY * id + layer, Math.floor(exp / STEP_EXP)),
      ...basics('xiulian', ID_KEY * id + layer, 1, ['break_hp', 'break_atk', 'break_def']),
    ]),
  ];
}
/**
 * Picks the runes by the race of the career, including those not raised yet.
 */
const ownRunes = ({ role }: Player): number[] => rowIds('fuyin').filter((rune) => number('fuyin', rune, 'race') === raceOf(role.career));

function raiseRune(player: Player, rune: number, costType: number): void {
  const lv = runeLv(player, rune);
  const cost = number('fuyin_upgrade', ID_KEY * rune + lv, 'cost');
  // A missing cost means there is no further level. The rune also may not pass the role: at role
  // level 32 it can go from 31 to 32 but no further.
  if (!cost || lv >= player.role.lv) refuse('unmet');
  // Paid before the level is stored, so a payment that throws leaves the rune as it was.
  pay(player, globals.fuyin_upgrade_itemId!, cost, costType);
  growth(player).runes.set(rune, lv + 1);
}
function runesChanged(player: Player): void {
  player.push('FuyinInfoNty', { fuyins: pairs(growth(player).runes) });
  attrsChanged(player);
}
function raiseSoul(player: Player, id: number): { id: number; layer: number; exp: number } {
  const { layer, exp } = soul(player, id);
  const row = ID_KEY * id + layer;
  const full = number('xiulian', row, 'exp');
  if (!full) refuse('top');
  // Filling a layer and breaking through are separate requests. If a layer asks for 30, three
  // steps take exp from 0 to 30, and the fourth request costs the break item and starts the next
  // layer at 0.
  const breaks = exp >= full;
  take(
    player,
    breaks ? globals.xiulian_break_itemId! : globals.xiulian_upgrade_itemId!,
    number('xiulian', row, breaks ? 'break_cost' : 'upgrade_cost'),
  );
  const next = breaks ? { layer: layer + 1, exp: 0 } : { layer, exp: exp + STEP_EXP };
  growth(player).souls.set(id, next);
  attrsChanged(player);
  return { id, ...next };
}

function wornChanged(player: Player): void {
  player.push('AwakeGoldEquipNty', { infos: pairs(closet(player).worn) });
  attrsChanged(player);
}
/** A bought piece is put on at once. */
export function buyAwakened(player: Player, goods: number): void {
  // Takes the first piece of the row. A missing row or an empty list leaves itemId undefined, and
  // the purchase is refused.
  const [itemId] = column<number[] | undefined>('awakeEquipshop', goods, 'equip_id') ?? [];
  if (!itemId) refuse('unmet');
  take(player, globals.awake_gold_equip_item_id!, number('awakeEquipshop', goods, 'gold_cost'));
  const kept = closet(player);
  // Starts at 100,100, clear of the first six ids, 100,000 to 100,005, and counts up so that ids
  // are not reused.
  const id = kept.nextId++;
  kept.pieces.set(id, itemId);
  // The client has to know the piece before the worn list mentions its id.
  player.push('EquipmentCreateNty', { equipments: [record(id, itemId)] });
  // Replaces the id in that slot. The former piece stays in pieces and can then be decomposed.
  kept.worn.set(number('equipment_awake', itemId, 'type'), id);
  wornChanged(player);
}

/**
 * Builds the name of a global from the count and a suffix: priceOf('_goldbind')(10) reads
 * juexingxunbao_ten_times_cost_goldbind. A count other than 1 is priced as ten.
 */
const priceOf =
  (end = '') =>
  (count: number) =>
    globals[`juexingxunbao_${count === 1 ? 'one' : 'ten'}_times_cost${end}`];
export const draws = {
  [Activity_TreasureAwakeTreasure]: {
    table: 'awake_xunbao',
    ticket: 'juexingxunbao_ticket_id',
    gold: priceOf(),
    goldBind: priceOf('_goldbind'),
  },
};

export const entered = (player: Player): void => {
  const { pieces, worn } = closet(player);
  // The bag goes ahead of the worn list, whose infos refer to its ids.
  player.push('EquipmentBagNty', { equipments: Array.from(pieces, ([id, itemId]) => record(id, itemId)) });
  player.push('AwakeGoldEquipNty', { infos: pairs(worn) });
  player.push('FuyinInfoNty', { fuyins: pairs(growth(player).runes) });
  player.push('XiulianNty', { xiulianItems: Array.from(growth(player).souls, ([id, state]) => ({ id, ...state })) });
};

export const handlers: Handlers = {
  RoleTransferReq: (_message, player) => {
    // A career above 100 has been changed already, and a second addition would lead to one such as
    // 201.
    if (player.role.career > TRANSFERRED) refuse('unmet');
    player.role.career += TRANSFERRED;
    attrsChanged(player);
    return { newCareer: player.role.career };
  },
  PlayerChangeCareerReq: ({ newCareer }, player) => {
    take(player, globals.changecareer_card_item_id!, 1);
    player.role.career = newCareer;
  },
  ChangeProfessionEquipAllReq: ({ infos }, player) => {
    if (player.role.career < TRANSFERRED) refuse('unmet');
    // ck is the slot and cv the piece id. Slots not named in the request keep their piece.
    for (const { ck, cv } of infos) closet(player).worn.set(ck, cv);
    wornChanged(player);
  },
  AwakeGodEquipDecomposeReq: ({ id }, player) => {
    const { pieces, worn } = closet(player);
    const itemId = pieces.get(id);
    // A worn piece must be replaced first; otherwise the worn list would point at a piece that is
    // gone.
    if (!itemId || [...worn.values()].includes(id)) refuse('unmet');
    pieces.delete(id);
    player.push('EquipmentDeleteNty', { ids: [id] });
    gain(player, [[globals.awake_gold_equip_item_id!, number('equipment_awake', itemId, 'fragment')]]);
  },
  FuyinUpgradeReq: ({ fuyinId, costType }, player) => {
    raiseRune(player, fuyinId, costType);
    runesChanged(player);
  },
  FuyinUpgradeAllReq: ({ kvs }, player) => {
    // cv is the number of levels to add, each paid on its own at the price of the level reached so
    // far. The push waits until the loop is through.
    for (const { ck, cv } of kvs) for (let i = 0; i < cv; i++) raiseRune(player, ck, 0);
    runesChanged(player);
  },
  // The reply carries the new layer and exp; no XiulianNty is pushed here.
  XiulianUpgradeReq: ({ id }, player) => raiseSoul(player, id),
};
