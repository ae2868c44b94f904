import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuSingle';
import { IntimacyTargetMsgHdlr } from './IntimacyTargetMsgHdlr';

export const kaifuSingle = { handlers: [IntimacyTargetMsgHdlr], dots } satisfies Feature;
