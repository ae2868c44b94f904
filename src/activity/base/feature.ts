import type { Feature } from '../../app/Feature';
import { ActivityMsgHdlr } from './ActivityMsgHdlr';

export const activity = { handlers: [ActivityMsgHdlr] } satisfies Feature;
