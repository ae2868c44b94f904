/*
 * Shows how many team waves are won out of those needed at the role's level, and the reward for
 * them. Starting and drawing are requests to the server. Its push updates LilianTeamMgr and
 * redraws the panel, so the button state follows the server and not the tap.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { showClaim } from '../../common/claim/showClaim';
import { standOwnFigure } from '../../common/model/ownFigure';
import { rewardStrip } from '../../common/item/rewardStrip';
import { Badge } from '../../ids/badges';
import { Item_Exp } from '../../ids/moneyItems';
import { NetMsg_LILIAN_onTeamInfoNty, NetMsg_LILIAN_TeamReward, NetMsg_LILIAN_TeamWave } from '../../ids/netMessages';
import type { Button, Group, Image, Label, ProgressBar, Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { isTeamRewardReady } from './lilianReady';
import { LilianTeamCfg } from './LilianTeamCfg';
import { LilianTeamMgr } from './waves';

/** Waves that are fought with others, for one reward a day. */
export class SubLilianTeamUI extends PanelUILayer {
  readonly pskinName = 'subLilianTeamUISkin';
  protected override readonly redrawsOn = [NetMsg_LILIAN_onTeamInfoNty];
  declare mcGrp: Group;
  declare waveLabel: Label;
  declare waveBar: ProgressBar;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare startBtn: Button;

  protected override initCommon(): void {
    standOwnFigure(this.mcGrp)();
    this.bindTap(this.startBtn, () => this.requestMsg(NetMsg_LILIAN_TeamWave, undefined));
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_LILIAN_TeamReward, undefined));
  }
  protected override regDots(): void {
    this.regDot(Badge.LilianTeamDraw, this.drawBtn);
  }
  protected override refresh(): void {
    const cfg = LilianTeamCfg.ins();
    const lv = RoleMgr.ins().getLv();
    const wave = LilianTeamMgr.ins().getWave();
    // A level without a row needs 0 waves: the label then ends in /0, and the bar below gets a
    // maximum of 1 instead of 0.
    const need = cfg.getRing(lv) ?? 0;
    this.waveLabel.text = `${wave}/${need}`;
    this.waveBar.maximum = need || 1;
    this.waveBar.value = wave;
    // Experience has a column of its own in the table, so it is put in front as an item to share
    // the strip with the rest.
    rewardStrip(this.rewardScroller, [[Item_Exp, cfg.getExpByLv(lv)], ...cfg.getReward(lv)], { irsn: 'reward_item04', gap: 8 });
    // Whether the reward was drawn is asked first, so that a drawn reward shows as taken whatever
    // isTeamRewardReady says.
    const state = LilianTeamMgr.ins().hasRewardDraw() ? 'taken' : isTeamRewardReady() ? 'ready' : 'locked';
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg }, state);
  }
}
