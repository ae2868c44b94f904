import type { Feature } from '../../app/Feature';
import { JieBaiMsgHdlr } from './JieBaiMsgHdlr';

export const jiebai = { handlers: [JieBaiMsgHdlr] } satisfies Feature;
