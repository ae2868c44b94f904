import * as Act from '../../src/ids/activities';
import { FightType_ChallengeActivity15 } from '../../src/ids/fightTypes';
import * as Task from '../../src/task/main/taskTypes';
import { runs as isRunning, serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { ladderOf } from '../activity/server/ladder';
import { gain } from '../common/server';
import { guildOf } from '../guild/server/guilds';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import type { Messages } from '../../src/ids/messages';

const TASKS = 'kaifu_eightday_target_task';
const BOXES = 'kaifu_eightday_target_progress';
const GUILD = 'kaifu_guildwar_activity_tast';
const LINES = 8;

/** Kinds of tasks of the eight days; the main line counts the others. */
const Type_Place = 5;
const PLACE_IN_ARENA = 9;
/** Kinds of tasks in the guild fights: only the first can be done by oneself. */
const Guild_Join = 1;
/** Stages of today's growth line, and how many players of the server have reached them. */
const stages = [
  { ck: 4, cv: 34 },
  { ck: 5, cv: 8 },
  { ck: 6, cv: 2 },
];

const family = (first: number): number[] => Array.from({ length: LINES }, (_, i) => first + i);
const rewardsOf = (first: number, table: string): Record<number, string> => Object.fromEntries(family(first).map((id) => [id, table]));

export const runs = {
  opening: [
    Act.Activity_KaifuAllUpgrade,
    Act.Activity_KaifuChallengeActivity,
    Act.Activity_KaifuPersonUpMount,
    Act.Activity_KaifuAllUpMount,
    Act.Activity_KaifuChallengeGuanqia,
    Act.Activity_KaifuEightDayTargetTask,
    Act.Activity_KaifuGuildFight,
  ],
};
/** Where the client hears of a claim by a push, that comes before the answer. */
export const rewards = {
  [Act.Activity_KaifuAllUpgrade]: 'kaifu_grading',
  ...rewardsOf(Act.Activity_KaifuPersonUpMount, 'kaifu_upgrade'),
  ...rewardsOf(Act.Activity_KaifuAllUpMount, 'kaifu_allupgrade'),
  ...rewardsOf(Act.Activity_KaifuChallengeGuanqia, 'kaifu_challenge'),
  [Act.Activity_KaifuEightDayTargetTask]: (player: Player, taskId: number): void => {
    gain(player, column(TASKS, taskId, 'reward'));
    tellTaken(player, taskId);
  },
  [Act.Activity_KaifuGuildFight]: (player: Player, taskId: number): void => {
    gain(player, column(GUILD, taskId, 'reward'));
    tellGuildFight(player, taskId);
  },
};
/** What the common notice of all claims tells of these activities. */
export function takenTargets(player: Player): Fields<Messages['KaifuActivityGiftNty']> {
  const all = (first: number): number[] => family(first).flatMap((id) => taken(player, id));
  return {
    gradingGift: taken(player, Act.Activity_KaifuAllUpgrade),
    personGift: all(Act.Activity_KaifuPersonUpMount),
    universalGift: all(Act.Activity_KaifuAllUpMount),
    challengeGift: all(Act.Activity_KaifuChallengeGuanqia),
  };
}

const state = perRole(() => ({ reached: new Map([[Type_Place, PLACE_IN_ARENA]]), boxes: [] as number[] }));
/** The role has got that far with something that the main line counts too. */
export function countTarget(player: Player, taskType: number, reached: number): void {
  if (taskType === Type_Place) return;
  state(player).reached.set(taskType, reached);
  tellTasks(player);
}
const progressOf = (player: Player, taskId: number): number => state(player).reached.get(number(TASKS, taskId, 'taskType')) ?? 0;
function isComplete(player: Player, taskId: number): boolean {
  const have = progressOf(player, taskId);
  const [need] = column<[number]>(TASKS, taskId, 'condition');
  return number(TASKS, taskId, 'taskType') === Type_Place ? have <= need : have >= need;
}
const completed = (player: Player): number =>
  rowIds(TASKS).filter((id) => number(TASKS, id, 'open_day') <= serverDay(player) && isComplete(player, id)).length;

function tellTasks(player: Player): void {
  if (!isRunning(player, Act.Activity_KaifuEightDayTargetTask)) return;
  const taskInfos = rowIds(TASKS).map((ck) => ({ ck, cv: progressOf(player, ck) }));
  player.push('KaifuEightDaysTargetNty', { taskInfos, completeNum: completed(player) });
}
function tellTaken(player: Player, ...now: number[]): void {
  const targetGifts = [...taken(player, Act.Activity_KaifuEightDayTargetTask), ...now];
  player.push('KaifuEightDaysTargetGiftNty', { targetGifts, progressGifts: state(player).boxes });
}
/** Tells of the guild's fight; also when the role has joined a guild. */
export function tellGuildFight(player: Player, ...now: number[]): void {
  const isDone = (id: number): boolean => number(GUILD, id, 'type') === Guild_Join && !!guildOf(player);
  const cfgIds = [...taken(player, Act.Activity_KaifuGuildFight), ...now];
  player.push('KaifuGuildWarActivityNty', { cfgIds, taskInfo: rowIds(GUILD).map((ck) => ({ ck, cv: Number(isDone(ck)) })) });
}
const ladder = ladderOf('kaifu_challengeactivity', 'ActivityDungeonNty');

export function entered(player: Player): void {
  state(player).reached.set(Task.TaskType_Level, player.role.lv);
  tellTasks(player);
  tellTaken(player);
  tellGuildFight(player);
  ladder.tell(player);
}
/** Another day may have begun. */
export const switched = tellTasks;

export const fights = { [FightType_ChallengeActivity15]: ladder.fights };

export const handlers: Handlers = {
  KaifuUniversalUpgradeReq: () => ({ infos: stages }),
  KaifuEightDaysTargetGiftsReq: ({ cfgId }, player) => {
    const { boxes } = state(player);
    if (boxes.includes(cfgId) || completed(player) < number(BOXES, cfgId, 'progress')) refuse('unmet');
    boxes.push(cfgId);
    gain(player, column(BOXES, cfgId, 'reward'));
    tellTaken(player);
  },
};
