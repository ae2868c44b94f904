/*
 * Plays the server for god equipment: it keeps a role's pieces and the state of its parts, and
 * answers requests to wear, upgrade, reroll, awaken or recycle. A handler checks first, then takes
 * the cost, then passes a new part object to change, which stores it and tells the client. Level,
 * stage, awakening and attributes belong to the part, not to the piece worn in it. roleAttrs turns
 * all parts into the attributes they give the role.
 */
import { AttrType_Coin } from '../../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { EquipmentTypeList, EquipSrc_God } from '../../src/role/equip/slots';
import { gain, take } from '../common/server';
import { changed as equipmentChanged } from '../equipment/server/equip';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Part = Messages['GodEquipPart'];
interface Piece {
  id: number;
  itemId: number;
}
/**
 * Table rows join part and level: part 1 at level 40 is row 10040. Levels must stay below 10000,
 * or they would run into the next part.
 */
const PART_KEY = 10000;
/** Apart from the ids of other equipment. */
const FIRST_ID = 200_000;
/** The parts of the first pieces; the doubles can be used up. */
const GIFTS = [1, 2, 3, 4, 6, 1, 1, 2, 3, 4, 8];
const MOST_ATTRS = 10;
const FIRST_ATTRS = [1, 2, 3];
const Reroll_Pro = 1;
const PRO_COST = 3;
/** What one roll adds at most, as a share of the highest value. */
const PRO_STEP = 0.15;

const item = (key: string): number => globals[`god_equip_${key}_item_id`]!;
const row = (part: number, lv: number): number => part * PART_KEY + lv;
const highest = (attrType: number): number => number('god_equip_attr', attrType, 'max');

/**
 * The pieces include worn and loose ones alike; a piece counts as worn when an entry in parts
 * carries its id. The eleven gifts get the ids 200000 to 200010.
 */
const kept = perRole(() => ({
  pieces: GIFTS.map((part, i): Piece => ({ id: FIRST_ID + i, itemId: number('god_equip_part', part, 'item_id') })),
  parts: new Map<number, Part>(),
}));
/**
 * A new attribute starts at a fifth of its highest value, rounded up: a highest value of 52 gives
 * 11.
 */
const attrOf = (attrType: number): Part['advAttrs'][number] => ({ attrType, attrVal: Math.ceil(highest(attrType) * 0.2) });
const record = ({ id, itemId }: Piece): Fields<Messages['ItemRecord']> => ({
  id,
  itemId,
  count: 1,
  equipSrc: EquipSrc_God,
  advAttrs: pairs(FIRST_ATTRS.map((attrType) => [attrType, attrOf(attrType).attrVal])),
});
export const godTotalLv = (player: Player): number => [...kept(player).parts.values()].reduce((sum, { lv }) => sum + lv, 0);
/** The id of the piece in each part. */
export const godWorn = (player: Player): Map<number, number> => new Map(Array.from(kept(player).parts, ([part, { id }]) => [part, id]));

export function roleAttrs(player: Player): Attr[] {
  const parts = [...kept(player).parts.values()];
  const awake = parts.reduce((sum, { awakeLv }) => sum + awakeLv, 0);
  // Takes the last row whose total is reached, which needs the rows in rising order. Parts
  // awakened to 1 and 3 are looked up as 4; with no row reached the tier is 0.
  const tier = rowIds('god_equip_awake_master').findLast((total) => total <= awake) ?? 0;
  // A missing column leaves an empty pair here, which the filter at the end of roleAttrs drops
  // because it has no type.
  const named = (table: string, id: number): Attr[] =>
    [1, 2, 3, 4, 5].flatMap((n) => [column<Attr | undefined>(table, id, `attr_${n}`) ?? []] as Attr[]);
  return [
    ...parts.flatMap(({ type, lv, awakeLv, advAttrs }): Attr[] => [
      ...[1, 2].map((n): Attr => [number('god_equip_part', type, `attr_type${n}`), number('god_equip_upgrade', row(type, lv), `attr_val${n}`)]),
      ...advAttrs.map(({ attrType, attrVal }): Attr => [attrType, attrVal]),
      ...named('god_equip_awake', row(type, awakeLv)),
    ]),
    ...named('god_equip_awake_master', tier),
  ].filter(([attrType]) => attrType);
}

function partOf(player: Player, type: number): Part {
  return kept(player).parts.get(type) ?? refuse('unmet');
}
/** The new state first, then the answer. */
function change(player: Player, part: Part): void {
  // Stored before equipmentChanged runs, so that godWorn, godTotalLv and roleAttrs already answer
  // with the new part.
  kept(player).parts.set(part.type, part);
  player.push('GodEquipInfoNty', { info: part });
  equipmentChanged(player);
}
/** A piece that is not worn leaves the bag. */
function useUp(player: Player, id: number): Piece {
  const { pieces } = kept(player);
  const piece = pieces.find((one) => one.id === id);
  // A worn piece is refused too, since its part would go on naming an id that is gone.
  if (!piece || [...godWorn(player).values()].includes(id)) refuse('unmet');
  pieces.splice(pieces.indexOf(piece), 1);
  player.push('EquipmentDeleteNty', { ids: [id] });
  return piece;
}
/** Other kinds of attributes, as many as before. */
function otherKinds(advAttrs: Part['advAttrs']): Part['advAttrs'] {
  // The kinds are taken from the front of one shuffled list, so none comes twice on a part.
  const kinds = rowIds('god_equip_attr').toSorted(() => Math.random() - 0.5);
  return advAttrs.map(({ attrType, attrVal }, i) => {
    // The new value keeps its share of the highest: 30 of 100 becomes 15 of 50. The 1 avoids
    // dividing by a highest value of 0.
    const share = attrVal / (highest(attrType) || 1);
    return { attrType: kinds[i]!, attrVal: Math.ceil(highest(kinds[i]!) * share) };
  });
}
const better = (advAttrs: Part['advAttrs']): Part['advAttrs'] =>
  advAttrs.map(({ attrType, attrVal }) => {
    // With a highest value of 200, a roll of 0.5 adds 15; a value of 190 would become 205 and is
    // held at 200.
    const gained = Math.ceil(highest(attrType) * PRO_STEP * Math.random());
    return { attrType, attrVal: Math.min(attrVal + gained, highest(attrType)) };
  });

export const entered = (player: Player): void => {
  player.push('EquipmentBagNty', { equipments: kept(player).pieces.map(record) });
  player.push('GodEquipAllInfoNty', { infos: [...kept(player).parts.values()] });
};

export const handlers: Handlers = {
  GodEquipAllReq: ({ godEquipList }, player) => {
    for (const { type, id } of godEquipList) {
      if (!EquipmentTypeList.some((part) => part === type) || !kept(player).pieces.some((piece) => piece.id === id)) refuse('unmet');
      // Used only for a part that has not worn a piece before. A later piece takes over level,
      // stage, awakening and attributes, because only the id is replaced.
      const fresh = { type, lv: number('god_equip_part', type, 'min_lv'), stage: 0, awakeLv: 0, advAttrs: FIRST_ATTRS.map(attrOf) };
      change(player, { ...(kept(player).parts.get(type) ?? fresh), id });
    }
  },
  UpgradeGodEquipReq: ({ partType }, player) => {
    const part = partOf(player, partType);
    // The next row of the same part, which may skip levels: from row 10040 to 10050 the part goes
    // to level 50, the remainder by 10000. At the last row of the part nothing is found.
    const next = rowIds('god_equip_upgrade').find((id) => id > row(partType, part.lv) && id < row(partType + 1, 0));
    if (!next) refuse('top');
    take(player, item('upgrade'), number('god_equip_upgrade', row(partType, part.lv), 'item'));
    changeAmount(player, AttrType_Coin, -number('god_equip_upgrade', row(partType, part.lv), 'coin'));
    change(player, { ...part, lv: next % PART_KEY });
  },
  ShengjieGodEquipReq: ({ partType, equipId }, player) => {
    const part = partOf(player, partType);
    // Counted in parts of 10000, so 2500 is one success in four. Without a chance for the next
    // stage the request is refused before a piece is lost.
    const chance = number('god_equip_stage', part.stage + 1, 'percent');
    if (!chance) refuse('tries');
    // Used up before the roll, so the piece is gone even when the attempt fails.
    useUp(player, equipId);
    const success = Math.random() * 10000 < chance;
    // A success also adds the first kind in the table that the part lacks, as long as it has fewer
    // than ten.
    const free = rowIds('god_equip_attr').find((attrType) => !part.advAttrs.some((attr) => attr.attrType === attrType));
    const advAttrs = free && part.advAttrs.length < MOST_ATTRS ? [...part.advAttrs, attrOf(free)] : part.advAttrs;
    change(player, success ? { ...part, stage: part.stage + 1, advAttrs } : part);
    return { success };
  },
  XilianGodEquipReq: ({ partType, xilianType, autoBuy }, player) => {
    const part = partOf(player, partType);
    // This type costs three items however many attributes the part has; the other costs one for
    // each attribute, and nothing is taken for a part without any.
    if (xilianType === Reroll_Pro) pay(player, item('pro_xilian'), PRO_COST, autoBuy ? Cost_AutoBuyGold : Cost_ItemOnly);
    else if (part.advAttrs.length) take(player, item('type_xilian'), part.advAttrs.length);
    change(player, { ...part, advAttrs: xilianType === Reroll_Pro ? better(part.advAttrs) : otherKinds(part.advAttrs) });
  },
  GodEquipRecoverReq: ({ equipId }, player) => {
    // The removed piece is handed back by useUp, so its item can still tell the part. The refund
    // is read at that part's lowest level.
    const type = number('god_equip', useUp(player, equipId).itemId, 'type');
    gain(player, [[item('upgrade'), number('god_equip_upgrade', row(type, number('god_equip_part', type, 'min_lv')), 'frag')]]);
  },
  GodEquipAwakeUpReq: ({ partType }, player) => {
    const part = partOf(player, partType);
    const newLv = part.awakeLv + 1;
    // A first cost of 0 for the next level counts as no such level, so the awakening ends there.
    if (part.lv < globals.god_equip_awake_lock_lv! || !number('god_equip_awake', row(partType, newLv), 'cost1')) refuse('unmet');
    take(player, item('upgrade'), number('god_equip_awake', row(partType, newLv), 'cost1'));
    take(player, item('awake'), number('god_equip_awake', row(partType, newLv), 'cost2'));
    change(player, { ...part, awakeLv: newLv });
    return { partType, newLv };
  },
};
