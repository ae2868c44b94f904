/*
 * Plays the server for magic rings: activating them, raising them by level, light and break, and
 * feeding them items. Every role has an entry for each ring of the table, and only active ones can
 * be raised or give attributes. Requests are checked and paid for before the ring changes;
 * afterwards the whole list is pushed and the role's attributes are brought up to date. Those
 * attributes are derived from the counters in the ring each time they are asked for.
 */
import { RingUp_Break, RingUp_Level, RingUp_Light } from '../../src/growth/magic/ring/upgradeTypes';
import { LIGHT_NUM } from '../../src/growth/magic/ring/values';
import { Activity_KaifuMagicRingTreasure, Activity_WonderfulMagicRingTreasure } from '../../src/ids/activities';
import type { Messages } from '../../src/ids/messages';
import { take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Ring = Messages['MagicRingInfoNty']['rings'][number];

/** The first ring is active. */
const own = perRole(() => rowIds('magic_ring').map((typeId): Ring => ({ typeId, active: typeId === 1, lv: 0, exp: 0, lightLv: 0, lights: 0 })));

const activeRing = (player: Player, typeId: number): Ring => own(player).find((ring) => ring.typeId === typeId && ring.active) ?? refuse('unmet');
/** Levels of both tables begin with 0, their rows with 1. */
const rowOf = (lv: number): number => lv + 1;
/**
 * A price of 0 counts as no price: the end of the table is reached and the request is refused.
 */
const priceOf = (table: string, lv: number, name = 'cost'): number => number(table, rowOf(lv), name) || refuse('top');

const attrsOf = (table: string, row: number): Attr[] =>
  [1, 2, 3, 4, 5].flatMap((place) => {
    const attr = column<Attr | undefined>(table, row, `attr${place}`);
    return attr ? [attr] : [];
  });
/**
 * One list of attributes for each light of the level; a level without lights gives an empty list.
 */
const lightsOf = (lv: number): Attr[][] => column<Attr[][] | undefined>('magic_ring_light', rowOf(lv), 'lights') ?? [];
/**
 * Quality is not stored but follows from the experience: the last row whose threshold has been
 * reached, which relies on rows in rising order. Light levels already passed count with all their
 * lights, the present one only with those lit. A ring with lightLv 2 and 5 lights thus gets
 * everything from levels 0 and 1 and the first five of level 2. Break attributes come from the
 * present row alone and are not added up over the levels.
 */
function attrsOfOne({ typeId, lv, exp, lightLv, lights }: Ring): Attr[] {
  const quality = rowIds('magic_ring_quality_exp').findLast((row) => number('magic_ring_quality_exp', row, 'exp') <= exp);
  const fed = rowIds('magic_ring_quality').find(
    (row) => number('magic_ring_quality', row, 'type') === typeId && number('magic_ring_quality', row, 'quality') === quality,
  );
  return [
    ...attrsOf('magic_ring_level', rowOf(lv)),
    ...(fed ? attrsOf('magic_ring_quality', fed) : []),
    ...Array.from({ length: lightLv }, (_, at) => lightsOf(at)).flat(2),
    ...lightsOf(lightLv).slice(0, lights).flat(),
    ...column<Attr[]>('magic_ring_light', rowOf(lightLv), 'break_attrs'),
  ];
}
/**
 * Inactive rings are pushed to the client as well, but must not strengthen the role.
 */
export const roleAttrs = (player: Player): Attr[] =>
  own(player)
    .filter(({ active }) => active)
    .flatMap(attrsOfOne);

const tell = (player: Player): void => player.push('MagicRingInfoNty', { rings: own(player) });
export const entered = tell;
function changed(player: Player): void {
  tell(player);
  attrsChanged(player);
}

/**
 * The ways to raise a ring, by upgrade type. Each changes the ring as its last act, so a refusal
 * or a failed payment leaves it as it was.
 */
const steps: Record<number, (player: Player, ring: Ring, costType: number) => void> = {
  [RingUp_Level]: (player, ring, costType) => {
    // The price belongs to the level the ring has now, so it is looked up before the level rises.
    pay(player, globals.magic_ring_upgrade_item_id!, priceOf('magic_ring_level', ring.lv), costType);
    ring.lv++;
  },
  [RingUp_Light]: (player, ring, costType) => {
    // A full round takes no more lights; the ring has to break first.
    if (ring.lights >= LIGHT_NUM) refuse('unmet');
    pay(player, globals.magic_ring_light_item_id!, priceOf('magic_ring_light', ring.lightLv), costType);
    ring.lights++;
  },
  [RingUp_Break]: (player, ring, costType) => {
    // The reverse condition: a break needs the full round. It then opens the next light level with
    // no light lit.
    if (ring.lights < LIGHT_NUM) refuse('unmet');
    pay(player, globals.magic_ring_light_break_item_id!, priceOf('magic_ring_light', ring.lightLv, 'break_cost'), costType);
    Object.assign(ring, { lightLv: ring.lightLv + 1, lights: 0 });
  },
};

export const handlers: Handlers = {
  // The field typeId of this message holds an item, hence the new name. The ring is found as the
  // first inactive one that accepts the item, so an item for a ring already active is refused
  // before it is taken.
  MagicRingActiveReq: ({ typeId: itemId }, player) => {
    const activates = ({ typeId, active }: Ring): boolean => !active && column<number[]>('magic_ring', typeId, 'act_items').includes(itemId);
    const ring = own(player).find(activates) ?? refuse('unmet');
    take(player, itemId, 1);
    ring.active = true;
    changed(player);
  },
  MagicRingUpReq: ({ typeId, costType, upgradeType }, player) => {
    // An unknown upgrade type is refused here, before the ring is even looked up.
    (steps[upgradeType] ?? refuse('unmet'))(player, activeRing(player, typeId), costType);
    changed(player);
  },
  /** Bag entries have the number of their item. */
  MagicRingTipinReq: ({ typeId, items }, player) => {
    const ring = activeRing(player, typeId);
    for (const { ck: itemId, cv: count } of items) {
      // Looked up before the item is taken, so something that is no food is not lost. Three items
      // worth 100 each add 300.
      const exp = number('magic_ring_food', itemId, 'exp') || refuse('unmet');
      take(player, itemId, count);
      ring.exp += exp * count;
    }
    changed(player);
  },
};

export const runs = { opening: [Activity_KaifuMagicRingTreasure], festival: [Activity_WonderfulMagicRingTreasure] };
/**
 * Used by both activities below, as one object.
 */
const hunt: DrawRules = {
  table: 'mojie_xunbao',
  ticket: 'mojieling_itemId',
  // Looked up by the number of draws, so only the counts with a row in the table can be priced.
  gold: (count) => number('mojie_xunbao_consume', count, 'cost'),
};
export const draws: Record<number, DrawRules> = { [Activity_KaifuMagicRingTreasure]: hunt, [Activity_WonderfulMagicRingTreasure]: hunt };
