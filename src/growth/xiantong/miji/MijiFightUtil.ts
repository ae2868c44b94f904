import { SN } from '../../../boot/SN';
import { getServerIdPart } from '../../../boot/serverIdPart';
import { BagCfg } from '../../../common/item/BagCfg';
import { fontTag } from '../../../common/uiRichText';
import { escapeText } from '../../../platform/text/markup';
import { RoleMgr } from '../../../role/RoleMgr';

const ROLE_COLOUR = '00a708';
/** By the kind of entry (1: the player plundered somebody, 2: the other way round) and its status. */
const statusKeys: Readonly<Record<string, string>> = { '1_1': 'success', '2_1': 'revenge', '2_3': 'had_revenge' };

/** What the log of plundered books says. pending: all but the log */
export class MijiFightUtil {
  /** Markup. A negative role id stands for the player's own. */
  static logFormat(kind: number, name: string, roleId: number, itemId: number): string {
    const cfg = BagCfg.ins();
    const server = getServerIdPart(roleId < 0 ? RoleMgr.ins().getRoleId() : roleId);
    const who = fontTag(ROLE_COLOUR, `${escapeText(name)}.S${server}`);
    const what = fontTag(cfg.getItemQualityColorLCBGStr(itemId), cfg.getItemName(itemId));
    return SN.GS(kind === 1 ? 'xiantong_miji_fight_log_lanjie' : 'xiantong_miji_fight_log_beilanjie').replace(/PARAM[12]/g, (param) =>
      param === 'PARAM1' ? who : what,
    );
  }
  static logStatusFormat(kind: number, status: number): string {
    const key = status === 2 ? 'fail' : statusKeys[`${kind}_${status}`];
    return key ? SN.GS(key) : '';
  }
}
