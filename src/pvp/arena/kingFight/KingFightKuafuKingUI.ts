/*
 * Shows last week's winner with his figure, his name with the server and the Sunday on which he
 * was chosen, and lets the role worship him once. What it draws comes from KingFightMgr, which the
 * worship push fills; that same push redraws the panel, so a king who arrives late still appears.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { serverName } from '../../../common/rank/person';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { KingFightCfg } from './KingFightCfg';
import { KingFightMgr } from './KingFightMgr';
import { KingFightUtil } from './KingFightUtil';

const FIGURE_SCALE = 1.4;

/** Who won the king fight on all servers; worshipping him brings a reward. */
export class KingFightKuafuKingUI extends PanelUILayer {
  readonly pskinName = 'kingFightKuafuKingUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_KINGFIGHT_KingFightWorshipNty];
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare tipLabel: Label;
  declare nothingLabel: Label;
  declare rewardScroller: Scroller;
  declare worshipBtn: Button;
  declare doneImg: Image;
  private readonly figure = new McCompGrp();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
    rewardStrip(this.rewardScroller, KingFightCfg.ins().getWorshipReward(1), { irsn: 'reward_item19', gap: 5, centre: [3, 84, 0] });
    // The reply itself carries no worship state here; the flag changes with the push. This
    // callback therefore shows whatever the manager holds by then, and the push redraws the panel
    // anyway.
    this.bindTap(this.worshipBtn, () => this.requestOnce(Net.NetMsg_KINGFIGHT_KingFightWorship, undefined, () => this.refreshVisible()));
  }
  protected override refresh(): void {
    this.refreshVisible();
    const king = KingFightMgr.ins().getKuafuKingInfo();
    // Without a king the figure and the texts keep their old content, which does no harm because
    // refreshVisible has just hidden them.
    if (!king) return;
    this.figure.setProfession(king.career);
    this.figure.refresh(userInfo2RoleSkinDatas(king));
    this.nameLabel.text = serverName(king.name, king.id);
    this.tipLabel.htmlText = KingFightUtil.getSundayTimeStr();
  }
  /**
   * Button and done mark exclude each other: with a king exactly one of them shows, without a king
   * neither does.
   */
  private refreshVisible(): void {
    const hasKing = !!KingFightMgr.ins().getKuafuKingInfo();
    const isWorship = KingFightMgr.ins().getIsWorship();
    this.nothingLabel.visible = !hasKing;
    this.mcGrp.visible = this.tipLabel.visible = this.nameLabel.visible = hasKing;
    this.worshipBtn.visible = hasKing && !isWorship;
    this.doneImg.visible = hasKing && isWorship;
  }
}
