import { SN } from '../../../boot/SN';
import { serverName } from '../../../common/rank/person';
import { fontTag } from '../../../common/uiRichText';
import { escapeText } from '../../../platform/text/markup';

const PLAYER_COLOUR = '00a708';

/** pending: all but the log of contests */
export class LingmaiUtil {
  /** Markup. */
  static logFormat(userName: string, fromServerId: number, mineId: number): string {
    const who = fontTag(PLAYER_COLOUR, escapeText(serverName(userName, fromServerId)));
    return SN.GS('lingmai_log_tip').replace(/PARAM[12]/g, (param) => (param === 'PARAM1' ? who : LingmaiUtil.getMountName(mineId)));
  }
  static getMountName(mineId: number): string {
    return SN.CNFVAL('lingmai_mountain_quality', mineId, 'name') ?? '';
  }
}
