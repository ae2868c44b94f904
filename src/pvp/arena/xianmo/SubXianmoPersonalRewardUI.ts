/*
 * Lists the reward rows of the personal ranking and shows the own place. The rows come from the
 * config table, so they stand at once, while the own place stays empty until the server has
 * replied. Each row's renderer looks up its words and its reward by id.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { paintPlace, placeText } from '../../../common/rank/place';
import { MAX_RANK } from '../../../common/uiValues';
import { NetMsg_XIANMO_FairyDevilFightRankData } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { XianmoCfg } from './XianmoCfg';

/** What the places of the players win. */
export class SubXianmoPersonalRewardUI extends PanelUILayer {
  readonly pskinName = 'subXianmoPersonalRewardUISkin';
  declare rewardScroller: Scroller;
  declare selfRankLabel: Label;

  protected override initCommon(): void {
    const rows = XianmoCfg.ins().getRankRewardIds();
    // The two numbers differ in meaning: id is the key of the table row, index its position from
    // 1. The lookups need id, while paintPlace gets index, so the rows must come in the order of
    // the places.
    const dp = new ArrayCollection(rows.map((id, i) => ({ id, index: i + 1 })));
    this.bindList(this.rewardScroller, { dp, ir: XianmoRewardItem_IR, irsn: 'xianmo_rank_item02' });
    this.selfRankLabel.text = '';
    this.requestMsg(NetMsg_XIANMO_FairyDevilFightRankData, undefined, ({ myRank }) => {
      this.selfRankLabel.text = placeText(myRank, { to: MAX_RANK });
    });
  }
}

export class XianmoRewardItem_IR extends ItemRenderer<{ id: number; index: number }> {
  declare bgImg: Image;
  declare descLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { id, index } = this.data;
    paintPlace({ bgImg: this.bgImg }, index);
    this.descLabel.text = XianmoCfg.ins().getRankRewardDesc(id);
    showRankReward(this.rewardScroller, XianmoCfg.ins().getRankReward(id));
  }
}
