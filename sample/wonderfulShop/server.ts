/*
 * Just lists the two shops that run in the opening group.
 */
import { Activity_WonderfulCruiseShop, Activity_WonderfulMysteryShop } from '../../src/ids/activities';

export const runs = { opening: [Activity_WonderfulCruiseShop, Activity_WonderfulMysteryShop] };
