import type { Feature } from '../../../app/Feature';
import { TTBZMsgHdlr } from './TTBZMsgHdlr';

export const ttbz = {
  // pending: `isRunning` and `inTeam` of `FightType_TTBZ49`
  handlers: [TTBZMsgHdlr],
} satisfies Feature;
