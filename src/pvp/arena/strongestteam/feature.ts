import type { Feature } from '../../../app/Feature';
import { StrongestTeamMsgHdlr } from './StrongestTeamMsgHdlr';

export const strongestTeam = {
  // pending: `danOf` and `inTeam` of `FightType_ZQZD`
  handlers: [StrongestTeamMsgHdlr],
} satisfies Feature;
