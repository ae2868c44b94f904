/*
 * Hands out the welfare rewards: sign-in, time online and offline, levels, the shaken tree, world
 * level, a code and limited offers. Each role has one state object, of which a part starts afresh
 * at dawn. A claim first checks its condition, then marks the reward as taken, tells the client
 * and gives the goods, so a refused claim leaves no mark. The time online is counted between
 * entered and left. dailyClaims wraps the same handlers in functions, so each claim can be tried
 * on its own.
 */
import { HOUR, MINUTE } from '../../src/common/timeUnits';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Item_Exp } from '../../src/ids/moneyItems';
import { hasMoonCard } from '../card/server';
import { makeRoleId, seconds } from '../../sandbox/server/state';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { COIN, column, globals, number, rowIds } from '../../sandbox/server/tables';
import { loginDays, rechargedToday } from '../../sandbox/ledger';
import { activityOf } from '../lilian/server';

/** Statuses, whose texts are among the sample game's. */
const WRONG_CODE = 14800;
/**
 * Answers all refusals here but that of a wrong code.
 */
export const NOT_NOW = 14801;
/** Seconds away from which on a role has earned something. */
const AWAY = 60;
/** What a minute away brings. */
const COINS_A_MINUTE = 300;
const EXP_A_MINUTE = 20;
/** Every so many shakes bring more. */
const CRITICAL = { every: 4, times: 2 };
/** The one code, and what it brings. */
const CODE = '云墟';
/**
 * Pairs of an item and its amount, as gain takes them.
 */
const CODE_GIFT: [number, number][] = [
  [1002, 1],
  [2, 100],
];
const OFFERS = 'welfare_level_limited_purchase';
/** The sign-in for those who have recharged today. */
const PAYMENT = 4;
/**
 * The sign-in types whose reward depends on the role's level, each with its table. Another type
 * falls back on the table by days.
 */
const BANDS: Record<number, string> = { 1: 'welfare_signin_login', 3: 'welfare_signin_vip', 4: 'welfare_signin_pay' };
const DAYS = 'welfare_signin_accumulate_login';

const welfare = perRole(() => ({
  signed: new Set<number>(),
  /** Seconds of today before this log-in, and when that began; 0 while the role is away. */
  online: 0,
  onlineSince: 0,
  onlineGifts: new Set<number>(),
  lvGifts: new Set<number>(),
  tree: { cfgId: 0, times: 0, totalTimes: 0, critical: 1 },
  worldGifts: 0,
  codes: new Set<number>(),
  offers: new Map(rowIds(OFFERS).map((id) => [id, { remain: number(OFFERS, id, 'limit_num'), since: 0 }])),
}));
const others = ['苏沐雪', '一剑霜寒', '顾长风', '叶知秋', '白衣渡江'];

const marked = (ids: Iterable<number>) => Array.from(ids, (ck) => ({ ck, cv: 1 }));
const tellSignIn = (player: Player): void => {
  player.push('WelfareSignInInfoNty', { signInDays: loginDays(player), rewardData: marked(welfare(player).signed) });
};
/** Seconds. */
function onlineTime(player: Player): number {
  const { online, onlineSince } = welfare(player);
  // While the role is away onlineSince is 0 and adds nothing. With 300 seconds kept, a start at
  // 1000 and now at 1120 it gives 420.
  return online + (onlineSince && seconds() - onlineSince);
}
const tellOnline = (player: Player): void => {
  player.push('WelfareOnlineGifInfoNty', { onlineTime: onlineTime(player), rewardData: marked(welfare(player).onlineGifts) });
};
const tellLvGifts = (player: Player): void => player.push('WelfareLevelGiftInfoNty', { gifts: [...welfare(player).lvGifts] });
const tellTree = (player: Player): void => player.push('WelfareCashTreeNty', welfare(player).tree);
const tellWorld = (player: Player): void =>
  player.push('WelfareWorldLevelNty', { rwdIdx: welfare(player).worldGifts, practiceVal: activityOf(player) });

export const practised = tellWorld;
export const dawned = (player: Player): void => {
  // Taken out before the renewal, which would lose them: level gifts, the used code and the offers
  // last beyond the day.
  const { onlineSince, lvGifts, codes, offers } = welfare(player);
  welfare.renew(player);
  // A role that is online starts counting again from now; one that is away keeps its 0.
  Object.assign(welfare(player), { onlineSince: onlineSince && seconds(), lvGifts, codes, offers });
};
/**
 * The time is worked out before the assignment sets onlineSince to 0, so the running stretch is
 * added to the kept one.
 */
export const left = (player: Player): void => void Object.assign(welfare(player), { online: onlineTime(player), onlineSince: 0 });
/** What time online, shaking and practice have earned. */
export const dailyClaims = (player: Player): (() => void)[] => [
  ...rowIds('welfare_online_gift').map((id) => () => handlers.WelfareOnlineGiftReq!({ id }, player)),
  ...rowIds('welfare_cash_tree_chest').map(() => () => handlers.WelfareCashTreeOpenChestReq!({}, player)),
  ...rowIds('welfare_world_level_gold').map((idx) => () => handlers.WelfareWorldLevelRwdReq!({ idx }, player)),
];
export const entered = (player: Player): void => {
  // A start that is already set stays, so entering again does not lose time.
  welfare(player).onlineSince ||= seconds();
  for (const tell of [tellSignIn, tellOnline, tellLvGifts, tellTree, tellWorld]) tell(player);
  player.push('ExchangeByCodeNty', { isDraw: welfare(player).codes.size > 0 });
  // The ranking is made to fit the role: at level 60 the others have 72, 70, 68, 66 and 64, and
  // the world level is 68.
  const lv = player.role.lv + 12;
  const rankInfo = others.map((name, i) => ({ roleId: makeRoleId(1, 9010 + i), name, career: (i % 5) * 2 + 1, lv: lv - 2 * i }));
  player.push('WelfareWorldLevelRankInfoNty', { worldLevel: lv - 4, rankInfo });
};

/** Takes a reward that exists once. */
function takeOnce(taken: Set<number>, id: number): void {
  // Callers test their own condition before this, because the id counts as taken from here on.
  if (taken.has(id)) refuse(NOT_NOW);
  taken.add(id);
}
function signInReward({ role }: Player, type: number, days: number): [number, number][] {
  const table = BANDS[type];
  // The days go round the table: with 7 rows, day 7 gives row 7 and day 8 row 1. The second part
  // is there because the remainder is 0 on the last row.
  if (!table) return column(DAYS, days % rowIds(DAYS).length || rowIds(DAYS).length, 'reward');
  // Both ends of a band belong to it; a level outside all bands gets row 1.
  const band = rowIds(table).find((id) => number(table, id, 'lowerLevel') <= role.lv && role.lv <= number(table, id, 'upperLevel'));
  return column(table, band ?? 1, 'reward');
}
/** The player's offers with what is left of them. An offer's time begins with the level from which it can be bought. */
function offersOf(player: Player) {
  // Sold out offers and those above the role's level are left out.
  const seen = [...welfare(player).offers].filter(([id, { remain }]) => remain > 0 && player.role.lv >= number(OFFERS, id, 'show_lv'));
  return seen.map(([id, offer]) => {
    const open = player.role.lv >= number(OFFERS, id, 'buy_lv');
    // The clock starts at the first call that finds the level reached, so merely listing the
    // offers changes state.
    if (open) offer.since ||= seconds();
    // Falls below 0 once the time is over. Such an offer is still listed, and the purchase refuses
    // it.
    const remainTime = number(OFFERS, id, 'countdown') - (open ? seconds() - offer.since : 0);
    return { id, remain: offer.remain, remainTime, buy: Number(open) };
  });
}

export const handlers: Handlers = {
  WelfareSignInRwdReq: ({ signInType }, player) => {
    // Only this type asks for a recharge today.
    if (signInType === PAYMENT && !rechargedToday(player)) refuse(NOT_NOW);
    takeOnce(welfare(player).signed, signInType);
    tellSignIn(player);
    gain(player, signInReward(player, signInType, loginDays(player)));
  },
  WelfareOnlineGiftReq: ({ id }, player) => {
    const { onlineGifts } = welfare(player);
    if (onlineTime(player) < number('welfare_online_gift', id, 'time')) refuse(NOT_NOW);
    takeOnce(onlineGifts, id);
    tellOnline(player);
    gain(player, column('welfare_online_gift', id, 'reward'));
  },
  WelfareLevelGiftRwdReq: ({ id }, player) => {
    if (player.role.lv < number('welfare_level_gift', id, 'level')) refuse(NOT_NOW);
    takeOnce(welfare(player).lvGifts, id);
    tellLvGifts(player);
    gain(player, column('welfare_level_gift', id, 'reward'));
  },
  WelfareOfflineBenefitReq: (_request, player) => {
    const offlineTime = seconds() - player.role.loginout_time;
    // A short absence is no error, so the answer is empty rather than a refusal.
    if (offlineTime < AWAY) return {};
    const more = hasMoonCard(player) ? number('welfare_month_card', 1, 'offlineBenefit') : 0;
    // The limit is in hours and the card adds to it. An absence of 10865 seconds within the limit
    // makes 181 whole minutes, thus 54300 coins and 3620 experience.
    const minutes = Math.floor(Math.min(offlineTime, (globals.offline_benefit_max_time! + more) * HOUR) / MINUTE);
    const money = COINS_A_MINUTE * minutes;
    const exp = EXP_A_MINUTE * minutes;
    // Moved to now, so that a second request finds no time away and brings nothing.
    player.role.loginout_time = seconds();
    gain(player, [
      [COIN, money],
      [Item_Exp, exp],
    ]);
    return { offlineTime, money, exp, equipNum: 0 };
  },
  WelfareCashTreeShakeReq: (_request, player) => {
    const { tree } = welfare(player);
    const nth = tree.totalTimes + 1;
    // The table has one row for each shake, so its length limits the shakes. Checked before the
    // gold is taken.
    if (!rowIds('welfare_cash_tree').includes(nth)) refuse(NOT_NOW);
    changeAmount(player, AttrType_Gold, -number('welfare_cash_tree', nth, 'cost_gold'));
    // Shakes 4, 8, 12 and so on count double, the others once.
    const critical = nth % CRITICAL.every ? 1 : CRITICAL.times;
    // Changed in place, so that cfgId, the last opened chest, is kept.
    Object.assign(tree, { times: tree.times + 1, totalTimes: nth, critical });
    tellTree(player);
    if (critical > 1) player.push('WelfareCashTreeCriticalNty', { critical });
    gain(player, [[COIN, number('welfare_cash_tree', nth, 'coin') * critical]]);
  },
  WelfareCashTreeOpenChestReq: (_request, player) => {
    const { tree } = welfare(player);
    // Chests open strictly in order, one at a request.
    const chest = tree.cfgId + 1;
    const need = number('welfare_cash_tree_chest', chest, 'times');
    // A need of zero ends the row of chests.
    if (!need || tree.times < need) refuse(NOT_NOW);
    tree.cfgId = chest;
    tellTree(player);
    gain(player, column('welfare_cash_tree_chest', chest, 'reward'));
  },
  WelfareWorldLevelRwdReq: ({ idx }, player) => {
    const kept = welfare(player);
    const need = number('welfare_world_level_gold', idx, 'practiceValue');
    // worldGifts counts the rewards taken, so after two of them only the third passes.
    if (idx !== kept.worldGifts + 1 || !need || activityOf(player) < need) refuse(NOT_NOW);
    kept.worldGifts = idx;
    tellWorld(player);
    // The gold depends on the reward alone, the experience also on the level: the row is the
    // level, the column exp1, exp2 and so on.
    gain(player, [
      [1, number('welfare_world_level_gold', idx, 'gold')],
      [Item_Exp, number('welfare_world_level_exp', player.role.lv, `exp${idx}`)],
    ]);
  },
  ExchangeByCodeReq: ({ code }, player) => {
    if (code !== CODE) refuse(WRONG_CODE);
    // There is one code, so the fixed id 1 stands for it. The set survives dawn, hence once for
    // each role.
    takeOnce(welfare(player).codes, 1);
    gain(player, CODE_GIFT);
    player.push('ExchangeByCodeNty', { isDraw: true });
  },
  WelfareLvLimiPurListReq: (_request, player) => ({ offers: offersOf(player) }),
  WelfareLvLimiPurReq: ({ id, count }, player) => {
    // Looked up through offersOf, so hidden offers count as missing and the clock is up to date.
    // Its entries are copies, so the stock is lowered on kept.
    const offer = offersOf(player).find((one) => one.id === id);
    const kept = welfare(player).offers.get(id);
    if (!kept || !offer?.buy || offer.remainTime < 0 || count < 1 || count > kept.remain) refuse(NOT_NOW);
    // Price and goods both grow with count: two purchases of a pack of 5 cost twice the price and
    // bring 10.
    changeAmount(player, number(OFFERS, id, 'currency'), -number(OFFERS, id, 'current_price') * count);
    kept.remain -= count;
    gain(player, [[number(OFFERS, id, 'item_id'), number(OFFERS, id, 'buy_num') * count]]);
    return { remain: kept.remain };
  },
};
