import type { Feature } from '../../app/Feature';
import { WonderfulActivityMsgHdlr } from './WonderfulActivityMsgHdlr';

export const wonderful = { handlers: [WonderfulActivityMsgHdlr] } satisfies Feature;
