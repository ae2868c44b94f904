import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { lettering } from '../../common/picture';
import { fontTag } from '../../common/uiRichText';
import { AuxType_title } from '../../ids/auxTypes';
import { NetMsg_JIEBAI_ExitJiebai } from '../../ids/netMessages';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { confirmJieBai } from './confirmJieBai';
import { JieBaiCfg } from './JieBaiCfg';
import { JieBaiMgr } from './JieBaiMgr';

/** Names of pictures: of the house, its banner and the words of the grade. */
const grades: Readonly<Record<number, readonly [house: string, banner: string, words: string]>> = {
  1: ['354bg_1', '354bg_01', '354putongjiebai'],
  2: ['354bg_2', '354bg_02', '354zhogndangjiebai'],
  3: ['354bg_3', '354bg_03', '354gaojijiebai'],
  4: ['354bg_4', '354bg_04', '354haohuajiebai'],
};
const counts: Readonly<Record<number, string>> = { 2: '354shuang', 3: '354san', 4: '354si', 5: '354wu' };
const LAST_CODE = 7;
export const ENOUGH_COLOUR = '0b9f00';
export const SHORT_COLOUR = 'd21919';

const picture = (name: string | undefined): string => (name ? `resource/ui/68bg/${name}.png` : '');

export class JieBaiUtil {
  static getHouseBgByGrade = (grade: number): string => picture(grades[grade]?.[0]);
  static getHouseBannerByGrade = (grade: number): string => picture(grades[grade]?.[1]);
  static getHouseTitleImgByGrade = (grade: number): string => lettering(grades[grade]?.[2]);
  static getTitleCountImgByCount = (count: number): string => lettering(counts[count]);
  /** The text that tells what has become of a ceremony. */
  static getCodeMsg = (code: number): string => SN.GS(code >= 1 && code <= LAST_CODE ? `jiebai_code_status_tip_label${code}` : '');

  /** The title of a group; one that has a single member yet shows that of two. */
  static getTitleUrl(headId: number, count: number, footId: number): string {
    const titleId = JieBaiCfg.ins().getTitleSkinId(headId, Math.max(count, 2), footId);
    return SkinMgr.ins()
      .getCfg(AuxType_title)
      .getTitleResUrl(titleId ?? 0);
  }
  /** Asks before the player leaves his group; `left` runs once he has. */
  static askToLeave(left?: () => void): void {
    const times = JieBaiMgr.ins().getTodayCanJieBaiTimes();
    confirmJieBai({
      msg: SN.GS('jiebai_alert_tip_msg1_text2'),
      msg2: SN.GS('jiebai_alert_tip_msg2_text1'),
      msg3: StrUtil.ins().getParamStr('jiebai_alert_tip_msg3_text1', fontTag(times > 0 ? ENOUGH_COLOUR : SHORT_COLOUR, `${times}/1`)),
      confirmFunc: () => NetMsgHdlr.ins().requestMsg(NetMsg_JIEBAI_ExitJiebai, undefined, left),
    });
  }
}
