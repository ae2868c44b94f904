/*
 * Shows the own camp's name and score, and lists the camps by place with what each place wins.
 * Opening draws the camps XianmoMgr already holds, if any, then asks for the ranking. The callback
 * ignores the reply and reads the manager again, so the message handler must have stored the
 * scores there first. Each row carries camp, place and score, from which its renderer draws
 * itself.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { paintPlace } from '../../../common/rank/place';
import { NetMsg_XIANMO_FairyDevilFightRankData } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { XianmoCfg } from './XianmoCfg';
import { XianmoMgr } from './XianmoMgr';
import { XianmoUtil } from './XianmoUtil';

interface Camp {
  id: number;
  rank: number;
  score: number;
}

/** What the leading camp wins, and the other one. */
export class SubXianmoCampRewardUI extends PanelUILayer {
  readonly pskinName = 'subXianmoCampRewardUISkin';
  declare campScroller: Scroller;
  declare selfCampLabel: Label;
  declare selfScoreLabel: Label;
  private readonly camps = new ArrayCollection<Camp>();

  protected override initCommon(): void {
    this.bindList(this.campScroller, { dp: this.camps, ir: XianmoCampRewardItem_IR, irsn: 'xianmo_rank_item03' });
    this.selfCampLabel.text = SN.GS(XianmoUtil.getCampStr(XianmoMgr.ins().getCampId()));
    this.selfScoreLabel.text = '';
    if (XianmoMgr.ins().getCampInfos().length) this.showCamps(); // as they stood when last asked for
    this.requestMsg(NetMsg_XIANMO_FairyDevilFightRankData, undefined, () => this.showCamps());
  }
  private showCamps(): void {
    const mgr = XianmoMgr.ins();
    this.selfScoreLabel.text = String(mgr.getCampScore(mgr.getCampId()));
    // The place is simply the index plus one, which holds only because setCampInfos keeps the
    // camps sorted by falling score. With 30 points for camp 1 and 50 for camp 2, camp 2 gets rank
    // 1 and camp 1 rank 2.
    this.camps.source = mgr.getCampInfos().map(({ ck: id, cv: score }, i) => ({ id, rank: i + 1, score }));
  }
}

export class XianmoCampRewardItem_IR extends ItemRenderer<Camp> {
  declare bgImg: Image;
  declare campImg: Image;
  declare scoreLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { id, rank, score } = this.data;
    paintPlace({ bgImg: this.bgImg }, rank);
    this.campImg.source = XianmoUtil.getCampImgStr(id);
    this.scoreLabel.text = String(score);
    showRankReward(this.rewardScroller, XianmoCfg.ins().getCampRankReward(rank));
  }
}
