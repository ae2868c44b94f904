import { SN } from '../../../boot/SN';
import { serverName } from '../../../common/rank/person';
import { fontTag } from '../../../common/uiRichText';
import { escapeText } from '../../../platform/text/markup';
import { RoleMgr } from '../../../role/RoleMgr';

const NAME_COLOR = '00a708';

export class TTBZUtil {
  /** A line of the battle log, as markup. The player's own role has a negative id in it. */
  static logFormat(isSuc: boolean, isAttr: boolean, name: string, roleId: number, score: number): string {
    const key = `ttbz_${isAttr ? '' : 'passive_'}battle_${isSuc ? 'win' : 'fail'}_tip`;
    const shown = fontTag(NAME_COLOR, escapeText(serverName(name, Number(roleId) < 0 ? RoleMgr.ins().getRoleId() : roleId)));
    return SN.GS(key).replace(/PARAM[12]/g, (place) => (place === 'PARAM1' ? shown : String(score)));
  }
  /** The round of the finals that a phase belongs to. */
  static getStateStr(state: number): string {
    const left = state < 50 ? 8 : state < 70 ? 4 : state < 90 ? 2 : 1;
    return SN.GS(`ttbz_battle_people_${left}`);
  }
}
