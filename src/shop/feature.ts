/*
 * Groups the shop's two message handlers under one feature for registration.
 */
import type { Feature } from '../app/Feature';
import { FuliMsgHdlr } from './fuli/FuliMsgHdlr';
import { ShopMsgHdlr } from './base/ShopMsgHdlr';

export const shop = { handlers: [ShopMsgHdlr, FuliMsgHdlr] } satisfies Feature;
