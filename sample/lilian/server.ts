/*
 * Keeps the daily practice of a role: waves, ghost hunts, the office with its experience, the
 * activity calendar, and what can be bought back from yesterday. Other features report what the
 * player did through `practise`, `practiseFight` or `paid`, and `deeds` decides where it counts.
 * The handlers change the same per-role state and push the part that changed. `dawned` closes the
 * day: it works out what was left undone before it renews the state, so it must run before any
 * deed of the new day is counted.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import * as Fight from '../../src/ids/fightTypes';
import { Func_LilianZhuogui } from '../../src/ids/functions';
import { Item_Coin, Item_Exp } from '../../src/ids/moneyItems';
import { doubled } from '../activity/server/doubles';
import { isMonday, isSunday } from '../activity/server/calendar';
import { gain } from '../common/server';
import { guildTask } from '../guild/server/progress';
import { changeAmount } from '../role/server/role';
import { Challenges } from '../../sandbox/Challenges';
import { type Handlers, refuse, tellPractised } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { isGrown, type Role } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Pair = [itemId: number, count: number];
/** Waves that the role fights in one go. */
const WAVES = 10;
/**
 * From this level on the chests of `LilianGuajiRewardReq` come from rows 4 to 6 instead of 1 to 3.
 */
const HIGH_LEVEL = 120;
/**
 * Levels 1 and 2 belong to office 1, levels 3 and 4 to office 2, and so on.
 */
const LEVELS_AN_OFFICE = 2;
/** What counts for the office, on the calendar and for the guild: rows of "lilianguanzhi_huodong", of "activitycalendar_day" or "activitycalendar_time", and of "guild_active_task". */
const deeds = {
  logIn: { office: 1 },
  smelt: { office: 2 },
  secretRealm: { office: 3 },
  material: { office: 4, day: 2 },
  arena: { office: 5, day: 3 },
  worldBoss: { office: 6, guild: 3 },
  boss: { office: 7, day: 4, guild: 2 },
  wildBoss: { guild: 4 },
  guaji: { office: 8, day: 7 },
  zhuogui: { office: 9, day: 7 },
  donate: { office: 10 },
  recharge: { day: 1 },
  paths: { day: 5 },
  team: { day: 6 },
  share: { day: 15 },
  escort: { day: 101, guild: 1 },
  quiz: { day: 102, guild: 1 },
  roast: { day: 103, guild: 1 },
  guildWar: { day: 104, guild: 1 },
  cup: { day: 105 },
} satisfies Record<string, Worth>;
/**
 * `satisfies` above checks the entries without widening the keys, so this is the union of the
 * exact names and a misspelt deed doesn't compile.
 */
export type Deed = keyof typeof deeds;
/**
 * A field that is left out means that the deed counts for nothing there.
 */
interface Worth {
  office?: number;
  day?: number;
  guild?: number;
}
/** The same for fights that are won or swept; those of the arena count whoever wins. */
const fightDeeds: Readonly<Record<number, Deed>> = {
  [Fight.FightType_MaterialFuben]: 'material',
  [Fight.FightType_DailyBoss]: 'boss',
  [Fight.FightType_HurtRankBoss]: 'worldBoss',
  [Fight.FightType_WildBoss]: 'wildBoss',
  [Fight.FightType_LongWang]: 'secretRealm',
  [Fight.FightType_XiaoLeiYinSi]: 'secretRealm',
  [Fight.FightType_EightyOne]: 'secretRealm',
  [Fight.FightType_Liudaolunhui]: 'paths',
  [Fight.FightType_KuafuTeamFuben]: 'team',
  [Fight.FightType_GuildTeamFuben]: 'team',
  [Fight.FightType_GuildWar22]: 'guildWar',
};

/** A grown role has missed a little yesterday. */
const missedBy = (role: Role, ...counts: [id: number, times: number][]): Map<number, number> => new Map(isGrown(role) ? counts : []);
/**
 * `missed` maps an activity to the times it was done yesterday, not to the times that are lacking.
 * `findBack` is the other way round: it maps 1, 2 and 3 to the times that can still be bought.
 * `done` is keyed by the `office` number of a deed and `calendar.times` by its `day` number, so
 * the two can't be compared key by key.
 */
const state = perRole((role) => ({
  guaji: { wave: 0, rwdIdx: 0 },
  team: { wave: 0, rwdIdx: 0 },
  hunts: new Challenges(globals.lilian_zhuogui_max_remainder!, globals.lilian_zhuogui_refresh_time!),
  ghosts: { id: 100, star: 1, rwdIdx: 0 },
  office: { level: 1, exp: 0, guanzhi: 1, guanzhiRwdFlag: true },
  /** Rounds of hunting, by oneself or for ghosts. */
  practised: 0,
  done: new Map<number, number>(),
  missed: missedBy(role, [4, 1], [5, 2], [6, 0]),
  findBack: missedBy(role, [1, 3], [2, 2], [3, 4]),
  calendar: { activeVal: 0, weekActiveVal: 0, rewardIds: [] as number[], weekRewardIds: [] as number[], times: new Map<number, number>() },
}));
/** The points of today. */
export const activityOf = (player: Player): number => state(player).calendar.activeVal;
/** How often the role has done something today, up to the limit of the calendar. */
export function timesToday(player: Player, deed: Deed): number {
  // The `Worth` annotation allows reading `day` from deeds that lack it. Without a calendar row
  // there is no count to look up: `logIn` then gives 1 and others, such as `smelt`, give 0.
  const { day }: Worth = deeds[deed];
  return day ? (state(player).calendar.times.get(day) ?? 0) : Number(deed === 'logIn');
}
/** How often the role has hunted today. */
export const routinesToday = (player: Player): number => state(player).practised;
/**
 * Messages carry maps as lists of pairs, in the order in which the keys were first set.
 */
const pairs = (map: ReadonlyMap<number, number>): { ck: number; cv: number }[] => [...map].map(([ck, cv]) => ({ ck, cv }));
/**
 * An id that isn't there yet starts at 0 and so becomes 1; `void` drops the map that `set`
 * returns.
 */
const add = (map: Map<number, number>, id: number): void => void map.set(id, (map.get(id) ?? 0) + 1);
/**
 * An empty cell gives an empty list, so callers can spread or map the result without a check.
 */
const rewards = (table: string, id: number, name = 'reward'): Pair[] => column<Pair[] | undefined>(table, id, name) ?? [];

const tellGuaji = (player: Player): void => player.push('LilianGuajiInfoNty', state(player).guaji);
const tellTeam = (player: Player): void => player.push('LilianTeamInfoNty', state(player).team);
function tellGhosts(player: Player): void {
  const { hunts, ghosts } = state(player);
  // Read from one `hunts.now`, so that the three values describe the same moment.
  const { currentAvaiableCount: leftTimes, challengeCount: curTimes, recoveryTick: updateTime } = hunts.now;
  player.push('LilianZhuoguiInfoNty', { ...ghosts, leftTimes, curTimes, updateTime });
}
/**
 * `findBackFlag` isn't stored but follows from `missed`, so it goes out as soon as the last missed
 * activity has been made up and this is sent again.
 */
const tellOffice = (player: Player): void =>
  player.push('LilianGuanzhiInfoNty', {
    ...state(player).office,
    activityData: pairs(state(player).done),
    findBackFlag: state(player).missed.size > 0,
  });
const tellFindBack = (player: Player): void => player.push('FindBackSystemNty', { findBackData: pairs(state(player).findBack) });
const tellCalendar = (player: Player): void =>
  player.push('ActivityCalendarInfoNty', { ...state(player).calendar, activityTimes: pairs(state(player).calendar.times) });

/** Rewards of the practice itself. */
const gainPractised = (player: Player, prizes: readonly Pair[]): void => gain(player, doubled(player, Func_LilianZhuogui, prizes));

/** Counts a deed wherever it is worth something, up to the limits of the day. */
export function practise(player: Player, deed: Deed): void {
  // `deeds` holds the row numbers. Office and calendar keep separate limits, so a deed may be used
  // up for one and still count for the other.
  const { office: activityId = 0, day = 0, guild = 0 }: Worth = deeds[deed];
  guildTask(player, guild);
  const { done, office, calendar } = state(player);
  // `guaji` and `zhuogui` share calendar row 7, so both kinds of round raise `practised`. It
  // stands outside the limit checks and goes on counting when the calendar is full.
  if (day === deeds.guaji.day) state(player).practised++;
  // The count is compared before it is raised: with a limit of 3, counts of 0, 1 and 2 pass and
  // the fourth deed earns nothing. A limit of 0 never passes.
  if ((done.get(activityId) ?? 0) < number('lilianguanzhi_huodong', activityId, 'times')) {
    office.exp += number('lilianguanzhi_huodong', activityId, 'exp');
    add(done, activityId);
    tellOffice(player);
  }
  // Rows above 100 live in a table of their own: `escort` with 101 is looked up in
  // `activitycalendar_time`, `arena` with 3 in `activitycalendar_day`.
  const table = day > 100 ? 'activitycalendar_time' : 'activitycalendar_day';
  if ((calendar.times.get(day) ?? 0) < number(table, day, 'active_times')) {
    const points = number(table, day, 'active_exp');
    // The points go to the day and the week alike, but only the week's sum outlives `dawned`.
    calendar.activeVal += points;
    calendar.weekActiveVal += points;
    add(calendar.times, day);
    tellCalendar(player);
  }
  if (deed !== 'logIn') tellPractised(player); // `entered` follows, everywhere
}
/**
 * Fight types that `fightDeeds` doesn't list are passed over in silence, so a caller can report
 * any fight.
 */
export function practiseFight(player: Player, fightType: number): void {
  const deed = fightDeeds[fightType];
  if (deed) practise(player, deed);
}
export const paid = (player: Player): void => practise(player, 'recharge');
/**
 * Buys back `times` of what is left under one `findBack` key. With 3 left and `times` 2, it takes
 * twice the price, leaves 1 and gives each reward item in twice its count. The kind picks the
 * price column and the reward column together, so the rewards match the currency that was charged.
 */
function buyBack(player: Player, activityId: number, times: number, costType: number): void {
  const { findBack } = state(player);
  const left = findBack.get(activityId) ?? 0;
  const kind = costType === AttrType_Gold ? 'gold' : 'bind_gold';
  // An id that isn't in the map has 0 left, so it is refused here for any number of times.
  if (times < 1 || times > left) refuse('unmet');
  changeAmount(player, costType, -number('findback_price', activityId, `${kind}_price`) * times);
  // A used-up entry stays with 0 instead of being deleted, so the client is still told of it.
  findBack.set(activityId, left - times);
  gain(
    player,
    rewards('findback_reward', activityId, `${kind}_item`).map(([itemId, count]) => [itemId, count * times]),
  );
}

/** What of yesterday can be bought back with its rewards: material dungeons, bosses and ghosts. */
const FOUND_BACK = [deeds.material.office, deeds.boss.office, deeds.zhuogui.office];
/**
 * Turns the ended day into what can be made up today. The parts of the old state that are needed
 * must be taken out before `state.renew`, and what outlasts the day is put back after it.
 */
export const dawned = (player: Player): void => {
  const { office, calendar, done } = state(player);
  // Reads the `done` map of the ended day, which this closure still holds.
  const left = (activityId: number): number => number('lilianguanzhi_huodong', activityId, 'times') - (done.get(activityId) ?? 0);
  // Activities that reached their limit are left out. One with a limit of 3 that was done once is
  // entered as `[id, 1]`, which is what `LilianRetrieveReq` subtracts from the limit.
  const missed = new Map(rowIds('lilianguanzhi_huodong').flatMap((id) => (left(id) > 0 ? [[id, done.get(id) ?? 0]] : [])));
  // The keys are positions in `FOUND_BACK`, counted from 1, and not activity numbers: material is
  // 1, bosses are 2 and ghosts are 3.
  const findBack = new Map(FOUND_BACK.map((activityId, i) => [i + 1, left(activityId)]));
  state.renew(player);
  // A week begins on Monday; on other days its points and claimed chests are carried over.
  const { weekActiveVal, weekRewardIds } = isMonday() ? { weekActiveVal: 0, weekRewardIds: [] } : calendar;
  // Level, experience and rank of the office stay, while the salary can be drawn again.
  Object.assign(state(player), { office: { ...office, guanzhiRwdFlag: true }, missed, findBack });
  state(player).calendar = { activeVal: 0, weekActiveVal, rewardIds: [], weekRewardIds, times: new Map() };
};
/** The salary and the chests of the day, and on Sunday those of the week. */
export const dailyClaims = (player: Player): (() => void)[] => [
  () => handlers.GuanzhiRewardDrawReq!({}, player),
  ...rowIds('activitycalendar_reward').map((rewardId) => () => handlers.ActivityCalendarRwdReq!({ rewardId }, player)),
  ...(isSunday() ? rowIds('activitycalendar_week') : []).map((rewardId) => () => handlers.WeekActivityCalendarRwdReq!({ rewardId }, player)),
];
/**
 * The login is counted first, so that the messages after it already contain it.
 */
export const entered = (player: Player): void => {
  practise(player, 'logIn');
  for (const tell of [tellGuaji, tellTeam, tellGhosts, tellOffice, tellFindBack, tellCalendar]) tell(player);
};

/**
 * The claims below follow one order: check, set the mark, tell the client, give the reward. With
 * the mark set first, a second request for the same reward is refused.
 */
export const handlers: Handlers = {
  LilianGuajiWaveReq: (_message, player) => {
    state(player).guaji.wave += WAVES;
    tellGuaji(player);
    practise(player, 'guaji');
  },
  LilianGuajiRewardReq: (_message, player) => {
    const { guaji } = state(player);
    // Chests are opened in order, since the request names none: `rwdIdx` is the last one opened
    // and the next is one higher.
    const index = guaji.rwdIdx + 1;
    // At level 130 with one chest opened, `index` is 2 and `row` is 5; at level 100 both are 2.
    const row = player.role.lv < HIGH_LEVEL ? index : index + 3;
    if (index > 3 || guaji.wave < number('lilianguaji', row, 'ring')) refuse('unmet');
    guaji.rwdIdx = index;
    tellGuaji(player);
    // The experience column goes by `index`, so it stays within `exp1` to `exp3` even when `row`
    // is 4 to 6.
    gainPractised(player, [[Item_Exp, number('lilianguajiexp', player.role.lv, `exp${index}`)], ...rewards('lilianguaji', row)]);
  },
  LilianTeamWaveReq: (_message, player) => {
    state(player).team.wave += WAVES;
    tellTeam(player);
  },
  LilianTeamRewardReq: (_message, player) => {
    const { team } = state(player);
    const { lv } = player.role;
    // There is a single reward here, so `rwdIdx` serves as a mark: 0 is open, 1 is claimed.
    if (team.rwdIdx || team.wave < number('lilianteam_new', lv, 'ring')) refuse('unmet');
    team.rwdIdx = 1;
    tellTeam(player);
    gainPractised(player, [[Item_Exp, number('lilianteam_new', lv, 'exp')], ...rewards('lilianteam_new', lv)]);
  },
  LilianZhuoguiHuntReq: (_message, player) => {
    const { ghosts, hunts } = state(player);
    const { lv } = player.role;
    hunts.spend();
    // Must be read before `ghosts.star` is drawn anew below, because the reward belongs to the
    // star of the ghost just hunted. The cell is a surplus: 0.5 would give one and a half times
    // the base.
    const ratio = number('lilianzhuogui_xingshu', ghosts.star, 'ratio') + 1;
    const stages = rowIds('lilianzhuogui_guanqia');
    const stars = rowIds('lilianzhuogui_xingshu');
    // The stages go round in table order: with 5 stages, counts of 1 and 6 both take the first.
    // The star is drawn at random and holds for the next hunt.
    Object.assign(ghosts, { id: stages[(hunts.now.challengeCount - 1) % stages.length]!, star: stars[Math.floor(Math.random() * stars.length)]! });
    tellGhosts(player);
    practise(player, 'zhuogui');
    // Rounded down after multiplying, so the role gets whole amounts.
    const [exp, money] = ['exp', 'money'].map((name) => Math.floor(number('lilianzhuogui_jiangli', lv, name) * ratio));
    gainPractised(player, [
      [Item_Exp, exp!],
      [Item_Coin, money!],
    ]);
  },
  LilianZhuoguiRewardReq: (_message, player) => {
    const { ghosts, hunts } = state(player);
    const { lv } = player.role;
    const table = 'lilianzhuogui_ewaijiangli';
    if (ghosts.rwdIdx || hunts.now.challengeCount < number(table, lv, 'times')) refuse('unmet');
    ghosts.rwdIdx = 1;
    tellGhosts(player);
    gainPractised(player, [[Item_Exp, number(table, lv, 'exp')], [Item_Coin, number(table, lv, 'money')], ...rewards(table, lv)]);
  },
  GuanzhiRewardDrawReq: (_message, player) => {
    const { office } = state(player);
    if (!office.guanzhiRwdFlag) refuse('unmet');
    office.guanzhiRwdFlag = false;
    tellOffice(player);
    gain(player, rewards('lilianguanzhi_level', office.level, 'daily_reward'));
  },
  LilianGuanzhiUpgradeReq: (_message, player) => {
    const { office } = state(player);
    // The price of a level stands in the row of the level to be reached. A need of 0 is refused
    // below, so no level comes for free.
    const need = number('lilianguanzhi_level', office.level + 1, 'exp');
    if (!need || office.exp < need) refuse('unmet');
    // Only the need is taken and the surplus stays: 170 experience with a need of 150 leaves 20
    // for the next level.
    office.exp -= need;
    office.level++;
    // Going from level 2 to 3 gives `ceil(3 / 2)` = 2 and a promotion; going from 3 to 4 gives 2
    // again and no promotion reward.
    const guanzhi = Math.ceil(office.level / LEVELS_AN_OFFICE);
    const isPromoted = guanzhi > office.guanzhi;
    office.guanzhi = guanzhi;
    tellOffice(player);
    if (isPromoted) gain(player, rewards('lilianguanzhi_office', guanzhi, 'up_reward'));
  },
  // Returns its data as the answer to the request instead of pushing a message.
  GuanZhiPracticeFindBackDataReq: (_message, player) => ({ findBackData: pairs(state(player).missed) }),
  LilianRetrieveReq: ({ activityId, count }, player) => {
    const { missed, office } = state(player);
    for (const id of activityId) {
      const limit = number('lilianguanzhi_huodong', id, 'times');
      const done = missed.get(id) ?? refuse('unmet');
      // A `count` of 0 asks for everything that is lacking. With a limit of 5 and 2 done, it gives
      // `min(5, 3)` = 3; a count of 2 gives 2.
      const times = Math.min(count || limit, limit - done);
      const points = times * number('lilianguanzhi_huodong', id, 'exp');
      changeAmount(player, AttrType_Gold, -points * globals.lilian_retrieve_cost_gold!);
      // Goes straight to the office and leaves `done` alone, so making up yesterday uses up none
      // of today's limits.
      office.exp += points;
      // A finished activity is removed, because `tellOffice` takes any remaining entry as a sign
      // that something can still be made up.
      if (done + times >= limit) missed.delete(id);
      else missed.set(id, done + times);
    }
    tellOffice(player);
  },
  FindBackSystemRwdReq: ({ activityId, times, costType }, player) => {
    buyBack(player, activityId, times, costType);
    tellFindBack(player);
  },
  RetrievePreviewConfirmReq: ({ activityIds, costType }, player) => {
    // Buys the whole rest of each id. An id with nothing left is refused by `buyBack`, and so is
    // one that is listed twice.
    for (const id of activityIds) buyBack(player, id, state(player).findBack.get(id) ?? 0, costType);
    tellFindBack(player);
  },
  ActivityCalendarRwdReq: ({ rewardId }, player) => {
    const { calendar } = state(player);
    // Reaching the need doesn't use up points, so several chests can be claimed from the same sum.
    const need = number('activitycalendar_reward', rewardId, 'active');
    if (!need || calendar.activeVal < need || calendar.rewardIds.includes(rewardId)) refuse('unmet');
    calendar.rewardIds.push(rewardId);
    tellCalendar(player);
    // This table holds a single pair in its cell, not a list as the weekly one does, so it is
    // wrapped here.
    gain(player, [column<Pair>('activitycalendar_reward', rewardId, 'reward')]);
  },
  WeekActivityCalendarRwdReq: ({ rewardId }, player) => {
    const { calendar } = state(player);
    const need = number('activitycalendar_week', rewardId, 'active');
    // Checked against the week's own points and claims, which `dawned` clears on Mondays only.
    if (!need || calendar.weekActiveVal < need || calendar.weekRewardIds.includes(rewardId)) refuse('unmet');
    calendar.weekRewardIds.push(rewardId);
    tellCalendar(player);
    gain(player, rewards('activitycalendar_week', rewardId));
  },
};
