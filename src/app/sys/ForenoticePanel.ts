import type { ItemCell } from '../../common/item/ItemCell';
import { McCompGrp } from '../../common/McCompGrp';
import * as UIUtil from '../../common/UIUtil';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { PanelUILayer } from '../PanelUILayer';
import { SysForenoticeCfg } from './SysForenoticeCfg';
import { SysForenoticeUtil } from './SysForenoticeUtil';

/** Shows an announced function and the reward for it. */
export abstract class ForenoticePanel<Data> extends PanelUILayer<Data> {
  declare confirmBtn: Button;
  /** What the function is, and where. */
  declare wayLabel?: Label;
  declare mcGrp: Group;
  declare showImg: Image;
  declare particleGrp: Group;
  declare rewardGrp: Group;
  declare rewardItemList: Parts<ItemCell, 3>;
  protected abstract funcId: number;
  protected readonly figure = new McCompGrp(RoleMgr.ins().getProfession());
  private rewardX = 0;

  private get rewards(): readonly (readonly [itemId: number, count: number])[] {
    return SysForenoticeCfg.ins().getAwardItems(this.funcId).slice(0, this.rewardItemList.length);
  }

  protected override initCommon(): void {
    this.figure.x = this.mcGrp.width / 2;
    this.figure.y = this.mcGrp.height;
    this.mcGrp.addChild(this.figure);
    this.rewardX = this.rewardGrp.x;
    this.rewardItemList.forEach((cell, i) => cell.iconImg.aett(() => UIUtil.loadCommonItemTip(this.rewards[i][0])));
  }
  protected override refresh(): void {
    SysForenoticeUtil.initShow(this.funcId, this.figure, this.showImg, this.particleGrp);
    if (this.wayLabel) this.wayLabel.text = SysForenoticeCfg.ins().getDesc(this.funcId);
    const { rewardItemList: cells, rewards } = this;
    cells.forEach((cell, i) => {
      cell.visible = i < rewards.length;
      if (cell.visible) this.showReward(cell, ...rewards[i]);
    });
    this.rewardGrp.x = this.rewardX + (this.rewardGrp.width * (cells.length - rewards.length)) / cells.length / 2;
  }
  protected showReward(cell: ItemCell, itemId: number, count: number): void {
    UIUtil.initRewardItem1(cell, itemId, count, true);
  }
}
