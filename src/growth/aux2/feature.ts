import type { Feature } from '../../app/Feature';
import { Aux2MsgHdlr } from './Aux2MsgHdlr';

export const aux2 = { handlers: [Aux2MsgHdlr] } satisfies Feature;
