import type { Handlers } from './server/handlers';

export const handlers: Handlers = {
  ServerTimeReq: () => ({ serverTime: Math.floor(Date.now() / 1000) }),
  HeartBeatReq: () => ({}),
};
