/*
 * Runs the expedition on the server's side, a row of stages that are fights, boxes or buffs. One
 * journey per role records the current fight, the stages already used, the buffs, the paid counts
 * and the line-up with its wounds. Winning moves the journey to the next fight, which opens the
 * boxes and buffs passed on the way. Handlers that change the journey end with tell, which pushes
 * team, rival and progress together.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { FightType_Expedition } from '../../../src/ids/fightTypes';
import { gain } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { Lineup, rival } from './lineup';

const STAGES = 'expedition_guanqia';
const Fight = 1;
const Box = 2;
const Buff = 3;
const BUFFS = [17501, 17502, 17503];
/** Points for each fight. */
const PRIZE = [34, 10] as const;
const NAMES = ['渡云客', '古道剑', '荒城主', '雪岭僧', '冰河女', '天门将'];

const stages = rowIds(STAGES);
const kindOf = (stage: number): number => number(STAGES, stage, 'type');
const journey = perRole(() => ({
  curGuanqia: 1,
  processed: [] as number[],
  resetCount: 0,
  resurrectionCount: 0,
  refreshes: new Map<number, number>(),
  buffs: [] as { buffId: number; lv: number }[],
  viewed: false,
  lineup: undefined as Lineup | undefined,
}));
/**
 * The line-up is made at first need from the role's life at that moment and then kept, because it
 * carries the wounds from fight to fight.
 */
const lineupOf = (player: Player): Lineup => (journey(player).lineup ??= Lineup.of(player));

function tell(player: Player): void {
  // The line-up goes out in its own message and is left out here; the map of refreshes is turned
  // into a list of ck and cv pairs.
  const { refreshes, lineup: _lineup, ...info } = journey(player);
  player.push('YuanzhengTeamInfoNty', lineupOf(player).told);
  // Two stages share a name: stage 5 gives index 2, the third name. Beyond the list the first name
  // is used.
  player.push('YuanzhengImageInfoNty', { imageInfo: rival(player, NAMES[Math.floor(info.curGuanqia / 2)] ?? NAMES[0]!, [[4, 1]]) });
  player.push('YuanzhengUserInfoNty', { ...info, refreshCounts: [...refreshes].map(([ck, cv]) => ({ ck, cv })) });
}
/**
 * A new day resets only the two counts that set prices; the place on the way, the buffs and the
 * wounds remain.
 */
export const dawned = (player: Player): void => void Object.assign(journey(player), { resetCount: 0, resurrectionCount: 0 });
export const entered = tell;

/** The last row from that number on. */
const stepPrice = (table: string, count: number): number => number(table, rowIds(table).findLast((id) => id <= count) ?? 0, 'cost');
/**
 * Offers are computed from the number of refreshes and not stored, so viewing and buying agree
 * until the next refresh. After four refreshes the levels are 5, 1 and 2.
 */
const offersOf = (player: Player, guanqiaId: number): { guanqiaId: number; buffs: { buffId: number; lv: number }[] } => {
  const turn = journey(player).refreshes.get(guanqiaId) ?? 0;
  return { guanqiaId, buffs: BUFFS.map((buffId, i) => ({ buffId, lv: 1 + ((turn + i) % 5) })) };
};
/** What waits behind a fight stays there until the run begins anew. */
function process(player: Player, stage: number, kind: number): void {
  const { curGuanqia, processed } = journey(player);
  // A curGuanqia of 0 means that no fight is left, and then stages of any number are open.
  // Otherwise with 5 as the current fight, stage 4 can be used and stage 6 is refused.
  if (kindOf(stage) !== kind || processed.includes(stage) || (curGuanqia && stage > curGuanqia)) refuse('unmet');
  processed.push(stage);
}

export const fights: Record<number, FightHost> = {
  [FightType_Expedition]: {
    foes: (player, stage) => {
      // Only the current fight can be entered, and somebody in the line-up must still have life.
      if (stage !== journey(player).curGuanqia || !lineupOf(player).units.some(({ hp }) => hp > 0)) refuse('unmet');
      // Stages 1 to 3 bring one foe, 4 to 7 two, and from 8 on there are three.
      return [101, 102, 103].slice(0, 1 + Math.floor(stage / 4));
    },
    prizes: () => [PRIZE],
    fought: (player, stage, won) => {
      lineupOf(player).fought(won);
      // Boxes and buffs are skipped in the search for the next fight, so they never hold up the
      // way. After the last fight the result is 0.
      if (won) journey(player).curGuanqia = stages.find((next) => next > stage && kindOf(next) === Fight) ?? 0;
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  YuanzhengViewTeamReq: (_message, player) => {
    journey(player).viewed = true;
    tell(player);
  },
  SaveYuanzhengTeamInfoReq: ({ unitIds, unitType }, player) => {
    lineupOf(player).place(player, unitType, unitIds);
    tell(player);
  },
  YuanzhengViewBuffReq: ({ guanqiaId }, player) => offersOf(player, guanqiaId),
  YuanzhengRefreshBuffReq: ({ guanqiaId }, player) => {
    const { refreshes } = journey(player);
    const count = (refreshes.get(guanqiaId) ?? 0) + 1;
    // The price is that of the refresh about to be made, hence the count already raised by one.
    changeAmount(player, AttrType_Gold, -stepPrice('expedition_buff_refresh_cost', count));
    refreshes.set(guanqiaId, count);
    tell(player);
    return offersOf(player, guanqiaId);
  },
  YuanzhengBuyBuffReq: ({ buffId, guanqiaId }, player) => {
    // The offer is looked up before the stage is marked as used, so an unknown buff does not spend
    // the stage.
    const offer = offersOf(player, guanqiaId).buffs.find((one) => one.buffId === buffId) ?? refuse('unmet');
    process(player, guanqiaId, Buff);
    journey(player).buffs.push(offer);
    tell(player);
    return { buffs: journey(player).buffs };
  },
  YuanzhengOpenBoxReq: ({ guanqia }, player) => {
    // Marking comes before the gain, and a second opening of the same box is refused here.
    process(player, guanqia, Box);
    gain(player, column('expedition_reward_box', number(STAGES, guanqia, 'guanqia_content'), 'display_reward'));
    tell(player);
  },
  YuanzhengResurrectionReq: (_message, player) => {
    const mine = journey(player);
    changeAmount(player, AttrType_Gold, -stepPrice('expedition_revive_cost', mine.resurrectionCount + 1));
    mine.resurrectionCount++;
    lineupOf(player).heal(1);
    tell(player);
  },
  YuanzhengResetGuanqiaReq: (_message, player) => {
    const mine = journey(player);
    // This price needs a row with exactly this number, unlike stepPrice, which falls back to the
    // last lower row.
    changeAmount(player, AttrType_Gold, -number('expedition_reset_guanqia', mine.resetCount + 1, 'cost'));
    // The map is emptied by hand because the assignment below does not replace it. The reset count
    // goes up and lasts until the next day, while revivals start again at their first price.
    mine.refreshes.clear();
    Object.assign(mine, { curGuanqia: 1, processed: [], buffs: [], resetCount: mine.resetCount + 1, resurrectionCount: 0 });
    lineupOf(player).heal(1);
    tell(player);
  },
};
