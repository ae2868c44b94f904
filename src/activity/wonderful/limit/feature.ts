import type { Feature } from '../../../app/Feature';
import { LimitActivityMsgHdlr } from './LimitActivityMsgHdlr';

export const limit = { handlers: [LimitActivityMsgHdlr] } satisfies Feature;
