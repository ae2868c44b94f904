/*
 * Pushes one fixed state of the sale: plan 1 with 73 left.
 */
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

export const tellLuckyPurchase = (): void => server.push('LuckyPurchaseInfoNty', { sellPlan: 1, limitCount: 73 });
export const samples: Record<number, Sample> = {};
