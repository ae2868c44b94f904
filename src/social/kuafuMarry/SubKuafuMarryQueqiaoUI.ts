/*
 * Runs the bridge phase for a couple: enrolment, submission of score, the rewards by score and the
 * top of the ranking. Event and scores are read from KuafuMarryMgr, the partners from RoleMgr and
 * MarryMgr, and prices and rewards from KuafuMarryCfg. A tap only sends a request; the numbers
 * change when the server pushes new user info, which redraws the page and asks for the ranking
 * again. The rewards are shown in pages, and this.page alone decides which ids the cells stand
 * for.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { openPanel } from '../../common/openPanel';
import { fillRole } from '../../common/rank/person';
import { askWhile, type Question } from '../../common/tip/confirm';
import { toCountDownTimeStr_DHMORHMS } from '../../common/timeTexts';
import { addParticleToGrp, removeParticleFromGrp } from '../../common/uiEffect';
import { getQualityBaseImg, getQualityImg } from '../../common/uiQuality';
import type { ItemCell } from '../../common/item/ItemCell';
import { sameId } from '../../engine/ids';
import { Activity_BgKuafuMarryScore } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI, Panel_KuafuMarryRankUI, Panel_KuafuMarryTaskUI } from '../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type Group,
  type Image,
  type Label,
  type Parts,
  type ProgressBar,
  type Scroller,
} from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { type Sale, sellWhile } from '../../shop/pay';
import { MarryMgr } from '../marry/MarryMgr';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr, Marry_Bridge } from './KuafuMarryMgr';
import { Submit_All, Submit_Gold } from './KuafuMarryMsgHdlr';
import { KuafuMarryBaseRankItem_IR } from './KuafuMarryRankUI';
import { type KuafuMarryRankRow, KuafuMarryUtil } from './KuafuMarryUtil';

const PER_PAGE = 5;
const SHOWN_RANKS = 3;
const READY_EFFECT = 'UI_114';
/** Width of the frame for which the effect was made. */
const EFFECT_WIDTH = 94;
const EMPTY_FRAME = '84tianjiakuang';

/** Couples enrol here and submit the score that they have gathered; score and place bring rewards. */
export class SubKuafuMarryQueqiaoUI extends PanelUILayer {
  readonly pskinName = 'subKuafuMarryQueqiaoUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_KUAFUMARRY_onCrossMarryActInfoNty];
  declare descBtn: Button;
  declare headImg1: Image;
  declare nameLabel1: Label;
  declare headImg2: Image;
  declare nameLabel2: Label;
  declare enrollBtn: Button;
  declare enrolledImg: Image;
  declare timeLabel: Label;
  declare surplusLabel: Label;
  declare curLabel: Label;
  declare totalLabel: Label;
  /** A link to how more points are gathered. */
  declare scoreSrcLabel: Label;
  declare goldGrp: Group;
  declare goldCostLabel: Label;
  declare submitBtn: Button;
  declare rewardCompList: Parts<ItemCell>;
  declare starImgList: Parts<Image>;
  declare progressBar: ProgressBar;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare rankScroller: Scroller;
  declare rewardBtn: Button;
  protected override readonly descKey = 'kuafumarry_desc1';
  private readonly ids = KuafuMarryCfg.ins().getScoreRewardIds();
  private readonly ranks = new ArrayCollection<KuafuMarryRankRow>();
  /** From 1. */
  private page = 1;

  /**
   * The ids on the current page. With 12 rewards, page 2 takes the indexes 5 to 9 and page 3 only
   * 10 and 11, so the result can be shorter than PER_PAGE.
   */
  private get pageIds(): readonly number[] {
    return this.ids.slice((this.page - 1) * PER_PAGE, this.page * PER_PAGE);
  }
  protected override initCommon(): void {
    this.initScore();
    this.initRewards();
    this.bindTap(this.enrollBtn, () => askWhile(this, () => this.enrolment()));
    this.bindPanel(this.rewardBtn, Panel_KuafuMarryRankUI);
    this.bindList(this.rankScroller, { dp: this.ranks, ir: KuafuMarryBaseRankItem_IR, irsn: 'kuafu_marry_rank_item01' });
    // Ranking and partners are not part of refresh, as both need a request to the server. They are
    // fetched once here and again when a message tells of a change.
    this.askRank();
    this.showPartners();
  }
  private initScore(): void {
    this.bindLink(this.scoreSrcLabel, () => openPanel(Panel_KuafuMarryTaskUI));
    this.bindTap(this.goldGrp, () => sellWhile(this, () => this.nextSubmission()));
    this.bindTap(this.submitBtn, () => askWhile(this, () => this.wholeSubmission()));
  }
  private initRewards(): void {
    [this.preBtn, this.nextBtn].forEach((arrow, i) => {
      this.addDotImg(arrow, -10);
      this.bindTap(arrow, () => {
        // The first arrow goes back and the second forward. The page is not checked here:
        // showRewards hides the arrow that would leave the range, and that keeps it valid.
        this.page += i ? 1 : -1;
        this.showRewards();
      });
    });
    this.rewardCompList.forEach((cell, i) => {
      this.addDotImg(cell);
      // The id is looked up at the tap, so a cell gives the reward of the page shown then, not of
      // the page at setup. Some cells have no gotImg, hence the optional call.
      for (const part of [cell.iconImg, cell.gotImg]) part?.aett(() => this.takeReward(this.pageIds[i]));
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_MARRY_MarryInfoNty, () => this.showPartners());
    // This push is not in redrawsOn, so the handler has to call refresh itself. It carries no
    // ranking, and a new score may have moved the couple, so that is asked for as well.
    this.addNetMsgHdlr(Net.NetMsg_KUAFUMARRY_onCrossMarryUserInfoNty, () => {
      this.refresh();
      this.askRank();
    });
  }

  protected override refresh(): void {
    const mgr = KuafuMarryMgr.ins();
    this.surplusLabel.text = String(mgr.getSurplusScore());
    this.curLabel.text = String(mgr.getCurScore());
    this.totalLabel.text = String(mgr.getTotalScore());
    // The price depends on how many submissions were already paid with gold. If there is none for
    // that count, the label stays empty.
    this.goldCostLabel.text = String(KuafuMarryCfg.ins().getSubmitGoldCost(mgr.getSubmitCount()) ?? '');
    this.enrollBtn.visible = !mgr.isEnrolled();
    this.enrolledImg.visible = mgr.isEnrolled();
    // The end time is 0 outside the bridge phase, which hides the label. It has to be set again on
    // each refresh, because the callback of the countdown hides it too.
    this.timeLabel.visible = mgr.getSubmitEndTime() > 0;
    this.countdown(
      this.timeLabel,
      () => mgr.getSubmitEndTime(),
      toCountDownTimeStr_DHMORHMS,
      () => (this.timeLabel.visible = false),
    );
    this.showRewards();
  }
  private askRank(): void {
    this.requestMsg(Net.NetMsg_KUAFUMARRY_VieMarryRank, undefined, (reply) => {
      this.ranks.source = KuafuMarryUtil.getRankDatas(reply, SHOWN_RANKS);
    });
  }
  /**
   * Shows the player at once, and the partner first with an empty frame and the name that is
   * known. The partner's picture has to wait for the reply of the server; without a partner, a
   * placeholder text stays.
   */
  private showPartners(): void {
    const role = RoleMgr.ins();
    const marriage = MarryMgr.ins();
    fillRole({ headImg: this.headImg1, nameLabel: this.nameLabel1 }, { name: role.getName(), career: role.getProfession() });
    this.headImg2.source = EMPTY_FRAME;
    this.nameLabel2.text = marriage.hasMate() ? marriage.getMateName() : SN.GS('kuafu_marry_your_companion');
    if (!marriage.hasMate()) return;
    this.requestMsg(Net.NetMsg_USERINFO_UserInfo, { id: marriage.getMateId() }, ({ info }) => {
      // The marriage may have changed while the request was under way. The ids are compared so
      // that a late reply does not show a former partner.
      if (info && sameId(info.id, marriage.getMateId())) fillRole({ headImg: this.headImg2, nameLabel: this.nameLabel2 }, info);
    });
  }

  private showRewards(): void {
    const ids = this.pageIds;
    const cfg = KuafuMarryCfg.ins();
    const mgr = KuafuMarryMgr.ins();
    this.rewardCompList.forEach((cell, i) => {
      cell.visible = i < ids.length;
      if (cell.visible) this.showReward(cell, ids[i]);
    });
    // Counts the rewards of this page that the highest score reaches; one without a score in the
    // config is never reached. The stars light up from the left by this count, which fits only if
    // the scores rise along the ids. Scores of 100, 200 and 300 with a highest of 250 give 2.
    const reached = ids.filter((id) => (cfg.getScore(id) ?? Infinity) <= mgr.getMaxScore()).length;
    this.starImgList.forEach((star, i) => {
      star.visible = i < ids.length;
      star.source = i < reached ? '358yuan01' : '358yuan02';
    });
    // The first star sits at the start of the bar, so a full page ends at 100 and a page of three
    // at 50. With two of those three reached the value is 25, half of the bar. A single reward
    // would give a maximum of 0, and 100 replaces that.
    this.progressBar.maximum = KuafuMarryUtil.starNum2Val(ids.length) || 100; // the last page may have fewer rewards
    this.progressBar.value = KuafuMarryUtil.starNum2Val(reached) ?? 0;
    this.preBtn.visible = this.page > 1;
    this.nextBtn.visible = this.page * PER_PAGE < this.ids.length;
    // An arrow gets a dot when a reward can be taken on any page on its side, not just the next
    // one. On page 2 the first arrow covers the indexes 0 to 4 and the second those from 10 on.
    const ready = (some: readonly number[]): boolean => some.some((id) => mgr.canDrawScoreReward(id));
    this.switchDotImg(this.preBtn, ready(this.ids.slice(0, (this.page - 1) * PER_PAGE)));
    this.switchDotImg(this.nextBtn, ready(this.ids.slice(this.page * PER_PAGE)));
  }
  private showReward(cell: ItemCell, id: number): void {
    const cfg = KuafuMarryCfg.ins();
    const mgr = KuafuMarryMgr.ins();
    const isReady = mgr.canDrawScoreReward(id);
    cell.iconImg.source = cfg.getScoreIconUrl(id);
    cell.baseImg.source = getQualityBaseImg(cfg.getScoreQuality(id));
    cell.bgImg.source = getQualityImg(cfg.getScoreQuality(id));
    cell.cntLabel.text = String(cfg.getScore(id) ?? '');
    if (cell.gotImg) cell.gotImg.visible = mgr.isDrawScoreReward(id);
    this.switchDotImg(cell, isReady);
    // The cell is drawn again on each refresh and page change. Without this the old effect would
    // remain on a reward that is not ready, or a second one would be laid over it.
    removeParticleFromGrp(cell, READY_EFFECT);
    if (!isReady) return;
    const effect = addParticleToGrp(cell, READY_EFFECT, 0, (cell.width - cell.height) / 2, READY_EFFECT);
    // Fits the effect to the frame of this cell: a frame 47 wide gives a scale of 0.5.
    effect.scaleX = effect.scaleY = cell.bgImg.width / EFFECT_WIDTH;
  }
  /**
   * A reward that is not reached yet or was already taken opens a preview of its contents instead;
   * only one that is ready is asked from the server.
   */
  private takeReward(id: number): void {
    const cfg = KuafuMarryCfg.ins();
    if (!KuafuMarryMgr.ins().canDrawScoreReward(id))
      return openPanel(Panel_FireworksGiftPreViewUI, { rewardData: cfg.getScoreReward(id), tipsTxt: cfg.getScoreDesc(id) });
    this.requestOnce(Net.NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_BgKuafuMarryScore, cfgId: id });
  }

  /**
   * Builds the offer from the current count, so after a submission the next call has the next
   * price and score. Outside the bridge phase it returns nothing, and checkFirstState has told the
   * player why.
   */
  private nextSubmission(): Sale | void {
    if (!KuafuMarryUtil.checkFirstState()) return;
    const cfg = KuafuMarryCfg.ins();
    const made = KuafuMarryMgr.ins().getSubmitCount();
    const price = cfg.getSubmitGoldCost(made);
    const ask = StrUtil.ins().getParamStr('kuafu_marry_submit_score_by_gold', price ?? '', cfg.getSubmitScore(made));
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_KUAFUMARRY_CommitScore, { type: Submit_Gold }) };
  }
  private wholeSubmission(): Question | void {
    if (!KuafuMarryUtil.checkFirstState()) return;
    const msg = SN.GS('kuafu_marry_submit_all_score').replace('PARAM', String(KuafuMarryMgr.ins().getSurplusScore()));
    return { msg, confirmFunc: () => this.requestOnce(Net.NetMsg_KUAFUMARRY_CommitScore, { type: Submit_All }) };
  }
  /**
   * Needs the bridge phase and a partner, and each refusal has its own text. The phase is compared
   * here instead of through checkFirstState, whose message is not about enrolling.
   */
  private enrolment(): Question | void {
    if (KuafuMarryMgr.ins().getState() !== Marry_Bridge) return SN.AMTK('kuafu_marry_can_not_enroll');
    if (!MarryMgr.ins().hasMate()) return SN.AMTK('kuafu_marry_enroll_tip');
    const msg = SN.GS('kuafu_marry_enroll_can_not_divorce_tip');
    return { msg, confirmFunc: () => this.requestOnce(Net.NetMsg_KUAFUMARRY_CrossMarryEnroll, undefined) };
  }
}
