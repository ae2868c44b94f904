import type { Feature } from '../app/Feature';
import { UserInfoMsgHdlr } from './UserInfoMsgHdlr';

export const social = {
  handlers: [UserInfoMsgHdlr],
} satisfies Feature;
