/*
 * Keeps the growth lines of each role on the sandbox server and answers the requests that raise
 * them. Every request finds its state through lineOf, checks it, takes the price and then changes
 * the state in place. The client learns of the change from the reply or from a pushed info, and
 * attrsChanged follows where the role's values depend on it. Those values are counted by the
 * client's own manager class, fed with the same info that is sent out, so that server and panel
 * come to the same numbers.
 */
import { UPGRADE_EXP } from '../../../src/common/growth/values';
import { AuxBaseMgr } from '../../../src/growth/aux1/AuxBaseMgr';
import { AUX_EQUIPMENT_PART_LIST, auxType2Str, calcCompSkinId, Look_Stage } from '../../../src/growth/aux1/auxTypes';
import { AttrType_Coin, AttrType_Gold } from '../../../src/ids/attrTypes';
import * as Aux from '../../../src/ids/auxTypes';
import { Cost_ItemOnly } from '../../../src/ids/costs';
import type { Messages } from '../../../src/ids/messages';
import { COMBAT_ATTRS } from '../../../src/role/combatAttrs';
import type { Equipment } from '../../../src/role/equip/EquipmentBag';
import { TaskType_Mount } from '../../../src/task/main/taskTypes';
import { countOf, gain, take } from '../../common/server';
import { readTables } from '../../../sandbox/companionPower';
import { type Attr, pairs, pay } from '../../../sandbox/growth';
import { activateMagicSkin, wearMagicSkin } from '../../magic/server';
import { attrsChanged, changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { isGrown } from '../../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { progress } from '../../mainTask/server';
import { lendSkin } from './timedSkins';

/**
 * Only these have a state here; lineOf refuses any other type, which is why requests for
 * AuxType_magic are turned aside before they reach it.
 */
const LINES = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_tongling,
  Aux.AuxType_shouhun,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Aux.AuxType_tiannv,
  Aux.AuxType_xianqi,
  Aux.AuxType_huanian,
  Aux.AuxType_lingqi,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
];
/** Active skills that come with the role's level; each is raised with the books of its own kind, 1 to 4. */
const TIANNV_SKILLS = 'tiannv_actskill';
/** One press in so many counts double. */
const CRIT_EVERY = 4;
/**
 * How many times the reward a gift gives when gold is paid for it.
 */
const TRIPLE = 3;
/** Keys of a piece's extra values, and its best plain quality. */
const UP_LV = 1004;
const SUCCESS_RATE = 1005;
const BEST = 6;

interface Piece {
  id: number;
  itemId: number;
  quality: number;
  stage: number;
  lv: number;
  upLv: number;
  failures: number;
}
/** Pieces for a new role: of each part one to wear, a better one, and two more to raise that with. */
function pieces(auxType: number): Piece[] {
  // The ids end in 0 for the plain piece of quality 3 and in 1 to 3 for the best ones. The line
  // starts out wearing the plain pieces of its first two parts, by the same formula.
  const plain = { lv: 0, upLv: 1, failures: 0 };
  return AUX_EQUIPMENT_PART_LIST.flatMap((part) =>
    [3, BEST, BEST, BEST].map((quality, i) => ({ id: 10_000 * auxType + 10 * part + i, itemId: 10 + part, quality, stage: 1, ...plain })),
  );
}
/**
 * The state of one line at the start. Skills and skins map an id to a number, worn maps a part to
 * the id of a piece, and gifts holds the rewards already fetched.
 */
const line = (auxType: number, lv: number) => ({
  lv,
  exp: 0,
  presses: 0,
  /** How often each was raised; a skill is learnt with the stage that unlocks it. */
  skills: new Map<number, number>(),
  pillCount: 0,
  skins: new Map<number, number>(),
  shown: { skinType: Look_Stage, skinId: lv },
  pieces: pieces(auxType),
  worn: new Map(AUX_EQUIPMENT_PART_LIST.slice(0, 2).map((part) => [part as number, 10_000 * auxType + 10 * part])),
  gifts: new Set<number>(),
  awakeLv: 1,
  awakeStar: 0,
});
type Line = ReturnType<typeof line>;
/** The stage that the lines of a grown role have. */
const GROWN_STAGE = 4;
/**
 * Made once for a role, with all lines at stage 4 if it is grown and at stage 1 otherwise.
 */
const lines = perRole((role) => new Map(LINES.map((auxType) => [auxType as number, line(auxType, isGrown(role) ? GROWN_STAGE : 1)])));
const lineOf = (player: Player, auxType: number): Line => lines(player).get(auxType) ?? refuse('unmet');
/**
 * The item's id stands in the globals under the line's stem and the use, as in
 * "<stem>_upgrade_limit_item_id".
 */
const itemOf = (auxType: number, use: string): number => globals[`${auxType2Str(auxType)}_${use}_item_id`]!;

/**
 * The client has no fields for upLv and failures, so they are taken out of the piece and sent as
 * extra values. Without failures the rate is sent as 0, not as the base rate.
 */
const record = (auxType: number, { upLv, failures, ...piece }: Piece): object => ({
  ...piece,
  count: 1,
  equipSrc: auxType,
  advAttrs: pairs([
    [UP_LV, upLv],
    [SUCCESS_RATE, failures && chance(upLv, failures)],
  ]),
});
/**
 * In percent: a base rate of 30 with an extra 10 for the failures so far gives 40.
 */
const chance = (upLv: number, failures: number): number =>
  number('aux_equipment_upgrade', upLv, 'success_rate') + number('aux_equipment_defeat', failures, 'ex_rate');

function infoOf(player: Player, auxType: number): NonNullable<Messages['AuxInfoNty']['info']> {
  const { skills, skins, shown, worn, gifts, lv, ...rest } = lineOf(player, auxType);
  // The skills of this one line open with the role's level, those of the others with the line's
  // own stage.
  const [table, reached] = auxType === Aux.AuxType_tiannv ? [TIANNV_SKILLS, player.role.lv] : [`${auxType2Str(auxType)}skill`, lv];
  const learnt = rowIds(table).filter((id) => number(table, id, 'unlock_lv') <= reached);
  const info = { ...rest, ...shown, lv, extraExp: 0, skins: pairs(skins), skinEndTimes: [], equips: pairs(worn), upGradeGifts: [...gifts] };
  // The map counts raises, not levels: a learnt skill never raised is sent as level 1, one raised
  // twice as level 3. Skills not yet learnt are left out.
  return { ...info, skills: pairs(learnt.map((id) => [id, 1 + (skills.get(id) ?? 0)])) };
}
const push = (player: Player, auxType: number): void => player.push('AuxInfoNty', { auxType, info: infoOf(player, auxType) });
/** The role has reached a level, which may bring a skill. */
export const tellTiannvSkills = (player: Player): void => push(player, Aux.AuxType_tiannv);
/**
 * For changes that alter both what the panel shows and what the role is worth. Where the reply
 * already carries the new state, the handlers call attrsChanged alone.
 */
function changed(player: Player, auxType: number): void {
  push(player, auxType);
  attrsChanged(player);
}

/** What the role and its companions wear of the growth lines, by slot. */
export const linesWorn = (player: Player): Record<number, number> =>
  Object.fromEntries([...lines(player)].map(([auxType, { shown }]) => [auxType, calcCompSkinId(shown.skinType, shown.skinId)]));

/** How far a line has come. */
export const lineStage = (player: Player, auxType: number): number => lineOf(player, auxType).lv;
export const lineExp = (player: Player, auxType: number): number => lineOf(player, auxType).exp;

/** A line as its panel counts it, with the pieces that are kept here. */
class CountedLine extends AuxBaseMgr {
  /**
   * Both parameters become fields right after super(), so they are set by the time initData runs.
   */
  constructor(
    readonly player: Player,
    override auxType: number,
  ) {
    super();
    // This is a snapshot: later changes of the line do not reach it, so roleAttrs makes a new one
    // for every count.
    this.initData(infoOf(player, auxType));
  }
  /**
   * Answers from the server's own pieces, in the shape the client gets them. A part with nothing
   * worn gives null.
   */
  override getEquipedByType(part: number): Equipment | null {
    const { pieces, worn } = lineOf(this.player, this.auxType);
    const piece = pieces.find(({ id }) => id === worn.get(part));
    return piece ? (record(this.auxType, piece) as Equipment) : null;
  }
}
/** What the lines give the role: stages, pieces, skills, pills and skins. */
export function roleAttrs(player: Player): Attr[] {
  readTables();
  // Nothing is added up here: an attribute comes once for each line, and the caller has to sum
  // them.
  return [...lines(player).keys()].flatMap((auxType) => {
    const line = new CountedLine(player, auxType);
    return COMBAT_ATTRS.map(([attrType]): Attr => [attrType, line.getAttrValByType(attrType)]);
  });
}

/** Pays one step; limited items go first. */
function payStep(player: Player, auxType: number, need: number, costType: number): void {
  // With 10 needed and 3 limited items held, 7 are paid in the way costType says and the 3 are
  // taken. If the larger payment throws, the limited items are still there.
  const limited = Math.min(countOf(player, itemOf(auxType, 'upgrade_limit')), need);
  if (need > limited) pay(player, itemOf(auxType, 'upgrade'), need - limited, costType);
  if (limited) take(player, itemOf(auxType, 'upgrade_limit'), limited);
}
/** Experience beyond the last stage is lost; true for a new stage. */
function addExp(state: Line, stem: string, exp: number): boolean {
  state.exp += exp;
  const need = number(stem, state.lv, 'upgradeExp');
  if (state.exp < need || !number(stem, state.lv + 1, 'upgradeExp')) return false;
  // What is left over counts for the next stage: 90 + 20 against a need of 100 leaves 10. One call
  // gives one stage at most, however much experience comes in.
  state.exp -= need;
  state.lv++;
  return true;
}

/** A pill for a line: true if the item was one. */
export function swallowPill(player: Player, itemId: number): boolean {
  type Pill = [auxType: number, lv: number, exp: number] | undefined;
  const [upgrade, percent] = ['upgrade_pill', 'exp_pill'].map((name) => column<Pill>('item', itemId, name));
  // An item with neither column gets type 0 and is left untouched, so the caller can try it as
  // something else.
  const [auxType, lv, amount] = upgrade ?? percent ?? [0, 0, 0];
  if (!auxType) return false;
  const state = lineOf(player, auxType);
  const need = number(auxType2Str(auxType), state.lv, 'upgradeExp');
  // A percent pill gives its share of the present stage's need, 20 for 10 percent of 200. An
  // upgrade pill fills the whole need if the line stands at exactly the pill's stage, and
  // otherwise gives its fixed amount. This has to be worked out before addExp moves the stage.
  const exp = percent ? (need * amount) / 100 : state.lv === lv ? need : amount;
  take(player, itemId, 1);
  const risen = addExp(state, auxType2Str(auxType), exp);
  push(player, auxType);
  player.push('AuxUpgradeNty', { auxType, lv: state.lv, exp: state.exp, upgrade: risen });
  attrsChanged(player);
  return true;
}

/** A piece that came with a win. */
export function gainLinePiece(player: Player, auxType: number, itemId: number, quality: number): void {
  const { pieces: all } = lineOf(player, auxType);
  // Won pieces are numbered from 5000 above the line's base, clear of the starting ones, and then
  // one past the highest id: 35,000 and 35,001 for type 3.
  const piece = { id: Math.max(10_000 * auxType + 5000, ...all.map(({ id }) => id + 1)), itemId, quality, stage: 1, lv: 0, upLv: 1, failures: 0 };
  all.push(piece);
  player.push('EquipmentCreateNty', { equipments: [record(auxType, piece)] });
}
/** Takes those of the pieces that no line wears, and says how many they were. */
export function removeLinePieces(player: Player, ids: readonly number[]): number {
  const gone = [...lines(player).values()].flatMap((state) => {
    const worn = [...state.worn.values()];
    // Worn pieces are skipped even when they are asked for, so worn never points to a piece that
    // is gone.
    const taken = state.pieces.filter(({ id }) => ids.includes(id) && !worn.includes(id));
    state.pieces = state.pieces.filter((piece) => !taken.includes(piece));
    return taken;
  });
  // Names the pieces really removed, which may be fewer than were asked for.
  player.push('EquipmentDeleteNty', { ids: gone.map(({ id }) => id) });
  return gone.length;
}

/** Raises a skin; each further level costs as many activation items as its row says. */
export function raiseAuxSkin(player: Player, auxType: number, skinId: number): number {
  const { skins } = lineOf(player, auxType);
  // The level to be reached, which is also the row that holds the cost. A skin at level 2 pays by
  // row 3.
  const lv = 1 + (skins.get(skinId) ?? 0);
  take(player, number(`${auxType2Str(auxType)}skin`, skinId, 'act_item_id'), number('skinupgrade', lv, 'cost'));
  skins.set(skinId, lv);
  changed(player, auxType);
  return lv;
}

export const entered = (player: Player): void => {
  for (const [auxType, state] of lines(player)) {
    // The pieces go before the info, which refers to them by id.
    player.push('EquipmentBagNty', { equipments: state.pieces.map((piece) => record(auxType, piece)) });
    push(player, auxType);
  }
};

export const handlers: Handlers = {
  AuxUpgradeReq: ({ auxType, costType }, player) => {
    const state = lineOf(player, auxType);
    const stem = auxType2Str(auxType);
    // There is one row for each stage, so the number of rows is the highest stage.
    if (state.lv >= rowIds(stem).length) refuse('unmet');
    // Both prices are those of the present stage and must be read before addExp may raise it.
    payStep(player, auxType, number(stem, state.lv, 'cost_item'), costType);
    changeAmount(player, AttrType_Coin, -number(stem, state.lv, 'cost_coin'));
    // The count goes up first, so presses 4, 8 and 12 are the double ones. It belongs to the line
    // and runs on across stages.
    const rate = ++state.presses % CRIT_EVERY ? 1 : 2;
    const upgrade = addExp(state, stem, rate * UPGRADE_EXP);
    // A new stage may unlock a skill, which the reply does not carry. Within a stage, the reply's
    // lv and exp are enough.
    if (upgrade) push(player, auxType);
    attrsChanged(player);
    if (auxType === Aux.AuxType_mount) progress(player, TaskType_Mount);
    return { lv: state.lv, exp: state.exp, rate, upgrade };
  },
  AuxUpgradeSkillReq: ({ auxType, skillId }, player) => {
    const { skills } = lineOf(player, auxType);
    const lv = 1 + (skills.get(skillId) ?? 0);
    // A skill of type 3 is paid with the books and the cost table of the line two types further
    // on. Type 1, or no entry in this table, stays with the line itself, as is meant for the
    // skills of the other lines.
    const payer = auxType + Math.max(number(TIANNV_SKILLS, skillId, 'type') - 1, 0);
    // The row is the number of the raise, so the first raise pays by row 1 although it leads to
    // level 2.
    take(player, itemOf(payer, 'upskill'), number(`${auxType2Str(payer)}skillupcost`, lv, 'cost'));
    skills.set(skillId, lv);
    changed(player, auxType);
  },
  AuxUsePillReq: ({ auxType, count }, player) => {
    take(player, itemOf(auxType, 'pill'), count);
    lineOf(player, auxType).pillCount += count;
    changed(player, auxType);
  },
  AuxEquipReq: ({ auxType, ids }, player) => {
    const state = lineOf(player, auxType);
    // Goes through the line's own pieces, so unknown ids do nothing. If two of them fit the same
    // part, the later one in the list is worn. A piece that is replaced simply stays among the
    // pieces.
    for (const { id, itemId } of state.pieces) {
      if (ids.includes(id)) state.worn.set(number(`${auxType2Str(auxType)}equipment`, itemId, 'type'), id);
    }
    changed(player, auxType);
  },
  AuxEquipShengpinReq: ({ auxType, idx, ids }, player) => {
    const state = lineOf(player, auxType);
    const piece = state.pieces.find(({ id }) => id === state.worn.get(idx)) ?? refuse('unmet');
    // At least two pieces must be given up, and the next level must have a rate of its own, or the
    // piece is at its top.
    if (ids.length < 2 || !number('aux_equipment_upgrade', piece.upLv + 1, 'success_rate')) refuse('unmet');
    // The pieces are spent before the draw, so they are gone whether it succeeds or not.
    state.pieces = state.pieces.filter(({ id }) => !ids.includes(id));
    player.push('EquipmentDeleteNty', { ids });
    // The draw lies from 0 up to but not including 100, so a chance of 100 always succeeds.
    // Success clears the failures; each failure is counted and leads to another row of extra rate.
    if (100 * Math.random() < chance(piece.upLv, piece.failures)) Object.assign(piece, { upLv: piece.upLv + 1, failures: 0 });
    else piece.failures++;
    // The piece keeps its id, so this sends the new values of one that the client already has.
    player.push('EquipmentCreateNty', { equipments: [record(auxType, piece)] });
    changed(player, auxType);
  },
  AuxActiveSkinReq: ({ auxType, skinId }, player) => {
    if (auxType === Aux.AuxType_magic) {
      activateMagicSkin(player, skinId);
      return { auxType, skinId };
    }
    take(player, number(`${auxType2Str(auxType)}skin`, skinId, 'act_item_id'), 1);
    lineOf(player, auxType).skins.set(skinId, 1);
    changed(player, auxType);
    // Sends an end time only for a weapon skin that has a limit, and does nothing for the rest.
    lendSkin(player, auxType, skinId);
    return { auxType, skinId };
  },
  AuxHuanhuaReq: ({ auxType, skinType, skinId }, player) => {
    // Only the look changes, so neither the info nor the attributes are sent again.
    if (auxType === Aux.AuxType_magic) wearMagicSkin(player, skinId);
    else lineOf(player, auxType).shown = { skinType, skinId };
    return { auxType, skinType, skinId };
  },
  AuxUpgradeGiftReq: ({ cfgId, isTriple }, player) => {
    const table = 'aux_upgrade_reward';
    const times = isTriple ? TRIPLE : 1;
    // The request names just the gift; its row tells which line it belongs to.
    const { gifts, lv } = lineOf(player, number(table, cfgId, 'type'));
    // Each gift can be fetched once, from the stage in its row onwards.
    if (gifts.has(cfgId) || lv < number(table, cfgId, 'stage')) refuse('unmet');
    // Gold is owed only for the triple reward, and is taken before the gift is marked and given: 2
    // of an item then become 6.
    if (isTriple) changeAmount(player, AttrType_Gold, -number(table, cfgId, 'gold'));
    gifts.add(cfgId);
    const reward = column<[number, number][]>(table, cfgId, 'reward');
    gain(
      player,
      reward.map(([itemId, count]) => [itemId, times * count]),
    );
    return { cfgId };
  },
  AuxAwakeUpgradeStarReq: ({ auxType, costType }, player) => {
    const state = lineOf(player, auxType);
    if (state.awakeStar >= globals.aux_awake_max_star!) refuse('top');
    // The price depends on the awakening level alone, so all stars of a level cost the same.
    payStep(player, auxType, number('awake_system', state.awakeLv, 'jinjiedan'), costType);
    state.awakeStar++;
    attrsChanged(player);
    return { awakeStar: state.awakeStar };
  },
  AuxAwakeBreakReq: ({ auxType }, player) => {
    const state = lineOf(player, auxType);
    // The opposite of the check for a star: a level must have all its stars before it can be
    // broken through.
    if (state.awakeStar < globals.aux_awake_max_star!) refuse('unmet');
    pay(player, globals.aux_awake_item_id!, number('awake_system', state.awakeLv, 'tupodan'), Cost_ItemOnly);
    state.awakeLv++;
    // With ten rows, the rise to level 9 clears the stars and the rise to level 10 keeps them.
    if (state.awakeLv < rowIds('awake_system').length) state.awakeStar = 0; // the highest level has no way to win them
    attrsChanged(player);
    return { awakeLv: state.awakeLv };
  },
};
