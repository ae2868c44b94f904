import { BattleUtil } from '../../../battle/BattleUtil';
import { BaseParam } from '../../../boot/BaseParam';

/** pending: all but the cards of the professions and the test before a match */
export class KingFightUtil {
  static ProfessionId2ImgUrl(profession: number): string {
    return `resource/ui/bg/kapian${profession}.png`;
  }
  /** Whether a match may be sought now; a tip says why not. */
  static checkCanBattle(fightType: number): boolean {
    return BaseParam.ENTER_MAIN_SCENE && BattleUtil.checkCanBattle() && (BattleUtil.canTeamBattle(fightType) || BattleUtil.checkNotInTeam());
  }
}
