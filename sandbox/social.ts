import { type Handlers, refuse } from './server/handlers';

const STATUS_NO_ROLE = 3;

export const handlers: Handlers = {
  /** The chat server knows a player only by this. */
  ChatLoginReq: ({ roleId }, player) => {
    const role = player.state.roles.find((one) => one.roleId === roleId);
    if (!role) refuse(STATUS_NO_ROLE);
    player.enterWorld(role);
  },
};
