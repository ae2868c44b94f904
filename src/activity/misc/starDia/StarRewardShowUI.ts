import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { openPanel } from '../../../common/openPanel';
import { LocalMsg_STARDIA_SelReward } from '../../../ids/localMessages';
import { NetMsg_STARDIA_onXingtubaozangNty } from '../../../ids/netMessages';
import { Panel_StarRewardConfirmUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { StarDiaCfg } from './StarDiaCfg';
import { StarDiaMgr } from './StarDiaMgr';
import { StarDiaUtil } from './StarDiaUtil';

const TIERS = 4;
const NONE = -1;
/** Pixels by which the frame stands out from its cell. */
const FRAME_EDGE = 8;

interface Tier {
  /** The number of the tier, from 1 on. */
  order: number;
  /** The player takes rewards, and does not just look at them. */
  isRw: boolean;
  /** The reward of the tier that is chosen. The record keeps it, since the list draws rows anew when it is scrolled. */
  picked: number;
}

/** The rewards for nine stars: one of each tier that the lines have opened. */
export class StarRewardShowUI extends PanelUILayer<{ isGetReward: boolean } | void> {
  readonly pskinName = 'starRewardShowUISkin';
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare getBtn: Button;
  private readonly chosen = Array.from({ length: TIERS }, () => NONE);
  private readonly isRw = !!this.data?.isGetReward;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // before the rows are there: they tell their first choice at once
    this.addLocalMsgListener(LocalMsg_STARDIA_SelReward, ({ index, id }) => void (this.chosen[index] = id));
    const tiers = Array.from({ length: TIERS }, (_, i): Tier => ({ order: i + 1, isRw: this.isRw, picked: 0 }));
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.rewardScroller, { dp: new ArrayCollection(tiers), ir: StarRewardShow_IR, irsn: 'starreward_chose_item', layout });
    show(this.isRw, this.getBtn);
    this.bindTap(this.getBtn, () => this.onGetTap());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_STARDIA_onXingtubaozangNty, () => {
      if (this.isRw && !StarDiaMgr.ins().canGetReward()) this.close(); // taken, or the map has begun anew
    });
  }
  private onGetTap(): void {
    const ids = this.chosen.filter((id) => id !== NONE);
    if (ids.length) openPanel(Panel_StarRewardConfirmUI, { ids });
  }
}

export class StarRewardShow_IR extends PanelRow<Tier> {
  declare gradeLabel: Label;
  declare rewardItemList: Parts<ItemCell, 3>;
  /** A frame around the chosen reward. */
  declare selectImg: Image;
  /** Shown while the tier's reward can be chosen. */
  declare canSelImg: SceneNode;

  private get ids(): number[] {
    return StarDiaCfg.ins().getIdsBuyOrder(this.data.order);
  }
  private get selectable(): boolean {
    const { order, isRw } = this.data;
    return isRw && (order === 1 || StarDiaUtil.getLineNum(StarDiaMgr.ins().getLightArr()) >= order - 1);
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.rewardItemList.forEach((cell, i) => this.bindTap(cell, () => this.onCellTap(i), false));
  }
  override dataChanged(): void {
    const cells = this.rewardItemList;
    RewardItemUtil.initRewardItem(StarDiaCfg.ins().getRewardByIds(this.ids), cells);
    for (const { nameLabel } of cells) show(false, nameLabel);
    this.gradeLabel.text = StarDiaCfg.ins().getRwDesc(this.ids[0]!);
    show(this.selectable, this.canSelImg, this.selectImg);
    if (this.selectable) this.choose(this.data.picked);
  }
  private onCellTap(i: number): void {
    if (this.selectable) this.choose(i);
    else RewardItemUtil.showItemDetail(StarDiaCfg.ins().getRewardByIds(this.ids), i);
  }
  private choose(i: number): void {
    this.data.picked = i;
    this.selectImg.x = this.rewardItemList[i]!.x - FRAME_EDGE;
    SN.DLM(LocalMsg_STARDIA_SelReward, { index: this.data.order - 1, id: this.ids[i]! });
  }
}
