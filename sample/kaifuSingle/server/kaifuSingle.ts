import { spentGold, totalRecharge } from '../../../sandbox/ledger';
import { Activity_BgGodPetComing, Activity_KaifuGodPetComing, Activity_KaifuMagicLimitTimeUnlock } from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuGodPetComing, Activity_KaifuMagicLimitTimeUnlock], festival: [Activity_BgGodPetComing] };
export const rewards = {
  [Activity_KaifuGodPetComing]: 'kaifu_godPetComing',
  [Activity_BgGodPetComing]: 'other_godPetComing',
  [Activity_KaifuMagicLimitTimeUnlock]: (player: Player, cfgId: number): void => {
    tellUnlock(player, cfgId); // before the answer, which does not tell what is taken
    gain(player, column('fm_limit_unlock', cfgId, 'reward'));
  },
};

/** The product that unlocks everything at once. */
const UNLOCK_PRODUCT = 8;
const kept = perRole(() => ({ unlocked: false }));

/** `now`: rows that are being taken just now. */
function tellUnlock(player: Player, ...now: number[]): void {
  const { unlocked } = kept(player);
  const gifts = [...taken(player, Activity_KaifuMagicLimitTimeUnlock), ...now];
  player.push('GenerateTotalRechargeNty', { actId: Activity_KaifuMagicLimitTimeUnlock, rmb: totalRecharge(player), gifts, specialMark: unlocked });
}
function tellGodPet(player: Player): void {
  const gold = spentGold(player);
  player.push('KaifuGodPetComingInfoNty', { gold, gift: taken(player, Activity_KaifuGodPetComing) });
  player.push('GodPetComingInfoNty', { gold });
}
export function entered(player: Player): void {
  tellUnlock(player);
  tellGodPet(player);
}
export function paid(player: Player, rechargeId: number): void {
  kept(player).unlocked ||= rechargeId === UNLOCK_PRODUCT;
  tellUnlock(player);
}
export const spent = tellGodPet;
