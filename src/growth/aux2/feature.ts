import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux2';
import { Aux2MsgHdlr } from './Aux2MsgHdlr';

export const aux2 = { dots, handlers: [Aux2MsgHdlr] } satisfies Feature;
