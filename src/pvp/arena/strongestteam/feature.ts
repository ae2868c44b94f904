import type { Feature } from '../../../app/Feature';
import { StrongestTeamMsgHdlr } from './StrongestTeamMsgHdlr';

export const strongestTeam = { handlers: [StrongestTeamMsgHdlr] } satisfies Feature;
