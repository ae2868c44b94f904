import type { Feature } from '../../app/Feature';
import { FuliMsgHdlr } from './FuliMsgHdlr';

export const fuli = { handlers: [FuliMsgHdlr] } satisfies Feature;
