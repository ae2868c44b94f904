/*
 * Plays the server's side of the event: phases that follow the clock, a progress record for each
 * player and run, and the replies to requests. Handlers and won fights change that record and then
 * push it through tellProgress or tellScenes. On entry the player is sent the whole state, and
 * tellPhase starts a timer that keeps the phases coming. The rewards and the ranking read the
 * score from the same record, while the blessing log is one list for everybody.
 */
import { GuanqiaUtil } from '../../src/battle/GuanqiaUtil';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_KuafuMarry } from '../../src/ids/fightTypes';
import { Map_KuafuMarry1, Map_KuafuMarry2 } from '../../src/ids/maps';
import type { Messages } from '../../src/ids/messages';
import { gain } from '../common/server';
import { mateOf } from '../marry/server';
import { personOf, strangers } from '../../sandbox/people';
import { scatterCandies } from '../redPacketRain/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, type Race, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, column, number, rowIds } from '../../sandbox/server/tables';
import { perRun } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';

const ACTIVITY = 6034;
const STATUS_SINGLE = 15801;
const PHASES = [1, 2, 3, 4] as const;
const LAST_STAGE = 3;
/** Monsters that disturb the wedding, and what the procession has of each win. */
const MONSTERS = 3;
const PROTECTED = 20;
/** Seconds from one fight to the next. */
const COOLDOWN = 10;
const WON = [[COIN, 1000]] as const;
/** When the event began. Its phases follow each other and then begin again, so that whoever comes finds something to do. */
const started = seconds();
const lasts = (phase: number): number => number('kuafumarry_phase', phase, 'time');
const total = PHASES.reduce((sum, phase) => sum + lasts(phase), 0);
/**
 * Finds the present round by taking the remainder of the time since the start off the clock. If
 * the phases lasted 10, 20, 30 and 40 seconds and 125 had passed, the round would have begun 25
 * seconds ago: state 2, the next state at 30 and the close at 100 seconds from that beginning.
 */
function now(): { state: number; nextStateTick: number; closeTime: number } {
  const begin = seconds() - ((seconds() - started) % total);
  let nextStateTick = begin;
  // The sum grows inside the search, so when find stops it holds the end of the phase found. The
  // comparison is strict: in the very second in which a phase ends, the next one already counts.
  const state = PHASES.find((phase) => (nextStateTick += lasts(phase)) > seconds())!;
  return { state, nextStateTick, closeTime: begin + total };
}

/**
 * What a player starts a run with. The surplusScore waits to be handed in, and curScore grows only
 * when CommitScoreReq is answered.
 */
const progress = perRun([ACTIVITY], () => ({
  info: { submitCount: 0, surplusScore: 450, curScore: 0, tasks: [{ ck: 2, cv: 1 }], enrolled: false },
  welcome: 0,
  candies: 120,
  stage: 0,
}));
const logs: Fields<Messages['BlessingLog']>[] = [{ name: '云中鹤', itemId: 15900, rebateItem: [{ ck: 3, cv: 2000 }] }];

/**
 * The score is kept once; maxScore and teamScore are both filled from curScore when it is sent,
 * and the awards are read afresh from the claims.
 */
function tellProgress(player: Player): void {
  const info = { ...progress(player).info, awards: taken(player, ACTIVITY) };
  player.push('CrossMarryUserInfoNty', { info: { ...info, maxScore: info.curScore }, teamScore: info.curScore });
}
function tellScenes(player: Player): void {
  const { welcome, candies, stage } = progress(player);
  // The last row whose predecessor's total has been reached; row 1 needs nothing, so a new player
  // has a grade too. With totals of 100 and 300 in rows 1 and 2, a welcome of 120 gives grade 2
  // and one of 300 gives grade 3. This relies on the row ids coming in rising order.
  const grade = rowIds('kuafumarry_welcome').findLast((id) => id === 1 || welcome >= number('kuafumarry_welcome', id - 1, 'total'))!;
  player.push('MarrySceneInfoNty', { sceneId: Map_KuafuMarry1, state: grade, score: welcome });
  player.push('MarrySceneInfoNty', { sceneId: Map_KuafuMarry2, state: stage, score: candies });
}
function tellPhase(player: Player): void {
  // Ends the chain of timers for a player who is no longer among the players of the state; nothing
  // else here cancels it.
  if (!player.state.players.has(player)) return;
  const event = now();
  player.push('CrossMarryActInfoNty', event);
  // The count is 1 from phase 3 on and falls back to 0 when the round begins again.
  player.push('MarryCardNty', { count: event.state > 2 ? 1 : 0 });
  // Half a second is added so that the clock has passed the end of the phase when the timer fires;
  // waking early would send the old phase once more. With unref a waiting timer does not keep the
  // process alive.
  setTimeout(() => tellPhase(player), (event.nextStateTick - seconds()) * 1000 + 500).unref();
}
/** Counts one more towards the tasks of a kind. */
export function countTask(player: Player, kind: number): void {
  const { info } = progress(player);
  // A kind met for the first time gets a fresh record, which joins the list only after it is
  // counted; the includes test keeps a known one from being added twice.
  const task = info.tasks.find(({ ck }) => ck === kind) ?? { ck: kind, cv: 0 };
  task.cv++;
  if (!info.tasks.includes(task)) info.tasks.push(task);
  // The points only become available here; they count for the score once they are committed.
  info.surplusScore += 50;
  tellProgress(player);
}

export const runs = { opening: [ACTIVITY], merged: [ACTIVITY], festival: [ACTIVITY] };
export const rewards = {
  [ACTIVITY]: reach('kuafumarry_score', 'score', (player) => progress(player).info.curScore, { tell: tellProgress }),
};
export const entered = (player: Player): void => {
  // The couple is picked by place, third and sixth, so the list of strangers must have at least
  // six entries. The ranking uses the same two places.
  const [, , lu, , , liu] = strangers(player);
  const couple = { roleId1: lu!.id, name1: lu!.name, career1: lu!.career, roleId2: liu!.id, name2: liu!.name, career2: liu!.career };
  player.push('MarryRoleInfoNty', { grade: 1, ...couple });
  tellProgress(player);
  tellScenes(player);
  tellPhase(player);
};

export const fights: Record<number, FightHost> = {
  [FightType_KuafuMarry]: {
    foes: () => GuanqiaUtil.ins().genMonsterList(MONSTERS),
    prizes: () => WON,
    fought: (player, _id, won) => {
      // Only a win adds to the welcome, but the wait for the next fight begins after a loss as
      // well.
      if (won) progress(player).welcome += PROTECTED;
      player.push('CrossMarryCDNty', { cd: seconds() + COOLDOWN });
      tellScenes(player);
    },
  },
};

function ranking(player: Player) {
  const [crane, , lu, , , liu, , hua] = strangers(player);
  const { curScore } = progress(player).info;
  // Without a mate name2 is undefined, and that keeps the player out of the couples below, as does
  // a score of 0.
  const own = { roleIdList: [player.role.roleId], name1: player.role.roleName, name2: personOf(player, mateOf(player))?.name, score: curScore };
  const couples = [
    { roleIdList: [lu!.id, liu!.id], name1: lu!.name, name2: liu!.name, score: 2600 },
    { roleIdList: [crane!.id, hua!.id], name1: crane!.name, name2: hua!.name, score: 1600 },
    ...(own.name2 && curScore ? [own] : []),
  ].toSorted((a, b) => b.score - a.score);
  // The player's own entry is found by identity, so it must be the very object that was put into
  // the list. If it was left out, indexOf gives -1 and myRank becomes 0. A married player with
  // 2000 points stands between 2600 and 1600 and gets rank 2.
  return { ranks: couples.map((couple, i) => ({ rank: i + 1, ...couple })), myRank: couples.indexOf(own) + 1, myScore: curScore };
}
export const races: Record<number, Race> = {
  [ACTIVITY]: { table: 'kuafumarry_rank', need: 'score', standing: (player) => [ranking(player).myRank, ranking(player).myScore] },
};
export const handlers: Handlers = {
  CrossMarryEnrollReq: (_message, player) => {
    if (!mateOf(player)) refuse(STATUS_SINGLE);
    progress(player).info.enrolled = true;
    tellProgress(player);
  },
  CommitScoreReq: ({ type }, player) => {
    const { info } = progress(player);
    if (type === 1) {
      // The first payment reads row 1, the second row 2, and once the rows run out the last one
      // goes on being used. The row is fixed before submitCount grows, so that price and score
      // come from the same one.
      const row = Math.min(info.submitCount + 1, rowIds('kuafumarry_submit').length);
      changeAmount(player, AttrType_Gold, -number('kuafumarry_submit', row, 'gold'));
      info.submitCount++;
      info.curScore += number('kuafumarry_submit', row, 'score');
      // Counting the task also adds surplus points and pushes the progress, so this branch needs
      // no push of its own.
      return countTask(player, 5);
    }
    // Any other type hands in the whole surplus at once: a new player goes from 0 and 450 to 450
    // and 0.
    info.curScore += info.surplusScore;
    info.surplusScore = 0;
    tellProgress(player);
  },
  UpSceneScoreReq: (_message, player) => {
    changeAmount(player, AttrType_Gold, -number('kuafumarry_welcome', 1, 'gold'));
    progress(player).welcome += number('kuafumarry_welcome', 1, 'score');
    tellScenes(player);
  },
  BuyBlessingItemReq: ({ itemId }, player) => {
    // The request names an item while the table is keyed by row, so the row is looked up first; an
    // item that is in no row is refused before anything is paid.
    const id = rowIds('kuafumarry_item').find((row) => number('kuafumarry_item', row, 'item_id') === itemId) ?? refuse('unmet');
    changeAmount(player, number('kuafumarry_item', id, 'cost_type'), -number('kuafumarry_item', id, 'cost'));
    const rebate = column<[number, number][]>('kuafumarry_item', id, 'rebate');
    gain(player, rebate);
    logs.unshift({ name: player.role.roleName, itemId, rebateItem: rebate.map(([ck, cv]) => ({ ck, cv })) });
    const hall = progress(player);
    hall.candies += number('kuafumarry_item', id, 'score');
    // Worked out before the stage grows, because it is needed again after the scenes are told: the
    // candies are scattered when the new stage has already been sent. One purchase raises the
    // stage by one at most, and never beyond LAST_STAGE.
    const rises = hall.stage < LAST_STAGE && hall.candies >= number('kuafumarry_suger', hall.stage + 1, 'progress');
    if (rises) hall.stage++;
    tellScenes(player);
    if (rises) scatterCandies(player, hall.stage);
  },
  VieBuyBlessingLogReq: () => ({ logs }),
  VieMarryRankReq: (_message, player) => ranking(player),
};
