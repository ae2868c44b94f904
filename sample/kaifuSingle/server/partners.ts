/*
 * Runs two activities for couples: rewards for intimacy levels, and a single gift for a player who
 * is married and has a good enough house. The conditions are looked up in the marriage data each
 * time and not stored; only the receipt of the gift is remembered. tellCouple sends both together.
 */
import * as Act from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { houseLvOf, mateOf } from '../../marry/server';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { globals, number } from '../../../sandbox/server/tables';
import { reach } from '../../activity/server/goals';
import { intimacyLevels } from '../../partner/server';

const TARGETS = 'partner_qinmidu_mubiao';
/** What makes a perfect couple: the marriage, and a house of this level. */
const Married = 1;
const Furnished = 2;
const HOUSE_LV = 2;

export const runs = { opening: [Act.Activity_KaifuPerfectPartner, Act.Activity_KaifuIntimacyTarget] };
export const rewards = {
  [Act.Activity_KaifuIntimacyTarget]: reach(TARGETS, 'level', (player) => intimacyLevels(player), { tell: tellIntimacy }),
};
function tellIntimacy(player: Player): void {
  player.push('PartnerIntimacyTargetNty', { ids: taken(player, Act.Activity_KaifuIntimacyTarget) });
}

/**
 * Kept for the role and not for a run, so the gift comes once per role.
 */
const couple = perRole(() => ({ received: false }));
/**
 * Married with a house of level 1 gives [1]; from level 2 on it gives [1, 2].
 */
const met = (player: Player): number[] => [...(mateOf(player) ? [Married] : []), ...(houseLvOf(player) >= HOUSE_LV ? [Furnished] : [])];
/** Tells how perfect the couple is; also when the role has married, or the house has risen. */
export const tellCouple = (player: Player): void => player.push('PerfectPartnerNty', { conIds: met(player), ...couple(player) });

export function entered(player: Player): void {
  tellIntimacy(player);
  tellCouple(player);
}
export const handlers: Handlers = {
  KaifuactivityPerfectPartnerReq: (_request, player) => {
    // Both conditions have to be met, and a second request is refused.
    if (couple(player).received || met(player).length < 2) refuse('unmet');
    // Set before the telling below, so that the notice shows the gift as received.
    couple(player).received = true;
    // The title's row names the item to hand out; one piece of it is given.
    gain(player, [[number('titleskin', globals.perfect_partner_title_id!, 'act_item_id'), 1]]);
    tellCouple(player);
  },
};
