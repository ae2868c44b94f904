import { getQualityColorDCBG, getQualityColorDCBGStr } from '../../common/uiQuality';
import { SN } from '../../boot/SN';
import { fontTag } from '../../common/uiRichText';
import { Aux2BattleState_Prepare, Aux2BattleState_Rest } from '../../ids/aux2BattleStates';
import { clamp } from '../../platform/math';
import { escapeText } from '../../platform/text/markup';

const PASSIVE_BGS = ['65pinjiebai', '65pinjielv', '65pinjielan', '65pinjiezi', '65pinjiecheng', '65pinjiehong', '65pinjiehuang'];
const bg = (grade: number): string => PASSIVE_BGS[clamp(Math.trunc(grade) || 1, 1, PASSIVE_BGS.length) - 1];

/** How skills of companions look on dark ground, and changes of a line-up. */
export class Aux2Util {
  /** The frame of a skill: of a passive one by its grade, of others by the quality of who has it. */
  static getPassiveBg(grade: number): string {
    return bg(grade);
  }
  static getActiveBg(quality: number): string {
    return bg(quality);
  }
  static getFaxiangActiveBg(quality: number): string {
    return bg(quality);
  }
  static getXiantongActiveBg(quality: number): string {
    return bg(quality);
  }
  static getActiveLvColor(quality: number): number {
    return getQualityColorDCBG(quality);
  }
  /** The name in the colour of its grade, as markup. */
  static getPassiveNameTextFlow(name: string, grade: number): string {
    return fontTag(getQualityColorDCBGStr(grade), escapeText(name));
  }
  /** The grade in a word, and its colour as six digits. */
  static getPassiveLvStr(grade: number): string {
    return SN.GS(`passive_skill_grade_${clamp(Math.trunc(grade) || 1, 1, PASSIVE_BGS.length)}`);
  }
  static getPassiveLvColorStr(grade: number): string {
    return getQualityColorDCBGStr(grade);
  }
  /** The mark of a line-up state; a resting companion has none. */
  static getBattleStr(state: number): string {
    if (state === Aux2BattleState_Rest) return '';
    return state === Aux2BattleState_Prepare ? '67beizhan2' : '67chuzhan2';
  }

  /** Puts the companion onto the place; whoever stood there leaves the line-up. */
  static battle(battles: number[], typeId: number, place: number): void {
    Aux2Util.rest(battles, typeId);
    while (battles.length <= place) battles.push(0);
    battles[place] = typeId;
  }
  static rest(battles: number[], typeId: number): void {
    battles.forEach((id, place) => id === typeId && (battles[place] = 0));
  }
}
