/*
 * Names the message handler that this feature brings to the app.
 */
import type { Feature } from '../../app/Feature';
import { FirstRechargeMsgHdlr } from './FirstRechargeMsgHdlr';

export const firstRecharge = {
  handlers: [FirstRechargeMsgHdlr],
} satisfies Feature;
