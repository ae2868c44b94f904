import type { Feature } from '../../app/Feature';
import { ShopMsgHdlr } from './ShopMsgHdlr';

export const shop = { handlers: [ShopMsgHdlr] } satisfies Feature;
