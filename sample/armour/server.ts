/*
 * Plays the server for the armour of companions. The wardrobe of a role leads from a line to a
 * companion and on to its parts, each with its levels and a map of gems by site. Requests find a
 * part by its place, pay with `take`, change the part itself and push the armour of that
 * companion; only making loose gems leaves the wardrobe alone.
 */
import { auxType2Str } from '../../src/growth/aux1/auxTypes';
import { armourWearers } from '../../src/growth/aux1/armour/armourKinds';
import { countOf, gain, take } from '../common/server';
import { pairs } from '../../sandbox/growth';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { globals, number } from '../../sandbox/server/tables';

const part = (partType: number, stage = 0) => ({ partType, stage, star: 0, cuilianLv: 0, gems: new Map<number, number>() });
type Part = ReturnType<typeof part>;
/** Line to companion to its parts. The first companion of each line begins with one. */
const wardrobe = perRole(() => new Map(armourWearers.map((auxType) => [auxType as number, new Map([[1, [part(1, 1)]]])])));

interface Place {
  auxType: number;
  typeId: number;
  partType: number;
}
const armourOf = (player: Player, { auxType, typeId }: Omit<Place, 'partType'>): Part[] => {
  // An unknown line is refused, but a companion without armour gets an empty list. That list is
  // stored at once, so a part pushed to it later is kept.
  const line = wardrobe(player).get(auxType) ?? refuse('unmet');
  const armour = line.get(typeId) ?? [];
  line.set(typeId, armour);
  return armour;
};
const partOf = (player: Player, place: Place): Part => armourOf(player, place).find(({ partType }) => partType === place.partType) ?? refuse('unmet');
/**
 * The gems are a map in the state and have to become a plain list of pairs for the message.
 */
const record = ({ gems, ...rest }: Part) => ({ ...rest, gems: pairs(gems) });
function changed(player: Player, { auxType, typeId }: Place): void {
  player.push('SingleArmourInfoNty', { auxType, typeId, armours: armourOf(player, { auxType, typeId }).map(record) });
}

/** What each operation raises, and with which item. The rows of a part stand a hundred ids apart. */
const lines = {
  2: { table: 'upstage', level: 'stage', item: 'frag' },
  3: { table: 'upstar', level: 'star', item: 'upstar' },
  4: { table: 'cuilian', level: 'cuilianLv', item: 'frag' },
} as const;
const COMPOSE = 1;
/**
 * Level 2 of part 1 is row 1002, and of part 2 row 1102. Levels have to stay below 100, or they
 * would run into the rows of the next part.
 */
const rowOf = (partType: number, at: number): number => 900 + 100 * partType + at;

function raise(player: Player, { auxType, partType }: Place, armour: Part, operation: number): void {
  // The cast only quiets the compiler: an operation without an entry gives undefined and is
  // refused.
  const { table, level, item } = lines[operation as keyof typeof lines] ?? refuse('unmet');
  const stem = auxType2Str(auxType);
  // The cost stands in the row of the level to be reached, and it is paid before the level rises.
  take(player, globals[`${stem}_armour_${item}_item_id`]!, number(`${stem}_armour_${table}`, rowOf(partType, armour[level] + 1), 'cost_item'));
  armour[level]++;
}

export const entered = (player: Player): void => {
  for (const [auxType, line] of wardrobe(player)) {
    player.push('ArmourInfoNty', { auxType, aux2Armours: [...line].map(([typeId, armour]) => ({ typeId, armours: armour.map(record) })) });
  }
};

/** The levels of a gem have consecutive ids, and the lowest one costs nothing, which `take` refuses. */
export const handlers: Handlers = {
  ArmourUpgradeReq: ({ operateType, ...place }, player) => {
    if (operateType === COMPOSE) {
      // A new part begins at stage 0, and raising it to 1 is what costs the fragments. It joins
      // the armour only after that, so a refused payment leaves no part behind.
      const made = part(place.partType);
      if (armourOf(player, place).some(({ partType }) => partType === made.partType)) refuse('unmet');
      raise(player, place, made, 2);
      armourOf(player, place).push(made);
    } else raise(player, place, partOf(player, place), operateType);
    changed(player, place);
  },
  ArmourGemEquipReq: ({ site, itemId, ...place }, player) => {
    const { gems } = partOf(player, place);
    const old = gems.get(site);
    // The new gem is paid before the old one is returned, so a gem that the player lacks changes
    // nothing.
    take(player, itemId, 1);
    if (old) gain(player, [[old, 1]]);
    gems.set(site, itemId);
    changed(player, place);
  },
  ArmourGemCompoundReq: ({ idx, count }, player) => {
    const material = idx - 1;
    const cost = number('armour_gem', idx, 'compose_cost');
    // A negative count asks for as many as the bag allows: 7 gems at a cost of 3 make 2, which
    // takes 6.
    const made = count < 0 ? Math.floor(countOf(player, material) / cost) : count;
    take(player, material, made * cost);
    gain(player, [[idx, made]]);
  },
  ArmourUpgradeReplaceReq: ({ site, ...place }, player) => {
    const { gems } = partOf(player, place);
    const gem = gems.get(site) ?? refuse('unmet');
    // The gem in the site counts as one of those needed, so at a cost of 3 only 2 more are taken.
    take(player, gem, number('armour_gem', gem + 1, 'compose_cost') - 1);
    gems.set(site, gem + 1);
    changed(player, place);
  },
};
