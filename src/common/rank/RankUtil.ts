import { KaifuActivityUtil } from '../../activity/kaifu/KaifuActivityUtil';
import { SN } from '../../boot/SN';
import * as Aux from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import * as Rank from '../../ids/rankTypes';
import { type Looks, userInfo2RoleSkinDatas } from '../roleLooks';
import { MAX_RANK } from '../uiValues';
import { RankBetterCfg } from './RankBetterCfg';

/** Names alone are not asked for in so many pages. */
const NAMES_LISTED = 50;
/** Rankings of a companion, whose look comes with the first place. */
const companions: Readonly<Record<number, number | undefined>> = {
  [Rank.RankType_Xiantong]: Aux.AuxType_xiantong,
  [Rank.RankType_Xingjun]: Aux.AuxType_xingjun,
  [Rank.RankType_Tianxian]: Aux.AuxType_tianxian,
  [Rank.RankType_Faxiang]: Aux.AuxType_faxiang,
};

/** What all rankings of the server share. */
export class RankUtil {
  /** 0, or what is no number, stands for a role without a place. */
  static isOutOfRank = (place: number | string | undefined): boolean => !(Number(place) >= 1);
  static getRankMeta = <Row extends { rank: number }>(rows: readonly Row[], place: number): Row | undefined =>
    rows.find(({ rank }) => rank === place);
  /** How many places a ranking has. */
  static getOutOfRangeByType = (rankType: number): number => (rankType === Rank.RankType_Names ? NAMES_LISTED : MAX_RANK);
  static rankType2Name(rankType: number): string {
    const key = `rank_type${rankType}`;
    return SN.GS(key) === key ? RankBetterCfg.ins().getTypeName(rankType) : SN.GS(key);
  }
  /** "30级" or "5阶", beside the fighting capacity. */
  static fmtContent1(rankType: number, value: number): string {
    if (rankType === Rank.RankType_Fc || rankType === Rank.RankType_Lv) return value + SN.GS('ji');
    return value > 0 ? value + SN.GS('jie') : '';
  }
  /** The figure of the first place: what it is ranked by, or the role itself. `row`: its place in the ranking, for races by stage. */
  static toSkinData(rankType: number, userInfo1st: Messages['UserInfo'], cfgId: number, row?: { param1: number }): Looks {
    const companion = companions[rankType] ?? KaifuActivityUtil.rankType2FirstType(rankType);
    if (companion && cfgId) return { [companion]: cfgId };
    const raced = KaifuActivityUtil.toUpSkinData(rankType, userInfo1st, row);
    return Object.keys(raced).length ? raced : userInfo2RoleSkinDatas(userInfo1st);
  }
}
