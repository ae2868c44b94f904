import type { Feature } from '../../../app/Feature';
import { HJXBMsgHdlr } from './HJXBMsgHdlr';

export const hjxb = {
  // pending: `inTeam` of `FightType_HJXB40`
  handlers: [HJXBMsgHdlr],
} satisfies Feature;
