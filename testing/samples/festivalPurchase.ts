/*
 * Pushes the lucky purchase state for playFestival and adds no panel sample.
 */
import type { Sample } from '../samples';
import { server } from '../server';

export const tellLuckyPurchase = (): void => server.push('LuckyPurchaseInfoNty', { sellPlan: 1, limitCount: 73 });
export const samples: Record<number, Sample> = {};
