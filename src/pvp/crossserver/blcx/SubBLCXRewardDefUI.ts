import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { McCompGrp } from '../../../common/McCompGrp';
import { serverName } from '../../../common/rank/person';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import type { Messages } from '../../../ids/messages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { BLCXMgr } from './BLCXMgr';

/** How much wider than the name its ground is. */
const NAME_MARGIN = 10;

/** Who did most in the last siege; whoever is of the same server draws a reward for that. */
export class SubBLCXRewardDefUI extends PanelUILayer {
  readonly pskinName = 'subBLCXRewardDefUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_BLCX_onBlcxUserInfoNty, Net.NetMsg_BLCX_onBlcxSceneInfoNty];
  declare mcGrp: Group;
  declare nameBgImg: Image;
  declare nameLabel: Label;
  declare tipImg: Image;
  declare defLabel: Label;
  declare drawBtn: Button;
  declare drawnImg: Image;
  private readonly figure = new McCompGrp();

  protected override initCommon(): void {
    this.figure.standIn(this.mcGrp);
    this.bindTap(this.drawBtn, () => this.draw(), false);
  }
  protected override regDots(): void {
    this.regDot(Badge.BLCXRewardDefDraw, this.drawBtn);
  }
  protected override refresh(): void {
    const mgr = BLCXMgr.ins();
    const top1 = mgr.getTop1Info();
    this.tipImg.visible = !top1;
    this.nameBgImg.visible = this.figure.visible = !!top1;
    this.nameLabel.text = top1 ? serverName(top1.name, top1.id) : '';
    if (top1) this.showTop1(top1);
    const isOurs = mgr.isTop1OfOwnServer();
    const isDrawn = mgr.canDrawReward() && mgr.hasDrawReward();
    this.drawnImg.visible = isOurs && isDrawn;
    this.drawBtn.visible = isOurs && !isDrawn;
    UIUtil.setGrey(this.drawBtn, !mgr.canDrawReward());
    this.defLabel.text = String(mgr.getDefCount());
  }
  private showTop1(top1: Messages['UserInfo']): void {
    this.nameBgImg.width = UIUtil.shownWidth(this.nameLabel) + NAME_MARGIN;
    this.figure.setProfession(top1.career);
    this.figure.refresh(userInfo2RoleSkinDatas(top1));
  }
  private draw(): void {
    if (BLCXMgr.ins().canDrawReward()) this.requestOnce(Net.NetMsg_BLCX_RewardDraw, undefined);
    else SN.AMTK('blcx_reward_out_of_time');
  }
}
