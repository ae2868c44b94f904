import { AoiState_Dead, AoiState_Normal } from '../src/ids/aoiStates';
import { AttrType_Gold } from '../src/ids/attrTypes';
import { changeAmount } from '../sample/role/server/role';
import { later, perRole, type Player } from './server/Player';

/** Seconds. */
const REST = 30;

interface Rests {
  die(player: Player): void;
  revive(player: Player): void;
}
/** On the map of an event whoever loses a fight lies down for a while, or pays to get up. `tell` pushes the seconds that are left. */
export function resting(tell: (player: Player, reviveCountdown: number) => void, price: number): Rests {
  const rests = perRole(() => ({ timer: undefined as NodeJS.Timeout | undefined }));
  const wake = (player: Player): void => {
    clearTimeout(rests(player).timer);
    tell(player, 0);
    player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
  };
  return {
    die(player: Player): void {
      clearTimeout(rests(player).timer);
      tell(player, REST);
      player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
      rests(player).timer = later(player, REST, () => wake(player));
    },
    revive(player: Player): void {
      changeAmount(player, AttrType_Gold, -price);
      wake(player);
    },
  };
}
