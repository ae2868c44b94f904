/*
 * Adds only the handler of activity messages, without panels or icons.
 */
import type { Feature } from '../app/Feature';
import { ActivityMsgHdlr } from './base/ActivityMsgHdlr';

export const activity = { handlers: [ActivityMsgHdlr] } satisfies Feature;
