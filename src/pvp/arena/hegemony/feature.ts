import type { Feature } from '../../../app/Feature';
import { KuafuFightMsgHdlr } from './KuafuFightMsgHdlr';

export const hegemony = { handlers: [KuafuFightMsgHdlr] } satisfies Feature;
