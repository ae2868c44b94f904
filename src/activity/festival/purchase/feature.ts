import type { Feature } from '../../../app/Feature';
import { LuckyPurchaseMsgHdlr } from './LuckyPurchaseMsgHdlr';

export const festivalPurchase = { handlers: [LuckyPurchaseMsgHdlr] } satisfies Feature;
