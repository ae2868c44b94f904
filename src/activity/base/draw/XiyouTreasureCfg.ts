import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { getQualityColorLCBGStr } from '../../../common/uiQuality';
import { fontTag } from '../../../common/uiRichText';
import { escapeText } from '../../../platform/text/markup';
import { single } from '../../../platform/single';
import { act } from '../act';
import { WheelTable } from './WheelTable';
import { xiyouActivities, XiyouTreasureMgr } from './XiyouTreasureMgr';

export class XiyouTreasureCfg extends WheelTable {
  static ins = single(() => new XiyouTreasureCfg());

  constructor() {
    super('kaifu_xiyou_treasure', xiyouActivities);
  }
  /** The price in gold; nothing for a number of draws that is not sold. */
  getCost(count: number): number | undefined {
    return this.col('kaifu_xiyou_treasure_cost', count, 'gold');
  }
  getTreasureDescKey(): string {
    return this.getDescKey();
  }
  /** The item that pays for one draw. */
  getTreasureVoucherId(): number {
    return GlobalUtil.ins().getValue('xiyou_lottery_voucher');
  }
  /** Names the lucky prize of the plan, as markup; empty for a plan without one. */
  getLuckItemLabel(): string {
    const plan = XiyouTreasureMgr.ins().getPlanId();
    const itemId = this.cell(this.col('kaifu_xiyou_treasure_lucky', plan, 'item_id', 0), 'item_id');
    if (!itemId) return '';
    const bag = BagCfg.ins();
    const name = fontTag(getQualityColorLCBGStr(bag.getItemQuality(itemId)), escapeText(bag.getItemName(itemId)));
    return SN.GS(`xiyou_lucky_text${plan}`).replace('PARAM1', () => name);
  }
  /** Rows of the holiday's rewards for that activity's plan and day. */
  getIds(activityId: number): number[] {
    return getCnfIdsByPlanAndServerDay(SN.CNF('guoqing_haidian_reward'), act(activityId).plan(), act(activityId).day());
  }
}
