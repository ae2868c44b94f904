import { Activity_BgGodPetComing, Activity_KaifuGodPetComing, Activity_KaifuMagicLimitTimeUnlock } from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number } from '../../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuGodPetComing, Activity_KaifuMagicLimitTimeUnlock], festival: [Activity_BgGodPetComing] };
export const rewards = {
  [Activity_KaifuGodPetComing]: 'kaifu_godPetComing',
  [Activity_BgGodPetComing]: 'other_godPetComing',
  [Activity_KaifuMagicLimitTimeUnlock]: (player: Player, cfgId: number): void => {
    tellUnlock(player, cfgId); // before the answer, which does not tell what is taken
    gain(player, column('fm_limit_unlock', cfgId, 'reward'));
  },
};

/** This product unlocks everything at once. */
const UNLOCK_PRODUCT = 8;
const kept = perRole(() => ({ gold: 0, rmb: 0, unlocked: false }));

/** `now`: rows that are being taken just now. */
function tellUnlock(player: Player, ...now: number[]): void {
  const { rmb, unlocked } = kept(player);
  const gifts = [...taken(player, Activity_KaifuMagicLimitTimeUnlock), ...now];
  player.push('GenerateTotalRechargeNty', { actId: Activity_KaifuMagicLimitTimeUnlock, rmb, gifts, specialMark: unlocked });
}
function tellGodPet(player: Player): void {
  const { gold } = kept(player);
  player.push('KaifuGodPetComingInfoNty', { gold, gift: taken(player, Activity_KaifuGodPetComing) });
  player.push('GodPetComingInfoNty', { gold });
}
export function entered(player: Player): void {
  tellUnlock(player);
  tellGodPet(player);
}
export function paid(player: Player, rechargeId: number): void {
  kept(player).rmb += number('rechargedetail', rechargeId, 'price');
  kept(player).unlocked ||= rechargeId === UNLOCK_PRODUCT;
  tellUnlock(player);
}
export function spent(player: Player, gold: number): void {
  kept(player).gold += gold;
  tellGodPet(player);
}
