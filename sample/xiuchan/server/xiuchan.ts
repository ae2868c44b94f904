/*
 * Holds a role's cultivation: two purses of points, daoheng and foqi, that grow with the clock,
 * energies that grow by a timer, and the levels bought with them. The points are not ticked;
 * produce adds what is due, on entry, on an info request and before an upgrade. Upgrades are
 * picked by type from raises and energySteps, and the handlers then send the new state.
 */
import * as Xc from '../../../src/growth/magic/xiuchan/lists';
import { take } from '../../common/server';
import { type Attr, pairs } from '../../../sandbox/growth';
import { attrsChanged } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

type Costs = [lingnengId: number, count: number][];

const BASE = 'xc_base';
const FIRST_RATE = 50;
const RATE_PER_ITEM = 10;
const rateItems: Record<number, number> = {
  [Xc.Track_Xiuxing]: globals.xiuchan_xiuxing_upgrade_rate_item_id!,
  [Xc.Track_Huasheng]: globals.xiuchan_huasheng_upgrade_rate_item_id!,
};

/**
 * Tracks start at level 1 of stage 1, lines and xianfa at level 0, and tizhi is empty until one is
 * activated.
 */
const own = perRole(() => ({
  daoheng: 2000,
  /** The last productions. */
  daohengAt: seconds(),
  foqiAt: seconds(),
  tracks: new Map([Xc.Track_Xiuxing, Xc.Track_Huasheng].map((track) => [track, { stage: 1, lv: 1, rate: FIRST_RATE }])),
  tizhi: new Map<number, number>(),
  foqi: 800,
  lines: Xc.FoqiTypeList.map((line) => ({ line, star: 1, lv: 0 })),
  xianzhenLv: 1,
  xianfa: new Map(Xc.XianFaTypeList.map((type) => [type, 0])),
  energies: rowIds('xc_lingneng').map((id) => ({ id, lv: 1, count: 200, fugui: 0 })),
  fugui: 8,
}));
type Energy = { id: number; lv: number; count: number; fugui: number };

/**
 * Every entry of keys must match, so an object passed here may hold nothing but columns of the
 * table.
 */
const rowOf = (table: string, keys: Record<string, number>): number | undefined =>
  rowIds(table).find((row) => Object.entries(keys).every(([name, value]) => number(table, row, name) === value));
/**
 * A missing row is read as row 0; callers that take a 0 as the end depend on row 0 giving one.
 */
const cell = (table: string, keys: Record<string, number>, name: string): number => number(table, rowOf(table, keys) ?? 0, name);
const attrsOf = (table: string, keys: Record<string, number>): Attr[] =>
  ['attr1', 'attr2', 'attr3'].map((name) => column<Attr>(table, rowOf(table, keys) ?? 0, name)).filter((attr) => attr?.length === 2);

/**
 * Sums the rates of both tracks, the active tizhi and the xianfa at their present levels; produce
 * adds the sum for each period.
 */
function dhRate(player: Player): number {
  const { tracks, tizhi, xianfa } = own(player);
  const rates = [
    ...Array.from(tracks, ([track, { stage, lv }]) => cell('xc_track', { track, stage, lv }, 'dh_rate')),
    ...Array.from(tizhi, ([type, lv]) => cell('xc_tizhi_level', { type, lv }, 'dh_rate')),
    ...Array.from(xianfa, ([type, lv]) => cell('xc_xianfa', { type, lv }, 'dh_rate')),
  ];
  return rates.reduce((sum, rate) => sum + rate, 0);
}
/**
 * Level 2 with 3 fugui gives 25.
 */
const speedOf = ({ lv, fugui }: Energy): number => 5 * lv + 5 * fugui;
/**
 * Level 1 gives 30 and level 4 gives 60.
 */
const efficiency = (player: Player): number => 20 + 10 * own(player).xianzhenLv;

function tellCultivation(player: Player): void {
  const { daoheng, tracks, tizhi } = own(player);
  player.push('XiuchanXiuxingNty', tracks.get(Xc.Track_Xiuxing));
  player.push('XiuchanHuashengNty', tracks.get(Xc.Track_Huasheng));
  player.push('XiuchanTizhiNty', { infos: pairs(tizhi) });
  player.push('XiuchanDaohengNty', { daoheng });
}
function tellFoqi(player: Player): void {
  const { foqi, lines, xianzhenLv, xianfa } = own(player);
  player.push('Xiuchan30617Nty', { count: foqi, efficiency: efficiency(player), lines, xianzhenLv });
  player.push('Xiuchan30618Nty', { count: foqi, xianfa: pairs(xianfa) });
}
export function tellLingneng(player: Player): void {
  const { energies, fugui } = own(player);
  player.push('XiuchanLingnengNty', { infos: energies.map((one) => ({ ...one, speed: speedOf(one) })), fuguiTotal: fugui });
}

/** Adds what was produced since the last time. */
function produce(player: Player): void {
  const mine = own(player);
  const [min, max] = column<[number, number]>(BASE, 1, 'daoheng_speed');
  // Whole periods are counted and the rest is kept for next time: 25 seconds at a period of 10
  // give 2, and daohengAt moves by 20, not to the present.
  const periods = Math.floor((seconds() - mine.daohengAt) / number(BASE, 1, 'daoheng_time'));
  mine.daohengAt += periods * number(BASE, 1, 'daoheng_time');
  // One random draw serves all the periods counted here.
  mine.daoheng += periods * (Math.round(min + Math.random() * (max - min)) + dhRate(player));
  // The waiting time hangs on xianzhenLv, so produce must run before that level rises, or past
  // time would be counted at the new pace.
  const wait = number('xc_xianzhen', mine.xianzhenLv, 'cd');
  const gatherings = Math.floor((seconds() - mine.foqiAt) / wait);
  mine.foqiAt += gatherings * wait;
  mine.foqi += gatherings * efficiency(player);
}
/**
 * Arms itself again after each growth, so one start from entered keeps it going.
 */
function growEnergies(player: Player): void {
  later(player, number(BASE, 1, 'fugui_time'), () => {
    for (const one of own(player).energies) one.count += speedOf(one);
    tellLingneng(player);
    growEnergies(player);
  });
}
export function entered(player: Player): void {
  produce(player);
  tellCultivation(player);
  tellFoqi(player);
  tellLingneng(player);
  growEnergies(player);
}

/** What cultivation gives the role. */
export function roleAttrs(player: Player): Attr[] {
  const { tracks, tizhi, lines } = own(player);
  // A line is passed whole, since line, star and lv are the keys wanted in xc_foqi; a further
  // field on it would spoil the look-up.
  return [
    ...[...tracks].flatMap(([track, { stage, lv }]) => attrsOf('xc_track', { track, stage, lv })),
    ...[...tizhi].flatMap(([type, lv]) => attrsOf('xc_tizhi_level', { type, lv })),
    ...lines.flatMap((line) => attrsOf('xc_foqi', line)),
  ];
}

/** Energies pay for the array and for seals. */
export function payEnergies(player: Player, costs: Costs | undefined): void {
  const { energies } = own(player);
  if (!costs) refuse('top');
  // The prices are checked before the first is taken, so a refusal leaves the energies untouched.
  if (costs!.some(([id, count]) => (energies.find((one) => one.id === id)?.count ?? 0) < count)) refuse('items');
  for (const [id, count] of costs!) energies.find((one) => one.id === id)!.count -= count;
}
/**
 * Ids that the role lacks are passed over. No message is sent here; tellLingneng is left to the
 * caller.
 */
export function gainEnergies(player: Player, gains: Costs): void {
  for (const [id, count] of gains) for (const one of own(player).energies) if (one.id === id) one.count += count;
}
/** A price of 0 is that of a step that there is not. */
function payPoints(player: Player, purse: 'daoheng' | 'foqi', cost: number): void {
  if (!cost || own(player)[purse] < cost) refuse('items');
  own(player)[purse] -= cost;
}

function raiseTrack(player: Player, track: number): { failed: boolean } {
  const at = own(player).tracks.get(track)!;
  // Paid before the throw, so a failure costs the points too and leaves stage, level and rate
  // alone.
  payPoints(player, 'daoheng', cell('xc_track', { track, stage: at.stage, lv: at.lv }, 'cost'));
  // A rate of 100 cannot fail, since Math.random stays below 1; at 50 about half the throws do.
  const failed = Math.random() * 100 >= at.rate;
  if (!failed) {
    // If the stage has no row for the next level, the track moves to level 1 of the next stage.
    // Either way the rate falls back to 50.
    const within = rowOf('xc_track', { track, stage: at.stage, lv: at.lv + 1 });
    Object.assign(at, within ? { lv: at.lv + 1 } : { stage: at.stage + 1, lv: 1 }, { rate: FIRST_RATE });
  }
  return { failed };
}
function raiseLine(player: Player, line: number): void {
  const at = own(player).lines.find((one) => one.line === line) ?? refuse('unmet');
  payPoints(player, 'foqi', cell('xc_foqi', at, 'cost'));
  // Works as for the tracks, but a new star begins at level 0.
  const within = rowOf('xc_foqi', { ...at, lv: at.lv + 1 });
  Object.assign(at, within ? { lv: at.lv + 1 } : { star: at.star + 1, lv: 0 });
}

/**
 * The two tracks can fail and return whether they did; the other steps return nothing, and the
 * handler answers with an empty object.
 */
const raises: Record<number, (player: Player, id: number) => { failed: boolean } | void> = {
  [Xc.Upgrade_Xiuxing]: (player) => raiseTrack(player, Xc.Track_Xiuxing),
  [Xc.Upgrade_Huasheng]: (player) => raiseTrack(player, Xc.Track_Huasheng),
  [Xc.Upgrade_TizhiActive]: (player, id) => {
    if (own(player).tizhi.has(id)) refuse('unmet');
    take(player, number('xc_tizhi', id, 'item_id') || refuse('unmet'), 1);
    own(player).tizhi.set(id, 1);
  },
  [Xc.Upgrade_Tizhi]: (player, id) => {
    const lv = own(player).tizhi.get(id) ?? refuse('unmet');
    take(player, number('xc_tizhi', id, 'item_id'), cell('xc_tizhi_level', { type: id, lv }, 'cost') || refuse('top'));
    own(player).tizhi.set(id, lv + 1);
  },
  [Xc.Upgrade_Foqi]: raiseLine,
  [Xc.Upgrade_Xianzhen]: (player) => {
    payEnergies(player, column<Costs | undefined>('xc_xianzhen', own(player).xianzhenLv, 'cost'));
    own(player).xianzhenLv++;
    // XiuchanUpgradeReq sends cultivation and foqi but no energies, so those just spent are told
    // here.
    tellLingneng(player);
  },
  [Xc.Upgrade_Xianfa]: (player, type) => {
    const lv = own(player).xianfa.get(type) ?? refuse('unmet');
    payPoints(player, 'foqi', cell('xc_xianfa', { type, lv }, 'cost'));
    own(player).xianfa.set(type, lv + 1);
  },
};
const energySteps: Record<number, (energy: Energy, player: Player) => void> = {
  [Xc.Lingneng_Upgrade]: (energy, player) => {
    // An energy is raised with its own kind, at the cost of its present level.
    payEnergies(player, [[energy.id, cell('xc_lingneng_level', { type: energy.id, lv: energy.lv }, 'cost') || refuse('top')]]);
    energy.lv++;
  },
  [Xc.Lingneng_Add]: (energy, player) => {
    const { energies, fugui } = own(player);
    // Two limits hold: the role's total of 8, which the energies share, and the cap for this
    // energy's level.
    const used = energies.reduce((sum, one) => sum + one.fugui, 0);
    if (used >= fugui || energy.fugui >= cell('xc_lingneng_level', { type: energy.id, lv: energy.lv }, 'fugui')) refuse('top');
    energy.fugui++;
  },
  [Xc.Lingneng_Del]: (energy) => {
    if (!energy.fugui) refuse('unmet');
    energy.fugui--;
  },
};

export const handlers: Handlers = {
  XiuchanInfoReq: ({ type }, player) => {
    produce(player);
    if (type === Xc.Info_Foqi) tellFoqi(player);
    else tellCultivation(player);
  },
  XiuchanUpgradeReq: ({ id, type }, player) => {
    // Runs first, so that the points due can be spent and past time is counted at the old levels.
    produce(player);
    const reply = (raises[type] ?? refuse('unmet'))(player, id);
    tellCultivation(player);
    tellFoqi(player);
    attrsChanged(player);
    return reply ?? {};
  },
  UpSucceedRateReq: ({ type, itemCount }, player) => {
    const at = own(player).tracks.get(type) ?? refuse('unmet');
    if (at.rate >= 100) refuse('unmet');
    take(player, rateItems[type]!, itemCount);
    // Three items lift a rate of 50 to 80; what goes beyond 100 is cut off.
    at.rate = Math.min(at.rate + RATE_PER_ITEM * itemCount, 100);
    tellCultivation(player);
  },
  // There is no produce here, because energies grow by the timer in growEnergies.
  XiuchanLingnengReq: ({ id, type }, player) => {
    const energy = own(player).energies.find((one) => one.id === id) ?? refuse('unmet');
    (energySteps[type] ?? refuse('unmet'))(energy, player);
    tellLingneng(player);
  },
};
