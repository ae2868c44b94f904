import { areFriends } from './friend';
import { jiebaiIdOf } from './jiebai/brothers';
import { personOf } from './people';
import { type Handlers, refuse } from './server/handlers';

export const handlers: Handlers = {
  UserInfoReq: ({ id }, player) => ({
    info: { ...(personOf(player, id) ?? refuse(1)), isEachBuddy: areFriends(player, id), jiebaiId: jiebaiIdOf(player, id) },
  }),
  UserOnlineInfoReq: ({ ids }, player) => ({ onlineIds: ids.filter((id) => personOf(player, id)?.online) }),
};
