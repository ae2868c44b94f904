/*
 * Registers the message handler of the tasks with the app.
 */
import type { Feature } from '../app/Feature';
import { TaskMsgHdlr } from './main/TaskMsgHdlr';

export const task = { handlers: [TaskMsgHdlr] } satisfies Feature;
