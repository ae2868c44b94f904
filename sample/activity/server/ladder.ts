/*
 * Builds fights that must be won in order, together with the push that tells the client its layer.
 * The layer starts at 1, foes admits only the stage that belongs to it, and a victory raises it by
 * one.
 */
import { type FightHost, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { perRun } from './calendar';

/** Fights in which each stage opens the next. The push tells the stage to fight now. */
export function ladderOf(
  activityId: number,
  table: string,
  push: 'ActivityDungeonNty' | 'HappyDungeonNty',
): { fights: FightHost; tell: (player: Player) => void } {
  const next = perRun([activityId], () => ({ layer: 1 }));
  // The row's id is the layer. An unknown stage gives 0, which foes refuses because layers begin
  // at 1.
  const layerOf = (stage: number): number => rowIds(table).find((layer) => number(table, layer, 'guanqia_id') === stage) ?? 0;
  const tell = (player: Player): void => player.push(push, { curLayer: next(player).layer });
  const fights: FightHost = {
    foes: (player, stage) => (layerOf(stage) === next(player).layer ? [number(table, layerOf(stage), 'monster_id')] : refuse('unmet')),
    prizes: (_player, stage) => column(table, layerOf(stage), 'reward'),
    fought: (player, _stage, won) => {
      if (won) next(player).layer++;
      // Sent after a defeat too, with the layer unchanged.
      tell(player);
    },
  };
  return { fights, tell };
}
