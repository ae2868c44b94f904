/*
 * Keeps two pet activities that reward spent gold, and an unlocking activity that rewards
 * recharged money. Amounts come from the ledger and claims from the common store; the only state
 * kept here is whether the unlocking product was bought. The hooks for entering, paying and
 * spending each resend the notices they affect.
 */
import { rechargedIn, spentIn } from '../../../sandbox/ledger';
import * as Activity from '../../../src/ids/activities';
import { perRun } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { forSpending } from '../../activity/server/goals';
import type { Goals } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { number } from '../../../sandbox/server/tables';

const { Activity_KaifuGodPetComing: PET, Activity_BgGodPetComing: OTHER_PET, Activity_KaifuMagicLimitTimeUnlock: UNLOCK } = Activity;
export const runs = { opening: [PET, UNLOCK], festival: [OTHER_PET] };
const STEPS = 'fm_limit_unlock';
export const rewards: Record<number, Goals> = {
  ...forSpending(PET, 'kaifu_godPetComing'),
  ...forSpending(OTHER_PET, 'other_godPetComing'),
  [UNLOCK]: {
    table: STEPS,
    // The product fulfils every row at once; without it, each row compares the recharged sum with
    // its own price.
    earned: (player, id) => kept(player).unlocked || rechargedIn(player, UNLOCK) >= number(STEPS, id, 'money'),
    tell: tellUnlock,
  },
};

/** The product that unlocks everything at once. */
const UNLOCK_PRODUCT = 8;
/**
 * Belongs to a run of the activity, so a new run starts locked again.
 */
const kept = perRun([UNLOCK], () => ({ unlocked: false }));

function tellUnlock(player: Player): void {
  const { unlocked } = kept(player);
  player.push('GenerateTotalRechargeNty', { actId: UNLOCK, rmb: rechargedIn(player, UNLOCK), gifts: taken(player, UNLOCK), specialMark: unlocked });
}
function tellGodPet(player: Player): void {
  player.push('KaifuGodPetComingInfoNty', { gold: spentIn(player, PET), gift: taken(player, PET) });
  player.push('GodPetComingInfoNty', { gold: spentIn(player, OTHER_PET) });
}
export function entered(player: Player): void {
  tellUnlock(player);
  tellGodPet(player);
}
export function paid(player: Player, rechargeId: number): void {
  // Once true it stays true: a later recharge of another product does not lock the rows again.
  kept(player).unlocked ||= rechargeId === UNLOCK_PRODUCT;
  // Tells after any product, because the recharged sum is part of the notice too.
  tellUnlock(player);
}
export const spent = tellGodPet;
