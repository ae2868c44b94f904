import { server } from '../server';
import { fillBag } from './common';

/** Materials for some exchanges, of which one is used up. */
export function tellExchanges(): void {
  fillBag();
  server.push('HolidayExchangeNty', {
    exchangeCount: [
      { ck: 1, cv: 1 },
      { ck: 3, cv: 5 },
    ],
  });
}
