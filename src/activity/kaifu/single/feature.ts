import type { Feature } from '../../../app/Feature';
import { IntimacyTargetMsgHdlr } from './IntimacyTargetMsgHdlr';

export const kaifuSingle = { handlers: [IntimacyTargetMsgHdlr] } satisfies Feature;
