import type { Feature } from '../../app/Feature';
import { Aux2MsgHdlr } from './Aux2MsgHdlr';
import { regCompanionLines } from './lines';
import { companionLooks } from './looks';

export const aux2 = { handlers: [Aux2MsgHdlr], looks: companionLooks, start: regCompanionLines } satisfies Feature;
