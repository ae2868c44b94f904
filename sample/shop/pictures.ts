import { kit } from '../../sandbox/pictures/kit';

/** The buttons of the list of shops; the second one is selected. */
export const parts = { '60anniu030': kit.btn_jade!, '60anniu031': kit.btn_gold! };
