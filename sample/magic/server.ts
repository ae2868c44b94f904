/*
 * Keeps a role's magic and answers the requests to raise it: the level and the zhenfas, the skins,
 * and the power with its balls, stage and kages. A raise checks its conditions, pays, changes the
 * state in place, then pushes the part concerned and calls attrsChanged; roleAttrs lists what the
 * state is worth. Row ids are worked out from a thing and its level, and the row of the present
 * level holds the price of the next. A price of 0 marks the top.
 */
import { sumLevels } from '../../src/common/growth/levelSums';
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { type Attr, basics, pairs, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

interface Grown {
  lv: number;
  /** The exp inside the level. */
  exp: number;
}
type Attrs = Attr[] | undefined;

const untouched = (): Grown => ({ lv: 1, exp: 0 });
/**
 * Balls and kage skills start at level 0, unlike the level and the zhenfas, which start at 1.
 */
const own = perRole(() => ({
  level: untouched(),
  zhenfas: rowIds('magic_zhenfa').map((typeId) => ({ typeId, ...untouched() })),
  skins: new Set<number>(),
  worn: 0,
  wornOnce: new Set<number>(),
  stage: 0,
  balls: Array.from({ length: 10 }, (_, i) => ({ index: i + 1, lv: 0, exp: 0 })),
  kages: rowIds('magic_power_kage').map((kageId) => ({ kageId, skillLv: 0, points: new Map<number, number>() })),
}));

/** Row ids of the sample tables: the thing comes before its level. */
const zhenfaRow = (typeId: number, lv: number): number => typeId * 100 + lv;
/**
 * Ball 3 at level 12 is row 312. Levels must stay below 100, or they would run into the rows of
 * the next ball.
 */
const ballRow = (index: number, lv: number): number => index * 100 + lv;
const pointRow = (point: number, lv: number): number => point * 100 + lv;
/**
 * Level 3 of kage 2 is row 23. With ten ids for a kage, level 10 of the first would be row 20,
 * which is level 0 of the second.
 */
const skillRow = (kageId: number, lv: number): number => kageId * 10 + lv;

const pushLevels = (player: Player): void => {
  const { level, zhenfas } = own(player);
  player.push('MagicInfoNty', { ...level, zhenfas });
};
const pushSkins = (player: Player): void => {
  const { skins, worn, wornOnce } = own(player);
  player.push('MagicSkinInfoNty', { skinIds: [...skins], skinId: worn, wornOnce: [...wornOnce] });
};
const pushPower = (player: Player): void => player.push('MagicPowerInfoNty', { info: powerOf(player) });
function powerOf(player: Player): Messages['MagicPowerInfo'] {
  const { stage, balls, kages } = own(player);
  const kageInfo = kages.map(({ kageId, skillLv, points }) => ({ kageId, skillInfo: pairs([[kageId, skillLv]]), cultivateInfo: pairs(points) }));
  return { lv: stage, photosphereInfo: balls, kageInfo };
}
export const entered = (player: Player): void => {
  for (const push of [pushLevels, pushSkins, pushPower]) push(player);
};

/**
 * A row without attributes gives an empty list, so that sums and spreads need no check of their
 * own.
 */
const perStep = (table: string, row: number): Attr[] => column<Attrs>(table, row, 'per_attrs') ?? [];
const given = (table: string, row: number): Attr[] => column<Attrs>(table, row, 'attrs') ?? [];
/**
 * The exp inside the level is handed over together with the level, and the fractions that may come
 * of it are cut off for each attribute.
 */
const grown = ({ lv, exp }: Grown, table: string, rowOf: (lv: number) => number): Attr[] =>
  sumLevels({ from: 1, level: lv, exp, need: (of) => number(table, rowOf(of), 'exp'), steps: 'share' }, (of) => perStep(table, rowOf(of))).map(
    ([attrType, value]) => [attrType, Math.floor(value)],
  );
/** What magic gives the role, without what comes in per cent. */
export function roleAttrs(player: Player): Attr[] {
  // Owned skins count whether they are worn or not; worn is not read here.
  const { level, zhenfas, skins, balls, kages } = own(player);
  return [
    ...grown(level, 'magic_level', (lv) => lv),
    ...zhenfas.flatMap((zhenfa) => grown(zhenfa, 'magic_zhenfa_level', (lv) => zhenfaRow(zhenfa.typeId, lv))),
    ...[...skins].flatMap((skinId) => basics('magicskin', skinId, 1)),
    ...balls.flatMap(({ index, lv }) => given('magic_power_ball', ballRow(index, lv))),
    ...kages.flatMap(({ kageId, skillLv, points }) => [
      ...given('magic_power_skill', skillRow(kageId, skillLv)),
      ...[...points].flatMap(([point, lv]) => given('magic_power_point_level', pointRow(point, lv))),
    ]),
  ];
}

/** One step inside a level; refuses where the row has no price. */
function step(player: Player, thing: Grown, table: string, row: number, itemId: number, costType: number): void {
  // A refusal ends the call before any exp is added, so a thing at the top stays as it is.
  pay(player, itemId, number(table, row, 'cost') || refuse('top'), costType);
  thing.exp += UPGRADE_EXP;
  if (thing.exp < number(table, row, 'exp')) return;
  // What goes beyond the need is dropped: with 10 exp a step and a need of 25, the third step
  // reaches 30, and the next level starts at 0.
  thing.exp = 0;
  thing.lv++;
}
const buying = (autoCost: boolean): number => (autoCost ? Cost_AutoBuyGold : Cost_ItemOnly);

export function activateMagicSkin(player: Player, skinId: number): void {
  const { zhenfas, skins } = own(player);
  const total = zhenfas.reduce((sum, { lv }) => sum + lv, 0);
  // The levels of the zhenfas count together. A skin without an active_lv is refused outright,
  // although any total would reach 0.
  if (total < (number('magicskin', skinId, 'active_lv') || refuse('unmet'))) refuse('unmet');
  skins.add(skinId);
  pushSkins(player);
  attrsChanged(player);
}
export function wearMagicSkin(player: Player, skinId: number): void {
  const state = own(player);
  // A skinId of 0 takes the skin off and needs no ownership.
  if (skinId && !state.skins.has(skinId)) refuse('unmet');
  state.worn = skinId;
  if (skinId) state.wornOnce.add(skinId);
  // The attributes need no new count, since wearing a skin does not change what roleAttrs gives.
  pushSkins(player);
}

export const handlers: Handlers = {
  MagicUpReq: ({ costType }, player) => {
    const { level } = own(player);
    step(player, level, 'magic_level', level.lv, globals.magic_upgrade_item_id!, costType);
    pushLevels(player);
    attrsChanged(player);
    return level;
  },
  MagicZhenfaUpReq: ({ typeId, costType }, player) => {
    const { zhenfas } = own(player);
    const zhenfa = zhenfas.find((one) => one.typeId === typeId) ?? refuse('unmet');
    const gates = column<number[]>('magic_zhenfa', typeId, 'cond_lvs');
    // At a gate no other zhenfa may lag behind. With a gate at 10, one at level 10 waits while
    // another is at 9; between gates they may grow apart.
    if (gates.includes(zhenfa.lv) && zhenfas.some(({ lv }) => lv < zhenfa.lv)) refuse('unmet');
    step(player, zhenfa, 'magic_zhenfa_level', zhenfaRow(typeId, zhenfa.lv), globals.magic_zhenfa_upgrade_item_id!, costType);
    pushLevels(player);
    attrsChanged(player);
    return zhenfa;
  },
  MagicPowerUpReq: ({ costType }, player) => {
    const { balls, stage } = own(player);
    // The balls take turns in the order of their index. At stage 1 the first is raised until it
    // reaches level 2, then the second follows; once all ten are above the stage, a break has to
    // come first.
    const ball = balls.find(({ lv }) => lv <= stage) ?? refuse('unmet');
    step(player, ball, 'magic_power_ball', ballRow(ball.index, ball.lv), globals.magic_power_ball_item_id!, costType);
    return changedPower(player);
  },
  MagicPowerBreakReq: ({ autoCost }, player) => {
    const state = own(player);
    // The reverse of the condition in MagicPowerUpReq: a single ball still at or below the stage
    // prevents the break.
    if (state.balls.some(({ lv }) => lv <= state.stage)) refuse('unmet');
    const need = number('magic_power_stage', state.stage, 'break_cost') || refuse('top');
    pay(player, globals.magic_power_break_item_id!, need, buying(autoCost));
    // The balls stand one level above the old stage, so the raised stage brings them back within
    // reach of MagicPowerUpReq.
    state.stage++;
    return changedPower(player);
  },
  PowerKageUpgradeReq: ({ id, index, autoCost }, player) => {
    const kage = own(player).kages.find(({ kageId }) => kageId === id) ?? refuse('unmet');
    const lv = kage.points.get(index) ?? 0;
    // A row without a cost becomes a need of 0, which is then refused as the top.
    const [itemId, need] = column<[number, number] | undefined>('magic_power_point_level', pointRow(index, lv), 'cost') ?? [0, 0];
    pay(player, itemId, need || refuse('top'), buying(autoCost));
    kage.points.set(index, lv + 1);
    // Has to follow the new level of the point, because learn reads the points as they are now.
    learn(kage);
    return changedPower(player);
  },
};
/**
 * The client gets the same power twice, as a push and as the answer to its request.
 */
function changedPower(player: Player): { info: Messages['MagicPowerInfo'] } {
  pushPower(player);
  attrsChanged(player);
  return { info: powerOf(player) };
}
/** The lowest point decides how far the skill is. */
function learn(kage: { kageId: number; skillLv: number; points: Map<number, number> }): void {
  // Several rows can belong to one point, and the set keeps each point once.
  const points = new Set(rowIds('magic_power_point').map((row) => number('magic_power_point', row, 'point')));
  // A point not yet raised counts as 0, so a single gap holds the skill back. With points at 5, 4
  // and 2, a need_lv of 3 is not met.
  const lowest = Math.min(...[...points].map((point) => kage.points.get(point) ?? 0));
  const next = number('magic_power_skill', skillRow(kage.kageId, kage.skillLv + 1), 'need_lv');
  // The skill rises by one level at most for an upgrade, and a need_lv of 0 means that no further
  // level exists.
  if (next && lowest >= next) kage.skillLv++;
}
