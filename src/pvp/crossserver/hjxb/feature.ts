import type { Feature } from '../../../app/Feature';
import { HJXBMsgHdlr } from './HJXBMsgHdlr';

export const hjxb = { handlers: [HJXBMsgHdlr] } satisfies Feature;
