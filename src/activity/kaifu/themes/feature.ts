import type { Feature } from '../../../app/Feature';
import { MinggeActivityMsgHdlr } from './MinggeActivityMsgHdlr';
import { XiantongActivityMsgHdlr } from './XiantongActivityMsgHdlr';

export const kaifuThemes = { handlers: [MinggeActivityMsgHdlr, XiantongActivityMsgHdlr] } satisfies Feature;
