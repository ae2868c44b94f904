import type { Feature } from '../../../app/Feature';
import { XLSLMsgHdlr } from './XLSLMsgHdlr';

export const xlsl = { handlers: [XLSLMsgHdlr] } satisfies Feature;
