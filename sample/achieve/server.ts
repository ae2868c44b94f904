/*
 * Keeps what each role has reached by type of achievement, which rewards it has drawn and which it
 * has shared. Progress comes in through `count`, which passes on only the rows of the type that
 * changed, while `entered` sends the whole state. Requests to draw are checked against that memory
 * before anything is given. Two further sets of gifts hang on a flag that the player's own request
 * sets.
 */
import * as Task from '../../src/task/main/taskTypes';
import { gain } from '../common/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const SHARED = 3;
/** What the main line counts also counts here, by the type of the task. */
const types: Record<number, number> = { [Task.TaskType_Level]: 1, [Task.TaskType_DailyBoss]: 2, [Task.TaskType_Treasure]: 3 };
const Type_Rank = 9;
const PLACE_IN_ARENA = 326;

/**
 * Type 9 starts with a place, so its rows show progress though `count` has no task type that leads
 * to it.
 */
const book = perRole(() => ({ reached: new Map([[Type_Rank, PLACE_IN_ARENA]]), gifts: [] as number[], shareIds: [] as number[] }));
const gifts = perRole(() => ({ isCollect: false, collectionGifts: [] as number[], isQuick: false, quickGifts: [] as number[] }));
/**
 * Several rows share a type and so its progress: the client gets one entry for each row, with 0
 * where nothing was counted yet.
 */
const progressOf = (player: Player, isMeant = (_type: number): boolean => true): { ck: number; cv: number }[] =>
  rowIds('achievement_reward').flatMap((id) => {
    const type = number('achievement_reward', id, 'type');
    return isMeant(type) ? [{ ck: id, cv: book(player).reached.get(type) ?? 0 }] : [];
  });
const tellGifts = (player: Player): void => player.push('ColProgramInfoNty', gifts(player));

/** The role has got that far with a type of task. */
export function count(player: Player, taskType: number, reached: number): void {
  const own = types[taskType];
  if (!own) return;
  // The new value replaces the old one, so callers pass the total, not what was added.
  book(player).reached.set(own, reached);
  player.push('SingleAchievementNty', { infos: progressOf(player, (type) => type === own) });
}
export const entered = (player: Player): void => {
  const { gifts: drawn, shareIds } = book(player);
  player.push('AchievementNty', { infos: progressOf(player), gifts: drawn, shareIds });
  tellGifts(player);
};

/** Draws a reward once, and only for what was reached. */
function draw(player: Player, id: number, isTriple: boolean): void {
  const { gifts: drawn, shareIds, reached } = book(player);
  const type = number('achievement_reward', id, 'type');
  const target = number('achievement_reward', id, 'finish_cnt');
  const have = reached.get(type) ?? 0;
  // A place is better the lower it is, and 0 means none: 326 meets a target of 500 but not one of
  // 100. Other types need at least the target.
  const isReached = type === Type_Rank ? have > 0 && have <= target : have >= target;
  if (!isReached || drawn.includes(id) || (isTriple && !shareIds.includes(id))) refuse('unmet');
  drawn.push(id);
  const reward = column<[itemId: number, count: number][]>('achievement_reward', id, 'reward');
  // Only an id that was shared before gets here with `isTriple`; a row of [1001, 10] then gives
  // 30.
  gain(player, isTriple ? reward.map(([itemId, once]) => [itemId, once * SHARED]) : reward);
  player.push('SingleAchievementNty', { giftId: id });
}
/** The gift for what the player says that he has done. */
function drawGift(player: Player, table: string, id: number, done: boolean, drawn: number[]): void {
  if (!done || drawn.includes(id)) refuse('unmet');
  // `drawn` is the role's own kept list, so this push is what `tellGifts` sends below and what
  // refuses a second draw.
  drawn.push(id);
  gain(player, column(table, id, 'reward'));
  tellGifts(player);
}

export const handlers: Handlers = {
  ActivityAwardAchievementReq: ({ id, isTriple }, player) => draw(player, id, isTriple),
  AfterAchievementShareReq: ({ id }, player) => {
    const { shareIds } = book(player);
    if (shareIds.includes(id)) refuse('unmet');
    shareIds.push(id);
    player.push('SingleAchievementNty', { shareId: id });
  },
  ActivityAfterCollectReq: (_message, player) => {
    gifts(player).isCollect = true;
    tellGifts(player);
  },
  AfterCreateQuickReq: (_message, player) => {
    gifts(player).isQuick = true;
    tellGifts(player);
  },
  AwardCollectionGiftReq: ({ id }, player) => {
    const { isCollect, collectionGifts } = gifts(player);
    drawGift(player, 'achievement_collect_reward', id, isCollect, collectionGifts);
  },
  AwardCreateQuickGiftReq: ({ id }, player) => {
    const { isQuick, quickGifts } = gifts(player);
    drawGift(player, 'achievement_quick_reward', id, isQuick, quickGifts);
  },
};
