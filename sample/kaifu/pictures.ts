import { kit } from '../../sandbox/pictures/kit';

/** The tabs of the group recharge: chosen, and not. */
export const parts = { '131yeqian5': kit.tab_on!, '131yeqian6': kit.tab_off! };
