import type { Feature } from '../app/Feature';
import { FuliMsgHdlr } from './FuliMsgHdlr';
import { ShopMsgHdlr } from './ShopMsgHdlr';

export const shop = { handlers: [ShopMsgHdlr, FuliMsgHdlr] } satisfies Feature;
