/*
 * Holds the icon of a vein's quality, the text of a log line and the start of a fight, so that the
 * panels do these alike. Starting a fight also notes in the manager what the role held before it.
 */
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { serverName } from '../../../common/rank/person';
import { fontTag } from '../../../common/uiRichText';
import { FightType_Lingmai } from '../../../ids/fightTypes';
import { escapeText } from '../../../platform/text/markup';
import { LingmaiCfg } from './LingmaiCfg';
import { LingmaiMgr } from './LingmaiMgr';

const PLAYER_COLOUR = '00a708';
const icons: Readonly<Record<number, string | undefined>> = { 2: '200jinkuang', 3: '200zuanshikuang', 4: '200huangshenjingzuan' };

/** What the panels of the spirit veins share. */
export class LingmaiUtil {
  /**
   * Qualities without an entry in the table, such as 1, get the fallback icon.
   */
  static getMountainIconImgStr = (quality: number): string => icons[quality] ?? '200yinkuang';
  /** A line of the log, as markup. */
  static logFormat(userName: string, fromServerId: number, mineId: number): string {
    const who = fontTag(PLAYER_COLOUR, escapeText(serverName(userName, fromServerId)));
    // Both places are filled in one pass by a function. A player's name that contains PARAM2 or a
    // dollar sign is thus put in as it is and not replaced again.
    return SN.GS('lingmai_log_tip').replace(/PARAM[12]/g, (param) => (param === 'PARAM1' ? who : LingmaiCfg.ins().getMountName(mineId)));
  }
  static challenge(veinId: number): void {
    // This must come before the fight, since its outcome can change the own vein.
    LingmaiMgr.ins().setHasOccupyLast(LingmaiMgr.ins().hasOccupyMountain());
    BattleUtil.challengeByHand(FightType_Lingmai, veinId);
  }
}
