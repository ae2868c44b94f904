/*
 * Plays the server side of pets in the sandbox: catching wild ones, rerolling passive skills, and
 * raising, recycling or restyling flying pets. The wild pet and the flies live in per-role stores
 * here, while pet instances come from instanceOf and go back to the client through pushInstance. A
 * handler checks first, then charges, changes the state and pushes it. The code after a refuse
 * counts on that call not returning.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { auxType2Str } from '../../src/growth/aux1/auxTypes';
import { Activity_WonderfulPetSkillXilian } from '../../src/ids/activities';
import { AttrType_Coin, AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_pet } from '../../src/ids/auxTypes';
import { Aux2PetMgr } from '../../src/pet/Aux2PetMgr';
import type { Messages } from '../../src/ids/messages';
import { planOf } from '../activity/server/calendar';
import { type Instance, instanceOf, pushInstance } from '../aux2/server';
import { gain, take } from '../common/server';
import { pay } from '../../sandbox/growth';
import { changeAmount, powerChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { rerolled } from '../wonderful/server';

const CAPTURES = 0.7;
/** Seconds until a wild pet shows itself. */
const WILD_PET_AFTER = 60;
const GRADE = 7;
const SKILLS = 4;

/**
 * met counts the attempts to catch, whether they worked or not; the capture handler reads it to
 * spot the first one.
 */
const wild = perRole(() => ({ petId: 1, met: 0 }));
/**
 * The time is worked out at the moment of the push, so every announcement starts the wait anew: at
 * second 1000 it names 1060.
 */
const announceWildPet = (player: Player): void =>
  player.push('PetCaptureInfoNty', { petId: wild(player).petId, timeUtc: seconds() + WILD_PET_AFTER });

type Fly = Messages['FlyInfoNty']['infos'][number];
/**
 * Keyed by flyId. The handlers change the stored objects in place.
 */
const flies = perRole(() => new Map<number, Fly>());
function pushFlies(player: Player): void {
  // Sends the whole list, not just the changed fly, and an empty list for a role without flies.
  player.push('FlyInfoNty', { infos: [...flies(player).values()] });
}
/** What flying pets add to the power of their role. */
export const fliesPower = (player: Player): number =>
  [...flies(player).values()].reduce((sum, fly) => {
    // A fresh client manager for each fly, loaded with that one entry, so the power follows the
    // client's own formula and nothing carries over from the fly before.
    const mgr = new Aux2PetMgr();
    mgr.init(AuxType_pet, [], []);
    mgr.setFlyInfo(fly);
    return sum + mgr.getFlyFc(fly.flyId);
  }, 0);
/** A pet flies at level 0 as soon as the player owns it. */
function flyOf(player: Player, flyId: number): Fly {
  // Flies are asked for by flyId but owned through a pet, so this finds the pet row that names the
  // fly. An id that no row names is refused.
  const typeId = rowIds('pet').find((id) => number('pet', id, 'fly_attr_id') === flyId) ?? refuse('unmet');
  // The result is dropped. The call stands before the store is touched, so if it throws, no fly is
  // created.
  instanceOf(player, AuxType_pet, typeId);
  const fly = flies(player).get(flyId) ?? { auxType: AuxType_pet, flyId, lv: 0, exp: 0, huanhua: false };
  // Needed for a new fly: without it the changes the callers make to the returned object would be
  // lost.
  flies(player).set(flyId, fly);
  return fly;
}

export const entered = (player: Player): void => {
  announceWildPet(player);
  pushFlies(player);
};

/** Some lines open a place for a skill at certain levels. */
function placesOf(stem: string, { lv = 1, passiveSkillIds = [] }: Instance): number {
  const table = `${stem}_pskill_open`;
  // Counts the rows whose level has been reached. Where that gives 0, the places follow the skills
  // already there, and a line without skills gets SKILLS: three skills mean 3 places, none mean 4.
  const opened = rowIds(table).filter((place) => number(table, place, 'lv') <= lv).length;
  return opened || passiveSkillIds.length || SKILLS;
}
/**
 * An empty list gives undefined, which the ! hides from the type checker, so the list must hold at
 * least one id.
 */
const pick = (ids: readonly number[]): number => ids[Math.floor(Math.random() * ids.length)]!;
/** New skills, each once; the locked ones stay in their places. */
function reroll(stem: string, now: readonly number[], locked: readonly number[], best: boolean): number[] {
  const table = `${stem}_passiveskill`;
  const all = rowIds(table);
  // Half of GRADE is 3.5, so the better item draws from rows of level 4 and up and leaves out
  // level 3.
  const good = best ? all.filter((id) => number(table, id, 'lv') >= GRADE / 2) : all;
  // locked holds places, not skill ids. Open places become 0, which marks them for a draw.
  const skills = now.map((id, place) => (locked.includes(place) ? id : 0));
  // Writes into skills while walking over it, so a later draw sees the earlier ones. With now [11,
  // 12, 13] and place 1 locked, skills starts as [0, 12, 0]; if place 0 draws 14, place 2 can get
  // neither 12 nor 14. A locked place that holds 0 is drawn too. The pool must have enough ids to
  // fill the open places.
  return skills.map((id, place) => (skills[place] = id || pick(good.filter((one) => !skills.includes(one)))));
}

/** The gold for locked places. For pets it is less while the feast of rerolls runs. */
function lockPrice(player: Player, auxType: number, locked: number): number {
  // The row is the number of locked places, so the table gives one price for all of them together.
  const price = number(`${auxType2Str(auxType)}_xilian_lock`, locked, 'gold');
  // False for other lines and falsy without a running plan; both lead to the full price.
  const plan = auxType === AuxType_pet && planOf(player, Activity_WonderfulPetSkillXilian);
  return plan ? Math.round(price * number('wonderful_xiliankuanghuan_base', plan, 'discount')) : price;
}

export const handlers: Handlers = {
  PetCaptureReq: (_request, player) => {
    // met++ yields the old count, so the first attempt succeeds without a random draw. Later ones
    // succeed with a chance of 0.7.
    const isSuc = !wild(player).met++ || Math.random() < CAPTURES; // the first one is tame
    // Must come before petId is replaced, or the player would get the item of the next pet.
    if (isSuc) gain(player, [[number('pet', wild(player).petId, 'act_item_id'), 1]]);
    wild(player).petId = pick(rowIds('pet'));
    announceWildPet(player); // the next one
    return { isSuc };
  },
  Aux2XiLianReq: ({ auxType, typeId, costType, itemId, lockIndexes }, player) => {
    const info = instanceOf(player, auxType, typeId);
    const stem = auxType2Str(auxType);
    // One entry per open place, with 0 where no skill is set yet: two skills in four places give
    // two ids and two zeros.
    const now = Array.from({ length: placesOf(stem, info) }, (_, place) => info.passiveSkillIds?.[place] ?? 0);
    // At least one place has to stay open for a draw. This is checked before anything is charged.
    if (lockIndexes.length >= now.length) refuse('unmet');
    if (lockIndexes.length) changeAmount(player, AttrType_Gold, -lockPrice(player, auxType, lockIndexes.length));
    pay(player, itemId, 1, costType);
    // The result waits in passiveAvailableSkillIds and leaves the current skills alone until
    // UpdateXiLianReq takes it over.
    info.passiveAvailableSkillIds = reroll(stem, now, lockIndexes, itemId === globals[`${stem}_advxilian_item_id`]);
    info.skillXiLianCnt = (info.skillXiLianCnt ?? 0) + 1;
    pushInstance(player, auxType, info);
    if (auxType === AuxType_pet) rerolled(player);
  },
  UpdateXiLianReq: ({ auxType, typeId }, player) => {
    const info = instanceOf(player, auxType, typeId);
    if (!info.passiveAvailableSkillIds?.length) refuse('unmet');
    // Emptying the waiting list makes a second request fail until there is a new reroll.
    Object.assign(info, { passiveSkillIds: info.passiveAvailableSkillIds, passiveAvailableSkillIds: [] });
    pushInstance(player, auxType, info);
  },
  Aux2FlyUpgradeReq: ({ flyId }, player) => {
    const fly = flyOf(player, flyId);
    const [itemId, count] = column<[number, number]>('pet_flyupgrade', fly.lv, 'item_cost');
    // Arguments are evaluated before the call, so a level without an item count is refused before
    // anything is taken.
    take(player, itemId, count || refuse('top'));
    changeAmount(player, AttrType_Coin, -number('pet_flyupgrade', fly.lv, 'coin_cost'));
    fly.exp += UPGRADE_EXP;
    // At most one level per request, and surplus exp is dropped: if the row asks for 25 and a step
    // gives 10, the third step reaches 30 and the next level starts at 0.
    if (fly.exp >= number('pet_flyupgrade', fly.lv, 'exp')) Object.assign(fly, { lv: fly.lv + 1, exp: 0 });
    pushFlies(player);
    powerChanged(player);
    return { lv: fly.lv };
  },
  /** Takes a fly look back: what its levels cost comes back; a level that is half full is lost. */
  Aux2FlyRecyclingReq: ({ flyId }, player) => {
    const fly = flyOf(player, flyId);
    // Walks the levels already climbed, 0 to lv - 1, and must run before the reset below. Items
    // per step times steps gives the refund: 2 items, 50 exp and 10 exp a step make 10 items.
    // Coins are not in the sum.
    const steps = Array.from({ length: fly.lv }, (_, lv) => {
      const [itemId, count] = column<[number, number]>('pet_flyupgrade', lv, 'item_cost');
      return [itemId, count * Math.max(number('pet_flyupgrade', lv, 'exp') / UPGRADE_EXP, 1)] as const;
    });
    if (!steps.length) refuse('unmet');
    Object.assign(fly, { lv: 0, exp: 0, huanhua: false });
    pushFlies(player);
    powerChanged(player);
    // All counts are paid out under the item of the first level, which relies on the table using
    // one item throughout.
    gain(player, [[steps[0]![0], steps.reduce((sum, [, count]) => sum + count, 0)]]);
  },
  Aux2FlyHuanhuaReq: ({ flyId }, player) => {
    const fly = flyOf(player, flyId);
    fly.huanhua = !fly.huanhua;
    pushFlies(player);
  },
};
