import type { Feature } from '../../../app/Feature';
import { Lingbao2MsgHdlr } from './Lingbao2MsgHdlr';

export const lingbao = { handlers: [Lingbao2MsgHdlr] } satisfies Feature;
