import { gain } from '../../common/server';
import { type Handlers, isRepeated, refuse, rewardOf } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column } from '../../../sandbox/server/tables';
import { runs } from './calendar';

const claimed = perRole(() => new Map<number, number[]>());
/** The rows of an activity that the player has taken. */
export const taken = (player: Player, activityId: number): number[] => claimed(player).get(activityId) ?? [];

interface Claim {
  activityId: number;
  cfgId: number;
}
function claim({ activityId, cfgId }: Claim, player: Player): Claim {
  const reward = rewardOf(activityId);
  if (!reward || !runs(player, activityId) || taken(player, activityId).includes(cfgId)) refuse('unmet');
  if (typeof reward === 'string') gain(player, column(reward, cfgId, 'reward'));
  else reward(player, cfgId);
  if (!isRepeated(activityId)) claimed(player).set(activityId, [...taken(player, activityId), cfgId]);
  return { activityId, cfgId };
}
/** Marks a row that money has bought. */
export function markTaken(player: Player, activityId: number, cfgId: number): void {
  claimed(player).set(activityId, [...taken(player, activityId), cfgId]);
  entered(player);
}
export const handlers: Handlers = {
  ActivityGetReq: claim,
  KaifuActivityGetReq: claim,
  ActivityLimitGetReq: (request, player) => void claim(request, player),
};

export const entered = (player: Player): void =>
  player.push('HolidayGiftNty', { infos: [...claimed(player)].map(([activityId, gift]) => ({ activityId, gift })) });
