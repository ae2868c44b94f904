/*
 * Shows the contents of an opened box as a strip of rewards. The id and count pairs handed over on
 * opening are turned into reward data once, in initCommon, and the button or a tap on the
 * background closes the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import type { Messages } from '../../../ids/messages';
import type { Button, Image, Scroller } from '../../../platform/ui/controls';
import { COLUMN_NUM } from './board';
import { DGTBUtil } from './DGTBUtil';

/**
 * Width and gap are handed to the strip together with the column count, to centre the cells; the
 * gap also goes in on its own for the spacing.
 */
const CELL_WIDTH = 84;
const GAP = 12;

/** What was in a box. */
export class DGTBBoxUI extends PanelUILayer<{ cfgIds: readonly Messages['CommonKV1'][] }> {
  readonly pskinName = 'dgtbBoxUISkin';
  declare bgComp: BgComp;
  declare bkImg: Image;
  declare rewardScroller: Scroller;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg, true);
    this.bindTap(this.confirmBtn, () => this.close());
    rewardStrip(this.rewardScroller, DGTBUtil.kv2RewardDatas(this.data.cfgIds), {
      irsn: 'reward_item11',
      gap: GAP,
      columns: COLUMN_NUM,
      centre: [COLUMN_NUM, CELL_WIDTH, GAP],
    });
  }
}
