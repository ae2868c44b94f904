import type { Feature } from '../../../app/Feature';
import { TTBZMsgHdlr } from './TTBZMsgHdlr';

export const ttbz = { handlers: [TTBZMsgHdlr] } satisfies Feature;
