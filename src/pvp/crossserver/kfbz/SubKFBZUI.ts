/*
 * Draws the season's tab from the state in KfbzMgr and sends the player's requests. refresh
 * repaints enrolment, bracket and round, while update_1s keeps the countdowns moving between
 * redraws and runs the automatic match. A tapped match and an automatic one pass different checks
 * but end in the same match(), whose refusal switches the automation off. Whether the automation
 * is on is kept in the static KfbzMgr.isAutoChallenge, so it outlives this panel; the countdown to
 * the next match is kept here.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { fillWords } from '../../../common/fillMarkup';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { openPanel } from '../../../common/openPanel';
import { serverName } from '../../../common/rank/person';
import { toTimeHMS } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { GlobalUtil } from '../../../common/GlobalUtil';
import * as UIUtil from '../../../common/UIUtil';
import { sameId } from '../../../engine/ids';
import * as Net from '../../../ids/netMessages';
import { Panel_KfbzMatchUI, Panel_KfbzRankRewardUI, Panel_Shop } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopTab_KFBZ } from '../../../shop/base/playShopTabs';
import { payGold } from '../../../shop/pay';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import type { CupBracketCell } from '../bracket/CupBracketCell';
import { markOf } from '../bracket/cupMarks';
import { roundText } from '../bracket/roundText';
import { KfbzBetUI } from './KfbzBetUI';
import { KfbzCfg } from './KfbzCfg';
import { KfbzMgr } from './KfbzMgr';
import { KfbzUtil } from './KfbzUtil';

/** Seconds between two automatic matches. */
const DEF_TICK = 5;
/** How many battle times may be bought a day. */
const Privilege_BattleTimes = 28;
/** The overlord's title stands over his head. */
const FIGURE_SCALE = 0.8;
const TIMES_COLORS = { some: '0b9f00', none: 'ff0000' };
/**
 * Server time in seconds, the unit in which the recovery time is kept too, so the two can be
 * subtracted directly.
 */
const now = (): number => NetTimer.ins().getServerTime();
/** The end of the day, and with it of the enrolment. */
const endOfDay = (): number => NetTimer.ins().getNextDateServerTime();

/** The season of the overlord, in the arena hall: enrolment, the sea battle, the bracket with its bets, and the worship of the winner. */
export class SubKFBZUI extends PanelUILayer {
  readonly pskinName = 'subKFBZUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_KFBZ_onKfbzInfoNty,
    Net.NetMsg_KFBZ_onCrossOverlordEliminationGameNty,
    Net.NetMsg_KFBZ_onCrossOverlordWinnerInfoNty,
  ];
  /** The phases of a season. */
  declare stateDescLabelList: Parts<Label>;
  declare rewardBtn: Button;
  declare shopBtn: Button;
  /** The same buttons once more, in skins that have them beside the bracket too. */
  declare rewardBtn2?: Button;
  declare shopBtn2?: Button;
  declare descBtn: Button;
  declare stateLabel: Label;
  declare prepareGrp: Group;
  declare enrollBtn: Button;
  declare endTimeLabel: Label;
  declare enrollImg: Image;
  declare startGrp: Group;
  declare timesLabel: Label;
  declare recoveryLabel: Label;
  declare addBtn: Button;
  declare matchBtn: Button;
  declare autoCheck: CheckBox;
  declare notEnrollLabel: Label;
  declare stopImg: Image;
  declare mcGrp: Group;
  declare bzTitleImg: Image;
  declare nameBgImg: Image;
  declare nameLabel: Label;
  /** Shown in place of an overlord. */
  declare noBzImg: Image;
  declare worshipBtn: Button;
  declare worshipScroller: Scroller;
  declare roundGrp: Group;
  declare stageLabel: Label;
  declare roundLabel: Label;
  declare bracketComp: CupBracketCell;
  protected override readonly descKey = 'arena_kfbz_desc';
  /**
   * One figure for the life of the panel: initCommon puts it into mcGrp, and later redraws change
   * just its looks.
   */
  private readonly figure = new McCompGrp();
  /** Seconds until the next automatic match. */
  private tick = DEF_TICK;
  /**
   * Set by the tick box of the purchase question. It lives in this object alone, so a new panel
   * asks again.
   */
  private noTipAgain = false;

  private get mgr(): KfbzMgr {
    return KfbzMgr.ins();
  }

  protected override initCommon(): void {
    this.stateDescLabelList.forEach((label, i) => (label.text = SN.GS(`kfbz_stateDescLabel${i + 1}`)));
    // The second pair is undefined in skins without it, and bindPanel is handed that undefined as
    // it is.
    for (const button of [this.rewardBtn, this.rewardBtn2]) this.bindPanel(button, Panel_KfbzRankRewardUI);
    for (const button of [this.shopBtn, this.shopBtn2]) this.bindPanel(button, Panel_Shop, { tabType: ShopTab_KFBZ });
    this.bindTap(this.worshipBtn, () => this.requestOnce(Net.NetMsg_KFBZ_Worship, undefined, () => this.refreshBtnState()));
    this.bindTap(this.enrollBtn, () => this.requestOnce(Net.NetMsg_KFBZ_SignUp, undefined, () => this.refreshBtnState()));
    this.bindTap(this.matchBtn, () => this.reqMatch());
    this.bindTap(this.addBtn, () => askWhile(this, () => this.timesOffer()));
    // The box takes over the kept choice before its listener is bound, so restoring it can't run
    // onAutoCheckTab and its tips.
    this.autoCheck.selected = KfbzMgr.isAutoChallenge;
    this.autoCheck.on(Ev_Change, () => this.onAutoCheckTab());
    this.refreshTickLabel();
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
    this.initEliminationGrp();
  }
  /**
   * The bracket is handed functions rather than values, so it reads the games and marks of the
   * moment whenever it redraws.
   */
  private initEliminationGrp(): void {
    this.bracketComp.start({
      owner: 'SubKFBZUI',
      games: () => this.mgr.games,
      mark: (resultIdx) => markOf(this.mgr, resultIdx),
      open: KfbzBetUI.doOpen,
    });
  }
  /**
   * The dots must be on their buttons before refreshBtnState runs, since that is what switches
   * them on or off.
   */
  protected override regDots(): void {
    this.addDotImg(this.worshipBtn);
    this.addDotImg(this.enrollBtn);
    this.refreshBtnState();
  }

  protected override refresh(): void {
    this.refreshEnrollGrp();
    this.bracketComp.refresh();
    this.refreshRoundLabel();
  }
  private refreshEnrollGrp(): void {
    // While a game is being watched the flag stays as it is, so a redraw in the middle of a replay
    // doesn't change it.
    if (!this.mgr.isWatching()) this.mgr.setShowResult(true); // a push can come before the replay
    this.refreshEnrollBzInfoGrp();
    this.refreshBtnState();
    this.refreshTimesLabel();
    this.refreshEndTimeLabel();
  }
  private refreshEnrollBzInfoGrp(): void {
    const overlord = this.mgr.getBzInfo();
    for (const part of [this.worshipBtn, this.nameBgImg, this.nameLabel, this.bzTitleImg, this.mcGrp]) part.visible = !!overlord;
    this.noBzImg.visible = !overlord;
    // Without an overlord there is no name or career to read, so the redraw ends once the parts
    // are hidden.
    if (!overlord) return;
    this.nameLabel.text = serverName(overlord.name, overlord.id);
    this.bzTitleImg.source = KfbzUtil.isInGiveFinalReward1() ? '303benjiebazhu' : '303shangjiebazhu';
    this.figure.setProfession(overlord.career);
    this.figure.refresh(this.mgr.getBzInfoDatas());
  }
  /**
   * Exactly one of the five parts is visible after this. Enrolment wins over the sea battle: in
   * state 20 with the enrolment time still running, a role that hasn't enrolled sees prepareGrp
   * and not notEnrollLabel. A new phase has to keep the conditions exclusive.
   */
  private refreshBtnState(): void {
    this.refreshWorshipBtn();
    const isKnown = this.mgr.getState() > 0;
    const isEnrolled = this.mgr.hasEnroll();
    // isCanEnroll can be true by the enrolment time alone, so without isKnown a tab in state 0
    // would offer enrolment before the server has told the state.
    const canEnroll = isKnown && KfbzUtil.isCanEnroll();
    const isSeaBattle = KfbzUtil.isInSeaBattleState();
    if (!isKnown) console.warn('SubKFBZUI：', '活动State呈现未知状态');
    this.prepareGrp.visible = canEnroll && !isEnrolled;
    this.enrollImg.visible = canEnroll && isEnrolled;
    this.startGrp.visible = !canEnroll && isSeaBattle && isEnrolled;
    this.notEnrollLabel.visible = !canEnroll && isSeaBattle && !isEnrolled;
    this.stopImg.visible = !canEnroll && !isSeaBattle;
    this.switchDotImg(this.enrollBtn, this.prepareGrp.visible);
    this.stateLabel.text = canEnroll ? SN.GS('kfbz_sign_intime') : isSeaBattle ? SN.GS('kfbz_yuxuan_intime') : '';
  }
  /** The overlord likes himself; the others worship him. */
  private refreshWorshipBtn(): void {
    // 0 stands in for the id of a missing overlord, so the button falls back to the worship label.
    const isOwn = sameId(this.mgr.getBzInfo()?.id ?? 0, RoleMgr.ins().getRoleId());
    const canWorship = this.mgr.isCanMobai();
    this.worshipBtn.label = SN.GS(isOwn ? '点 赞' : '膜 拜');
    this.worshipBtn.enabled = canWorship;
    // Reads the visibility that refreshEnrollBzInfoGrp has set, which is why refreshEnrollGrp
    // calls that one first. A hidden button must not light a dot.
    this.switchDotImg(this.worshipBtn, canWorship && this.worshipBtn.visible);
    rewardStrip(this.worshipScroller, isOwn ? KfbzCfg.ins().getDianZanReward() : KfbzCfg.ins().getMobaiReward(), { irsn: 'reward_item19', gap: 10 });
  }

  /** A battle time comes back after a while; the client counts it by itself. */
  private refreshTimesLabel(): void {
    // Ties a tap to the price it was meant for. Once three are bought the next costs 50 instead of
    // 20, and a quick second tap must not count as a yes to the new price. It has to be renewed
    // whenever the price may have changed, so the answer to a purchase comes through here.
    tapMeans(this.addBtn, this.nextCost);
    const max = KfbzCfg.ins().getMaxPowetCount();
    const times = this.mgr.getBattleTimes();
    const next = this.mgr.getBattleRecoveryTick();
    this.recoveryLabel.text = times < max ? SN.GS('kfbz_power_cd_text').replace('PARAM1', toTimeHMS(next - now())) : '';
    this.timesLabel.htmlText = UIUtil.fontTag(times < 1 ? TIMES_COLORS.none : TIMES_COLORS.some, `${times}/${max}`);
    // At most one time is added per call, and the next wait is counted from now, not from the
    // moment that was due. With 2 of 5 and a time due 500 seconds ago, the count becomes 3 and a
    // full wait begins. At the maximum nothing is added.
    if (times >= max || now() < next) return;
    this.mgr.setBattleRecoveryTick(now() + GlobalUtil.ins().getValue('kfbz_power_cd_time'));
    this.mgr.setBattleTimes(times + 1);
  }
  private refreshEndTimeLabel(): void {
    this.endTimeLabel.text = toTimeHMS(endOfDay() - now());
  }
  private refreshRoundLabel(): void {
    const state = this.mgr.getState();
    this.roundGrp.visible = KfbzUtil.isInEliminationGame();
    // In a battle the second state serves as the number of the game: 2 gives the text of game 2,
    // while a value outside 1 to 3 gives an empty string, and the line below falls back to the bet
    // or battle text.
    const game = this.mgr.isInBattle() ? KfbzUtil.getGameSessionResultContent(this.mgr.getSecondState()) : '';
    this.stageLabel.text = `${KfbzUtil.getKfbzTitleStr(state)}  ${game || KfbzUtil.getKfbzStateStr(state)}`;
    // A state whose matches take no bets has no bet text, so the round's own text takes its place.
    this.roundLabel.htmlText = KfbzUtil.getKfbzBetTimeStr(state) || roundText(this.mgr, KfbzUtil.getGameSessionContent);
  }

  /**
   * Redraws just what counts down in the present phase. State_Elimination belongs both to the sea
   * battle's range and to the elimination's; the first branch takes it.
   */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (KfbzUtil.isInNotOpenState()) return;
    if (KfbzUtil.isInSeaBattleState()) this.refreshTimesLabel();
    else if (!KfbzUtil.isCanEnroll()) this.refreshRoundLabel();
    else if (!this.mgr.hasEnroll()) this.refreshEndTimeLabel();
    // The automatic flag can be left over from an earlier season, so enrolment is checked again
    // here. A panel that isn't shown seeks no matches.
    if (KfbzUtil.isInSeaBattleState() && this.mgr.hasEnroll() && KfbzMgr.isAutoChallenge && this.shown) this.autoChallenge(dt);
  }
  /**
   * Steps of one second take tick from 5 to 0, and the fifth seeks a match. If a fight outlasts
   * the next five, tick rests at 0 and the first step after the fight seeks the next match at
   * once.
   */
  private autoChallenge(dt: number): void {
    if (this.tick > 0) this.tick -= dt;
    this.refreshTickLabel();
    if (this.tick > 0 || this.mgr.isChallenge()) return;
    this.tick = DEF_TICK;
    this.onChallenge();
  }
  /**
   * A failed check ends the automation instead of leaving it to try again every five seconds.
   */
  private onChallenge(): void {
    if (BattleUtil.checkCanBattle() && this.mgr.getBattleTimes() >= 1 && BattleUtil.checkNotInTeam()) this.match();
    else this.stopAutoChallenge();
  }
  /**
   * The flag and the box change together, and the countdown goes back to 5 so that a later start
   * waits its full time.
   */
  private stopAutoChallenge(): void {
    this.autoCheck.selected = KfbzMgr.isAutoChallenge = false;
    this.tick = DEF_TICK;
    this.refreshTickLabel();
  }
  private refreshTickLabel(): void {
    // Rounds up and stops at 0: 4.2 reads as 5, and a long step that takes tick below 0 reads as
    // 0.
    this.autoCheck.label = SN.GS('zidongpipei') + (KfbzMgr.isAutoChallenge ? `(${Math.max(Math.ceil(this.tick), 0)})` : '');
  }
  /**
   * The box is already ticked when this runs, so a refusal has to untick it through
   * stopAutoChallenge. Both conditions are tested before returning, so a player who lacks both
   * gets both tips.
   */
  private onAutoCheckTab(): void {
    if (!this.autoCheck.selected) return this.stopAutoChallenge();
    const hasTimes = this.mgr.getBattleTimes() >= 1;
    const hasEnrolled = this.mgr.hasEnroll();
    if (!hasTimes) SN.AMTK('shop_lave_count_not_enough');
    if (!hasEnrolled) SN.AMTK('kfbz_you_no_sign_up');
    if (!hasTimes || !hasEnrolled) return this.stopAutoChallenge();
    KfbzMgr.isAutoChallenge = true;
    this.refreshTickLabel();
  }

  /**
   * The tapped way to a match. Missing enrolment or battle times bring a tip and leave the
   * automation alone, whereas onChallenge stops it.
   */
  private reqMatch(): void {
    if (this.mgr.isChallenge()) return;
    if (!BattleUtil.checkCanBattle()) return this.stopAutoChallenge();
    if (!this.mgr.hasEnroll()) return SN.AMTK('kfbz_you_no_sign_up');
    if (this.mgr.getBattleTimes() < 1) return SN.AMTK('kfbz_power_no_enought');
    if (BattleUtil.checkNotInTeam()) this.match();
    else this.stopAutoChallenge();
  }
  /**
   * A refusal stops the automation even after a tapped match; otherwise the same request would go
   * out again when the countdown ends.
   */
  private match(): void {
    this.requestMsg(
      Net.NetMsg_KFBZ_Match,
      undefined,
      ({ opponent }) => openPanel(Panel_KfbzMatchUI, { opponent }),
      () => this.stopAutoChallenge(),
    );
  }

  /** Of one more battle, in gold; 0 where none is sold. */
  private get nextCost(): number {
    // The price belongs to the purchase to come: with 3 bought, the row of the 4th is read.
    return KfbzCfg.ins().getNowBuyCost(this.mgr.getBoughtBattleTimes() + 1);
  }
  /**
   * Returns a question to ask, or nothing where the tap is already dealt with: by a tip when none
   * is sold, or by paying at once when the player wants no more questions.
   */
  private timesOffer(): Question | void {
    const cost = this.nextCost;
    if (!cost) return SN.AMTK('vip_no_buy_cnt'); // none is sold that often
    // Keeps the price read above, so what is paid is what the question named, even if the count of
    // purchases changes while it is open.
    const confirmFunc = (): void => payGold(cost, () => this.requestOnce(Net.NetMsg_KFBZ_AddTimes, undefined, () => this.refreshTimesLabel()));
    if (this.noTipAgain) return confirmFunc();
    const values = { GOLD: cost, REMAINDER: `${this.mgr.getBoughtBattleTimes()}/${VipUtil.getPrivilegeParam(Privilege_BattleTimes)}` };
    return { msg: fillWords(SN.GS('kfbz_power_buy_tip'), values), confirmFunc, noTipFunc: (ticked) => (this.noTipAgain = ticked) };
  }
}
