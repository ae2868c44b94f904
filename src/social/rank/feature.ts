import type { Feature } from '../../app/Feature';
import { RankMsgHdlr } from './RankMsgHdlr';

export const rank = { handlers: [RankMsgHdlr] } satisfies Feature;
