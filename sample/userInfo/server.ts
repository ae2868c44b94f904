/*
 * Answers who a person is, with friendship and sworn ties as seen by the asking player, and which
 * of several people are online.
 */
import { areFriends } from '../friend/server';
import { jiebaiIdOf } from '../jiebai/server';
import { personOf } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';

export const handlers: Handlers = {
  UserInfoReq: ({ id }, player) => ({
    info: { ...(personOf(player, id) ?? refuse('unmet')), isEachBuddy: areFriends(player, id), jiebaiId: jiebaiIdOf(player, id) },
  }),
  // Unknown ids drop out here, while the single lookup refuses them.
  UserOnlineInfoReq: ({ ids }, player) => ({ onlineIds: ids.filter((id) => personOf(player, id)?.online) }),
};
