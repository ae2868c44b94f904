import { TreasureGetRewardUI } from '../../../activity/base/draw/TreasureGetRewardUI';
import { WheelSpin } from '../../../activity/base/draw/WheelSpin';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { ItemRecord, RewardList } from '../../../common/item/records';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { listPrizes } from '../../../activity/base/draw/listPrizes';
import { lettering } from '../../../common/picture';
import { MathUtil } from '../../../engine/MathUtil';
import { NetMsg_HJXB_KFLotteryEnd } from '../../../ids/netMessages';
import { Panel_HJXBGetRewardUI, Panel_TreasureGetRewardUI } from '../../../ids/panels';
import type { Image, Parts } from '../../../platform/ui/controls';
import { HJXBCfg } from './HJXBCfg';
import { HJXBMgr } from './HJXBMgr';

/** Lettering of the chests that only the universal key opens. */
const titles: Readonly<Record<number, string>> = { 1019: 'huanjingxunbao02', 1020: 'huanjingxunbao03' };
const { COMMON_REWARD_ID } = TreasureGetRewardUI;
const CELLS = 12;
/** Milliseconds from the end of the run to the list of prizes. */
const STAYS = 500;

/** A chest was opened: a mark runs round what it may hold, once and on to the prize. */
export class HJXBTreasureUI extends PanelUILayer<{ boxId: number }> {
  readonly pskinName = 'hjxbTreasureUISkin';
  declare titleImg: Image;
  declare selImg: Image;
  declare rewardCompList: Parts<ItemCell>;
  /** A copy: the next chest changes the manager's list. */
  private readonly prizes = [...HJXBMgr.ins().getItemList()];
  private isSeen = false;

  protected override initCommon(): void {
    this.onClose(() => this.finish());
    const title = titles[this.data.boxId];
    if (title) this.titleImg.source = lettering(title);
    const cells = this.rewardCompList;
    const spin = new WheelSpin({ panel: this, cells, frame: this.selImg });
    const place = MathUtil.randInRange(0, CELLS - 1);
    const shown = this.prizeAmongOthers(place);
    RewardItemUtil.initRewardItem(shown, cells);
    cells.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(shown, i));
    });
    if (shown.length < CELLS) this.after(0, () => this.goOn((gainTipsNty) => listPrizes(Panel_HJXBGetRewardUI, { gainTipsNty })));
    else
      spin.run(CELLS + place + 1, () => {
        spin.hide();
        this.after(STAYS, () => this.goOn((gainTipsNty) => listPrizes(Panel_TreasureGetRewardUI, { activityId: COMMON_REWARD_ID, gainTipsNty })));
      });
  }
  /** Empty without a prize, and for a chest whose contents are unknown. */
  private prizeAmongOthers(place: number): RewardList {
    const cfg = HJXBCfg.ins();
    const [prize] = this.prizes;
    const rows = cfg.getIdsByBoxId(this.data.boxId);
    if (!prize || !rows.length) return [];
    const others = Array.from({ length: CELLS - 1 }, (): [number, number] => {
      const row = rows[MathUtil.randInRange(0, rows.length - 1)]!;
      return [cfg.getItemId(row), cfg.getItemCount(row)];
    });
    return others.toSpliced(place, 0, [prize.itemId, prize.count]);
  }
  /** The panel that lists them takes this one's place. */
  private goOn(show: (gainTipsNty: readonly ItemRecord[]) => void): void {
    this.isSeen = true;
    this.close();
    if (this.prizes.length) show(this.prizes);
  }
  /** Ends the show. A player who does not watch to the end is told the prize all the same. */
  private finish(): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_HJXB_KFLotteryEnd, undefined);
    if (!this.isSeen) onRewardList2Notify(this.prizes);
  }
}
