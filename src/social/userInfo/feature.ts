/*
 * Registers the handler of the user info requests as a feature.
 */
import type { Feature } from '../../app/Feature';
import { UserInfoMsgHdlr } from './UserInfoMsgHdlr';

export const userInfo = { handlers: [UserInfoMsgHdlr] } satisfies Feature;
