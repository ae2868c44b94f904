/*
 * Draws the tournament page from state that TXDYMgr, TXDYUtil and RankMgr hold; the page itself
 * keeps only the champion's figure. Opening it binds the buttons, starts the bracket cell and
 * sends the requests for shop, ranks, games and champion. Answers and pushes change the managers
 * first, and the refresh methods then read them again, so each part can be redrawn on its own and
 * in any order. The line with the round is also redrawn every second.
 */
import { FuncCfg } from '../../../app/FuncCfg';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { serverName } from '../../../common/rank/person';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import { AuxJinglingCfg } from '../../../growth/aux1/AuxJinglingCfg';
import { Activity_KuafuTXDY } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_TXDY } from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import { Panel_Shop } from '../../../ids/panels';
import { Shop_TXDY } from '../../../ids/shops';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { ShopTab_TXDY } from '../../../shop/base/playShopTabs';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { RankMgr } from '../../../social/rank/RankMgr';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import type { ArenaData } from '../../arena/ArenaUI';
import type { CupBracketCell } from '../bracket/CupBracketCell';
import { isDecided } from '../bracket/CupGames';
import { markOf } from '../bracket/cupMarks';
import { FINAL_RESULTIDX } from '../bracket/cupMatches';
import { roundText } from '../bracket/roundText';
import { TXDYBetUI } from './TXDYBetUI';
import { TXDYMgr } from './TXDYMgr';
import { TXDYUtil } from './TXDYUtil';

/** The tournament of all servers, in the arena hall: enrolment, the champion, and the bracket with its bets. */
export class SubTXDYUI extends PanelUILayer<ArenaData | void> {
  readonly pskinName = 'subTXDYUISkin';
  /**
   * The info push is not listed here because its handler in regNetMsgHdlrs calls refresh itself
   * and may ask for the champion too.
   */
  protected override readonly redrawsOn = [Net.NetMsg_TXDY_onTXDYBetRoleInfoNty, Net.NetMsg_TXDY_onTXDYEliminationGameNty];
  declare shopBtn: Button;
  declare descBtn: Button;
  declare enrollBtn: Button;
  declare enrollImg: Image;
  /** Tells a player who is not strong enough what the tournament asks for. */
  declare fcCondLabel: Label;
  declare condLabel: Label;
  declare rewardScroller: Scroller;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare recordGrp: Group;
  declare headImgList: Parts<Image, 2>;
  declare recordLabel: Label;
  declare bracketComp: CupBracketCell;
  declare roundGrp: Group;
  declare stageLabel: Label;
  declare roundLabel: Label;
  protected override readonly descKey = 'txdy_desc';
  private readonly figure = new McCompGrp();

  /**
   * Looked up on each use, because the manager is kept per login and not for the whole run of the
   * program.
   */
  private get mgr(): TXDYMgr {
    return TXDYMgr.ins();
  }

  protected override initCommon(): void {
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_TXDY });
    this.initEnrollGrp();
    this.bracketComp.start({
      owner: 'SubTXDYUI',
      // A function rather than the games themselves, so the cell reads what the manager holds at
      // that moment; the games are only requested further down.
      games: () => this.mgr.games,
      mark: (resultIdx) => markOf(this.mgr, resultIdx),
      open: TXDYBetUI.doOpen,
    });
    ShopUtil.reqDataAndCallback(Shop_TXDY);
    RankMgr.ins().reqRoleFcRankInfo();
    this.requestMsg(Net.NetMsg_TXDY_TXDYEliminationGame, undefined);
    this.askChampion();
    // An index of 0 stands for no match. A player who comes back from a watched game brings the
    // index of its match, and its bets then open over this page after a delay.
    const resultIdx = this.data?.resultIdx ?? 0;
    if (resultIdx) this.after(1, () => TXDYBetUI.doOpen(resultIdx));
  }
  private initEnrollGrp(): void {
    this.bindTap(this.enrollBtn, () => this.requestOnce(Net.NetMsg_TXDY_TXDYEnroll, undefined, () => this.refreshEnrollBtn()));
    this.bindLink(this.recordLabel, () => TXDYBetUI.doOpen(FINAL_RESULTIDX));
    this.figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI2, AuxJinglingCfg.JINGLING_OFFSET_Y_UI2);
    this.figure.standIn(this.mcGrp);
    this.condLabel.text = SN.GS('txdy_enroll_cond').replace('LV', String(FuncCfg.ins().getOpenLv(Func_TXDY)));
    // The number comes from the same constant that TXDYUtil.isStrong compares with, so the text
    // and the rule can't drift apart.
    this.fcCondLabel.text = SN.GS('txdy_enroll_fc_cond').replace('NUM', String(TXDYMgr.FC_RANK_COND));
    // Hidden until champion data is there, since refreshChampionInfo returns early without it and
    // would leave the group as the skin shows it.
    this.recordGrp.visible = false;
    rewardStrip(this.rewardScroller, PlayActivityCfg.ins().getReward(Activity_KuafuTXDY), { irsn: 'reward_item19', gap: 16 });
  }
  private askChampion(): void {
    this.requestMsg(Net.NetMsg_TXDY_TXDYChampionInfo, undefined, () => this.refreshChampionInfo());
  }
  protected override regDots(): void {
    this.regDot(Badge.TXDYEnroll, this.enrollBtn);
    this.regDot(ShopUtil.shopId2DotType(Shop_TXDY), this.shopBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TXDY_onTXDYInfoNty, () => {
      this.refresh();
      // No push carries the champion, so the page has to ask again once the tournament has reached
      // its rewarded state.
      if (TXDYUtil.isInGiveFinalReward1()) this.askChampion();
    });
    // isStrong depends on the role's own rank, which is requested when the page opens; the button
    // can only be right after that answer.
    this.addNetMsgHdlr(Net.NetMsg_RANK_GetRankInfo, () => this.refreshEnrollBtn());
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshRoundLabel();
  }

  protected override refresh(): void {
    this.refreshEnrollBtn();
    this.refreshChampionInfo();
    this.recordLabel.visible = isDecided(this.mgr.getEGResultInfo(FINAL_RESULTIDX)); // before that there is nothing to see again
    this.bracketComp.refresh();
    this.refreshRoundLabel();
  }
  private refreshEnrollBtn(): void {
    const isOver = TXDYUtil.isInGiveFinalReward1();
    const isStrong = TXDYUtil.isStrong();
    // While the tournament is not open, the enrolment flag doesn't count, so a strong role sees
    // the button and not the enrolled image.
    const hasEnrolled = this.mgr.hasEnroll() && !TXDYUtil.isInNotOpenState();
    // At most one of the three shows, and none once the tournament is over. With the limit of 100,
    // a role at place 100 gets the button or the enrolled image, while place 101, or 0 for no
    // place, gets the condition text.
    this.fcCondLabel.visible = !isOver && !isStrong;
    this.enrollImg.visible = !isOver && isStrong && hasEnrolled;
    this.enrollBtn.visible = !isOver && isStrong && !hasEnrolled;
  }
  private refreshChampionInfo(): void {
    const info = this.mgr.getChampionInfo();
    if (!info) return;
    // A missing user, or an id that converts to 0, counts as no champion; the name then falls back
    // to a fixed text and the figure is cleared.
    const champion = Number(info.userInfo1?.id) ? info.userInfo1 : null;
    const finalist = champion && info.userInfo2;
    this.nameLabel.text = champion ? serverName(champion.name, champion.id) : SN.GS('zanwu');
    this.recordGrp.visible = !!finalist;
    if (!champion) return this.figure.clear();
    this.figure.setProfession(champion.career);
    this.figure.refresh(userInfo2RoleSkinDatas(champion));
    this.headImgList.forEach((image, i) => {
      // Index 0 is the champion and index 1 the finalist. Without a finalist the second picture
      // keeps its old source, which isn't seen because recordGrp is hidden.
      const one = i ? finalist : champion;
      if (one) image.source = RoleCfg.ins().getHeadUrlByProfession(one.career);
    });
  }
  private refreshRoundLabel(): void {
    const isOn = TXDYUtil.isInEliminationGame();
    // During enrolment the line shows only while time is left until the next state, which is why
    // the tick each second has to check it again.
    const isSoon = TXDYUtil.isInEnrollState() && this.mgr.getNextStateTick() > 0;
    this.roundGrp.visible = isOn || isSoon;
    this.stageLabel.text = isOn ? TXDYUtil.getTxdyStateStr(this.mgr.getState()) : '';
    this.roundLabel.htmlText = this.roundGrp.visible ? roundText(this.mgr) : '';
  }
}
