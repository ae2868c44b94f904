/*
 * Holds the wording and reckoning that the plunder panels share, as static functions without state
 * of their own. Log lines are put together from whoIs and colouredName; what a book still lacks is
 * counted from its fragment list and the bag, and whether it can be made follows from that count.
 * winChance sets the player's level and capacity against an opponent's, weighs both by the tables
 * of MijiFightCfg and ends in words, not in a number.
 */
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import { serverName } from '../../../common/rank/person';
import { statusWord } from '../../../common/record/fightStatus';
import { fontTag } from '../../../common/uiRichText';
import type { Messages } from '../../../ids/messages';
import { clamp } from '../../../platform/math';
import { escapeText } from '../../../platform/text/markup';
import { RoleMgr } from '../../../role/RoleMgr';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { MijiFightCfg, SURE } from './MijiFightCfg';
import type { MijiOpponent } from './MijiFightMgr';
import { XiantongMijiCfg } from './XiantongMijiCfg';

const ROLE_COLOUR = '00a708';
const qualityColours: Readonly<Record<number, number>> = { 4: 0xd760ed, 5: 0xf08729, 6: 0xf54242, 7: 0xf54242 };
const PLAIN_COLOUR = 0x5cc1f5;

type Place = readonly [x: number, y: number];
/** Where the fragments lie around the picture of their book, by their number. */
// oxfmt-ignore
const places: Readonly<Record<number, readonly Place[]>> = {
  1: [[110, 433]],
  2: [[110, 433], [492, 433]],
  3: [[131, 524], [300, 241], [475, 524]],
  4: [[110, 433], [300, 241], [492, 433], [300, 624]],
  5: [[120, 372], [300, 241], [483, 372], [420, 579], [189, 579]],
  6: [[136, 338], [300, 241], [467, 338], [467, 523], [300, 624], [136, 523]],
  7: [[148, 317], [300, 241], [453, 317], [490, 468], [389, 599], [213, 599], [114, 468]],
  8: [[110, 433], [161, 297], [300, 241], [434, 297], [492, 433], [434, 571], [300, 624], [161, 571]],
};

/** What the panels of the plunder fight share. */
export class MijiFightUtil {
  /** Markup. A negative role id stands for the player's own. */
  static logFormat(kind: number, name: string, roleId: number, itemId: number): string {
    // The name is chosen by a player and goes into markup, so it is escaped before the colour tag
    // is put around it.
    const who = fontTag(ROLE_COLOUR, escapeText(MijiFightUtil.whoIs(name, roleId)));
    // Both marks are filled in one pass by a function, so a player called PARAM2 or a name with a
    // dollar sign comes out as it is written.
    return SN.GS(kind === 1 ? 'xiantong_miji_fight_log_lanjie' : 'xiantong_miji_fight_log_beilanjie').replace(/PARAM[12]/g, (param) =>
      param === 'PARAM1' ? who : MijiFightUtil.colouredName(itemId),
    );
  }
  static logStatusFormat(kind: number, status: number): string {
    return statusWord({ logType: kind, status });
  }
  /** With the server; those without one of their own live on the player's. */
  static whoIs(name: string, roleId: number): string {
    // Only ids below zero are exchanged; 0 goes on to serverName unchanged.
    return serverName(name, roleId < 0 ? RoleMgr.ins().getRoleId() : roleId);
  }
  /** Markup. */
  static colouredName(itemId: number): string {
    return fontTag(BagCfg.ins().getItemQualityColorLCBGStr(itemId), BagCfg.ins().getItemName(itemId));
  }

  static getMijiPosArray(count: number): readonly Place[] {
    // A number without a layout, such as 0 or 9, gives an empty list, so the caller has no place
    // to draw at.
    return places[count] ?? [];
  }
  static getMijiQualityColor(quality: number): number {
    return qualityColours[quality] ?? PLAIN_COLOUR;
  }
  static isInGainTipsNty(notice: Pick<Messages['GainTipsNty'], 'itemlist'>, itemId: number): boolean {
    return notice.itemlist.some((item) => item.itemId === itemId);
  }
  static isInRewards(rewards: RewardList, itemId: number): boolean {
    return rewards.some(([id]) => id === itemId);
  }

  /** The fragments that the player lacks, and how many of each. */
  static missingFrags(mijiId: number): [itemId: number, count: number][] {
    // Needed less held: 10 needed and 4 held leave 6, while 3 needed and 5 held give -2, which the
    // filter below drops along with 0.
    const lacking = (XiantongMijiCfg.ins().getMijiFragItems(mijiId) ?? []).map(([itemId, need]): [number, number] => [
      itemId,
      need - XianTongBagMgr.ins().getItemCountByItemId(itemId),
    ]);
    return lacking.filter(([, count]) => count > 0);
  }
  /** A book without a list of fragments is not made. */
  static checkMijiCanCompose(mijiId: number): boolean {
    // The first test is needed because missingFrags treats a missing list as an empty one, and
    // nothing would seem to be lacking.
    return !!XiantongMijiCfg.ins().getMijiFragItems(mijiId) && !MijiFightUtil.missingFrags(mijiId).length;
  }

  /** Words for the chance to win the fragment from him; the server decides the fight. */
  static winChance({ lv, fc }: Pick<MijiOpponent, 'lv' | 'fc'>, fragItemId: number): string {
    const cfg = MijiFightCfg.ins();
    const role = RoleMgr.ins();
    const quality = BagCfg.ins().getItemQuality(fragItemId);
    // The lead in per cent of the own capacity: 2000 against 1500 gives 25, 1000 against 1500
    // gives -50. The lower bound of 1 keeps a capacity of 0 from dividing by zero.
    const ahead = Math.round(((role.getFinalFC() - fc) / Math.max(role.getFinalFC(), 1)) * 100);
    // Kept within the span of the table, which includes 0 even if the table has no rows.
    const byLv = cfg.getMijiFightLvWeight(clamp(role.getLv() - lv, cfg.getMijiFightMinLv(), cfg.getMijiFightMaxLv()));
    const byFc = cfg.getMijiFightFightWeight(clamp(ahead, cfg.getMijiFightMinFight(), cfg.getMijiFightMaxFight()));
    // The additions change the factor, not the weight itself: a base of 5000 with 1000 for the
    // level and -500 for the capacity gives 5000 * 10500 / 10000 = 5250.
    const weight = Math.round((cfg.getBaseWeightByQuality(quality) * (SURE + byLv + byFc)) / SURE);
    // The minimum is applied last, so a large disadvantage cannot push the chance below it: 120
    // with a minimum of 300 is worded as 300.
    return cfg.getPercentageDesc(Math.max(weight, cfg.getMinWeightByQuality(quality)));
  }
}
