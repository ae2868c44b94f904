import type { Feature } from '../../app/Feature';
import { KaifuActivityMsgHdlr } from './KaifuActivityMsgHdlr';

export const kaifu = { handlers: [KaifuActivityMsgHdlr] } satisfies Feature;
