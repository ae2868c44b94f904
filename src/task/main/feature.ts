/*
 * Offers the main line's message handler to the app as a feature.
 */
import type { Feature } from '../../app/Feature';
import { TaskMsgHdlr } from './TaskMsgHdlr';

export const mainTask = { handlers: [TaskMsgHdlr] } satisfies Feature;
