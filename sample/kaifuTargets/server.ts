/*
 * Judges the targets of the first days: growth stages of the role and of the whole server, the
 * tasks of the eight days with their progress boxes, and the guild fight. Other modules report
 * through countTarget and foughtWar, which store the news and tell the client; places, stages and
 * guilds are looked up when needed. The reward rules and the notices use the same tests, so what
 * is shown as done can also be claimed. Boxes have a request of their own, which the common claims
 * are led to.
 */
import * as Act from '../../src/ids/activities';
import { FightType_ChallengeActivity15 } from '../../src/ids/fightTypes';
import * as Task from '../../src/task/main/taskTypes';
import { perRun, runs as isRunning, serverDay } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import { ladderOf } from '../activity/server/ladder';
import { bestPlace } from '../arena/server/arena';
import { lineStage } from '../aux1/server/lines';
import { stagesWon } from '../battle/server/battle';
import { gain } from '../common/server';
import { guildOf } from '../guild/server/guilds';
import { type Goals, type Handlers, type OwnClaims, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import type { Messages } from '../../src/ids/messages';

const TASKS = 'kaifu_eightday_target_task';
const BOXES = 'kaifu_eightday_target_progress';
const GUILD = 'kaifu_guildwar_activity_tast';
const LINES = 8;

/** Kinds of tasks of the eight days; the main line counts the others. */
const Type_Place = 5;
/** Kinds of tasks in the guild fights. */
const Guild_Join = 1;
const Guild_Fight = 2;
const Guild_Win = 3;
/** How many others of the server have reached each stage of today's growth line. */
const others = { 2: 84, 3: 46, 4: 21, 5: 9 };
const UPS = 'kaifu_allupgrade';
/** The same with the role itself. */
function stagesOf(player: Player): { ck: number; cv: number }[] {
  // Finds the growth line whose activity is running now. If there is none, the role counts as
  // stage 0 and only the others are counted.
  const goal = rowIds(UPS).find((id) => isRunning(player, number(UPS, id, 'activityId')));
  const own = goal ? lineStage(player, number(UPS, goal, 'type')) : 0;
  // A role at stage 3 raises the first two counts: 85 for stage 2 and 47 for stage 3, while 21 and
  // 9 stay as they are.
  return Object.entries(others).map(([stage, count]) => ({ ck: Number(stage), cv: count + Number(own >= Number(stage)) }));
}

/**
 * Relies on eight activities with consecutive ids: a first id of 100 stands for 100 to 107.
 */
const family = (first: number): number[] => Array.from({ length: LINES }, (_, i) => first + i);
/** The rows of all eight stand in one table. */
const goalsOf = (first: number, table: string, earned: Goals['earned']): Record<number, Goals> =>
  Object.fromEntries(family(first).map((activityId) => [activityId, { table, earned }]));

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
/**
 * The row names the growth line, so one test serves all eight activities.
 */
const isUp = (player: Player, id: number): boolean => lineStage(player, number('kaifu_upgrade', id, 'type')) >= number('kaifu_upgrade', id, 'level');
/** So many players of the server have got that far. */
const areAllUp = (player: Player, id: number): boolean =>
  (stagesOf(player).find(({ ck }) => ck === number(UPS, id, 'level'))?.cv ?? 0) >= number(UPS, id, 'count');
/**
 * Functions passed by name must exist while this record is built: isUp and areAllUp stand above
 * it, and isDone and the tellers are hoisted declarations. hasCome is a constant from further down
 * and is therefore wrapped in a function that runs later.
 */
export const rewards: Record<number, Goals> = {
  [Act.Activity_KaifuAllUpgrade]: reach('kaifu_grading', 'lv', ({ role }) => role.lv),
  ...goalsOf(Act.Activity_KaifuPersonUpMount, 'kaifu_upgrade', isUp),
  ...goalsOf(Act.Activity_KaifuAllUpMount, UPS, areAllUp),
  ...goalsOf(Act.Activity_KaifuChallengeGuanqia, 'kaifu_challenge', (player, id) => stagesWon(player) >= number('kaifu_challenge', id, 'limit')),
  [Act.Activity_KaifuEightDayTargetTask]: { table: TASKS, earned: (player, id) => hasCome(player, id) && isComplete(player, id), tell: tellTaken },
  [Act.Activity_KaifuGuildFight]: { table: GUILD, earned: isDone, tell: tellGuildFight },
};
/** What the common notice of all claims tells of these activities. */
export function takenTargets(player: Player): Fields<Messages['KaifuActivityGiftNty']> {
  // Joins the eight activities into one list. The rows of all eight share a table, so their ids do
  // not clash.
  const all = (first: number): number[] => family(first).flatMap((id) => taken(player, id));
  return {
    gradingGift: taken(player, Act.Activity_KaifuAllUpgrade),
    personGift: all(Act.Activity_KaifuPersonUpMount),
    universalGift: all(Act.Activity_KaifuAllUpMount),
    challengeGift: all(Act.Activity_KaifuChallengeGuanqia),
  };
}

const state = perRole(() => ({ reached: new Map<number, number>(), boxes: [] as number[] }));
/** The role has got that far with something that the main line counts too. */
export function countTarget(player: Player, taskType: number, reached: number): void {
  // The new value replaces the old one, so callers have to hand in the total reached and not an
  // increase.
  state(player).reached.set(taskType, reached);
  tellTasks(player);
}
function progressOf(player: Player, taskId: number): number {
  const type = number(TASKS, taskId, 'taskType');
  // The place is asked from the arena and never stored here; a type that nobody has reported yet
  // counts as 0.
  return type === Type_Place ? bestPlace(player) : (state(player).reached.get(type) ?? 0);
}
function isComplete(player: Player, taskId: number): boolean {
  const have = progressOf(player, taskId);
  const [need] = column<[number]>(TASKS, taskId, 'condition');
  // A smaller place is the better one: if 10 is needed, place 7 is enough and place 12 is not. For
  // the other types 10 or more is needed.
  return number(TASKS, taskId, 'taskType') === Type_Place ? have <= need : have >= need;
}
/**
 * A task opens on its day and stays open afterwards: one for day 3 counts on day 3 and day 5, but
 * not on day 2.
 */
const hasCome = (player: Player, id: number): boolean => number(TASKS, id, 'open_day') <= serverDay(player);
/**
 * Leaves out tasks whose day is still to come, even if their progress is already sufficient.
 */
const completed = (player: Player): number => rowIds(TASKS).filter((id) => hasCome(player, id) && isComplete(player, id)).length;

function tellTasks(player: Player): void {
  // Progress may be reported at any time, so it is stored in any case and told only while the
  // activity runs.
  if (!isRunning(player, Act.Activity_KaifuEightDayTargetTask)) return;
  // Tells the progress of every task, including those of later days, whereas completeNum counts
  // only the open ones.
  const taskInfos = rowIds(TASKS).map((ck) => ({ ck, cv: progressOf(player, ck) }));
  player.push('KaifuEightDaysTargetNty', { taskInfos, completeNum: completed(player) });
}
function tellTaken(player: Player): void {
  const targetGifts = taken(player, Act.Activity_KaifuEightDayTargetTask);
  // The two lists have different sources: task rewards from the common claims, boxes from the
  // role's own record.
  player.push('KaifuEightDaysTargetGiftNty', { targetGifts, progressGifts: state(player).boxes });
}
/**
 * A set, so a second war adds nothing twice, and a lost one after a victory does not take the
 * victory away.
 */
const war = perRun([Act.Activity_KaifuGuildFight], () => ({ done: new Set<number>() }));
/** The guild war has ended for a role that has a guild. */
export function foughtWar(player: Player, hasWon: boolean): void {
  // Winning includes fighting: a victory leaves types 2 and 3 in the set, a defeat only 2.
  war(player).done.add(Guild_Fight);
  if (hasWon) war(player).done.add(Guild_Win);
  tellGuildFight(player);
}
function isDone(player: Player, id: number): boolean {
  const type = number(GUILD, id, 'type');
  // Membership is looked up at the moment, while fighting and winning are remembered for the run.
  return type === Guild_Join ? !!guildOf(player) : war(player).done.has(type);
}
/** Tells of the guild's fight; also when the role has joined a guild. */
export function tellGuildFight(player: Player): void {
  const taskInfo = rowIds(GUILD).map((ck) => ({ ck, cv: Number(isDone(player, ck)) }));
  player.push('KaifuGuildWarActivityNty', { cfgIds: taken(player, Act.Activity_KaifuGuildFight), taskInfo });
}
const ladder = ladderOf(Act.Activity_KaifuChallengeActivity, 'kaifu_challengeactivity', 'ActivityDungeonNty');

export function entered(player: Player): void {
  // The level is stored before the tasks are told, so the first notice already has it. It is set
  // directly because countTarget would send the same notice once more.
  state(player).reached.set(Task.TaskType_Level, player.role.lv);
  tellTasks(player);
  tellTaken(player);
  tellGuildFight(player);
  ladder.tell(player);
}
/** Another day may have begun. */
export const switched = tellTasks;

export const fights = { [FightType_ChallengeActivity15]: ladder.fights };

/**
 * Leads the claim of a box to its request handler, so that both ways share one check and one
 * record. The handlers are declared below, which works since they are read only when a claim
 * comes.
 */
export const ownClaims: OwnClaims = {
  [Act.Activity_KaifuEightDayTargetTask]: { table: BOXES, claim: (player, cfgId) => handlers.KaifuEightDaysTargetGiftsReq!({ cfgId }, player) },
};
export const handlers: Handlers = {
  // Gives the counts back as the answer to the request instead of pushing a notice.
  KaifuUniversalUpgradeReq: (_request, player) => ({ infos: stagesOf(player) }),
  KaifuEightDaysTargetGiftsReq: ({ cfgId }, player) => {
    const { boxes } = state(player);
    // A box opens once, and only with enough completed tasks: if it asks for 5, then 5 will do and
    // 4 are refused.
    if (boxes.includes(cfgId) || completed(player) < number(BOXES, cfgId, 'progress')) refuse('unmet');
    // Noted before the telling, so that the notice lists the box as opened.
    boxes.push(cfgId);
    gain(player, column(BOXES, cfgId, 'reward'));
    tellTaken(player);
  },
};
