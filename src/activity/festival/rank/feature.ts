import type { Feature } from '../../../app/Feature';
import { FestivalRankMsgHdlr } from './FestivalRankMsgHdlr';

export const festivalRank = { handlers: [FestivalRankMsgHdlr] } satisfies Feature;
