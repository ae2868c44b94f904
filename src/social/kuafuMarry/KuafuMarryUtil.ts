import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { isInRankDatas } from '../../common/idSets';
import { BagCfg } from '../../common/item/BagCfg';
import { GREEN_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import type { Messages } from '../../ids/messages';
import { NetMsg_KUAFUMARRY_UpSceneScore } from '../../ids/netMessages';
import { escapeText } from '../../platform/text/markup';
import { sellWhile } from '../../shop/pay';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr, Marry_Bridge, Marry_Welcome } from './KuafuMarryMgr';

type Log = Messages['BlessingLog'];
export type RankReply = Messages['VieMarryRankRes'];
/** A couple in the ranking. */
export interface KuafuMarryRankRow {
  /** The id of the first partner, 0 for a place that nobody has. */
  id: number;
  rank: number;
  name: string;
  name2: string;
  score: number;
}

/** How far a bar with a star at each quarter is filled, by the stars that are reached. */
const starPlaces = [0, 0, 25, 50, 75, 100];
/** The letterings for how grand a wedding is. */
const gradeImgs = ['', '358yingqinxiaodui', '358putonghunli', '358haohuahunli'];

export class KuafuMarryUtil {
  /** The event is in its first state; each of these checks tells the player why not. */
  static checkFirstState(): boolean {
    if (KuafuMarryMgr.ins().getState() === Marry_Bridge) return true;
    SN.AMTK('kuafu_marry_is_not_in_time');
    return false;
  }
  static checkSecondState(): boolean {
    const state = KuafuMarryMgr.ins().getState();
    if (state === Marry_Welcome) return true;
    SN.AMTK(state > Marry_Welcome ? 'kuafu_marry_prepare_end_tip' : 'kuafu_marry_is_not_in_yingqin');
    return false;
  }
  /** Gold makes the procession grander. */
  static onGoldUpGrpTab(): void {
    sellWhile(undefined, () => {
      if (!KuafuMarryUtil.checkSecondState()) return;
      const price = KuafuMarryCfg.ins().getUpGoldCost(1);
      const ask = SN.GS('kuafu_marry_is_cost_gold').replace('PARAM', String(price ?? ''));
      return { ask, price, send: () => requestOnce(NetMsg_KUAFUMARRY_UpSceneScore, undefined) };
    });
  }

  /** Places from 1 to `max`, vacant ones too. */
  static getRankDatas(reply: RankReply | null | undefined, max: number): KuafuMarryRankRow[] {
    const rows = Array.from({ length: max }, (_, i): KuafuMarryRankRow => ({ id: 0, rank: i + 1, name: '', name2: '', score: 0 }));
    for (const { rank, roleIdList, name1, name2, score } of reply?.ranks ?? []) {
      if (rank > max) continue;
      const row = { id: roleIdList[0] ?? 0, rank, name: name1, name2, score };
      if (isInRankDatas(rows, rank)) rows[rows.findIndex((one) => one.rank === rank)] = row;
      else rows.push(row);
    }
    return rows;
  }
  static starNum2Val = (stars: number): number | undefined => starPlaces[stars];
  static getStateImgStr = (grade: number): string | undefined => gradeImgs[grade] || undefined;

  /** A line of the log: who has bought a blessing, and what came back for it. */
  static logFormat1({ name, itemId }: Log): string {
    return StrUtil.ins().getParamStr('kuafu_marry_bless_record1', fontTag(GREEN_COLOR1_STR, escapeText(name)), itemText(itemId));
  }
  static logFormat2({ rebateItem }: Log): string {
    const items = rebateItem.map(({ ck, cv }) => itemText(ck, `*${cv}`)).join(',');
    return SN.GS('kuafu_marry_bless_record2').replace('PARAM', () => items);
  }
}

const itemText = (itemId: number, count = ''): string =>
  fontTag(BagCfg.ins().getItemQualityColorLCBGStr(itemId), escapeText(BagCfg.ins().getItemName(itemId) + count));
