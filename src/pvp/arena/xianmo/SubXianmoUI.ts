/*
 * Shows the role's camp, the scores of both camps and the heroes of the last round, and lets the
 * player seek a match or buy more challenges. The matching itself lies in MatchContestUI, which is
 * steered by the contest record; its functions read XianmoMgr. The message handlers write that
 * manager, and the refresh methods copy it into the labels and lists. Camp scores arrive only with
 * the ranking request, so they are asked for when the tab is entered.
 */
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { fillRole, serverName } from '../../../common/rank/person';
import { FightType_LateStart68 } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_XianmoRankUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import type { UserInfo } from '../../../role/UserInfo';
import { type Sale, sellWhile } from '../../../shop/pay';
import { type MatchContest, MatchContestUI } from '../MatchContestUI';
import { XianmoCfg } from './XianmoCfg';
import { XianmoMgr } from './XianmoMgr';
import { XianmoUtil } from './XianmoUtil';

/** The fight of the two camps: whoever wins earns points for the own one. */
export class SubXianmoUI extends MatchContestUI {
  readonly pskinName = 'subXianmoUISkin';
  declare campImg: Image;
  declare campNameLabel: Label;
  declare scoreLabelList: Parts<Label, 2>;
  declare winScroller: Scroller;
  declare failScroller: Scroller;
  declare heroScroller: Scroller;
  declare noHeroLabel: Label;
  declare rankBtn: Button;
  private readonly heroes = new ArrayCollection<UserInfo>();
  protected readonly contest: MatchContest = {
    match: Net.NetMsg_XIANMO_FairyDevilFightMatch,
    info: Net.NetMsg_XIANMO_onFairyDevilFightInfoNty,
    fightType: FightType_LateStart68,
    // This and the functions below are called whenever the value is needed, so they give the
    // current state; plain values would freeze what held when the page was built.
    left: () => XianmoMgr.ins().getRemiderCnt(),
    none: 'xianmo_cnt_not_enough',
    isFighting: () => XianmoMgr.ins().getIsBattleFlag(),
    // The reply as a whole may be absent, and its opponent may be null; both end up as undefined,
    // the one empty value the contest knows.
    opponent: () => XianmoMgr.ins().getOpponentInfo()?.opponent ?? undefined,
  };

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.rankBtn, Panel_XianmoRankUI, {});
    this.bindList(this.heroScroller, {
      dp: this.heroes,
      ir: XianmoHeroItem_IR,
      irsn: 'xianmo_hero_item01',
      layout: new HorizontalLayout({ gap: 8 }),
    });
    rewardStrip(this.winScroller, XianmoCfg.ins().getBattleReward(true), { irsn: 'reward_rareitem02', gap: 6 });
    rewardStrip(this.failScroller, XianmoCfg.ins().getBattleReward(false), { irsn: 'reward_rareitem02', gap: 6 });
  }
  /** The scores change with everybody's fights. */
  override onSubTabIn(): void {
    this.requestMsg(Net.NetMsg_XIANMO_FairyDevilFightRankData, undefined, () => this.refreshCamps());
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // The heroes come by a push of their own, so only their list is redrawn.
    this.addNetMsgHdlr(Net.NetMsg_XIANMO_onFairyWorshipNty, () => this.refreshHeroes());
  }

  protected override refresh(): void {
    super.refresh();
    this.refreshCamps();
    this.refreshHeroes();
  }
  private refreshCamps(): void {
    const camp = XianmoMgr.ins().getCampId();
    this.campImg.source = XianmoUtil.getCampImgStr(camp);
    this.campNameLabel.text = SN.GS(XianmoUtil.getCampStr(camp));
    // The labels stand for fixed camps, not for places: index 0 shows camp 1, index 1 shows camp
    // 2. They don't swap when the lead changes, and a camp without an entry shows 0.
    this.scoreLabelList.forEach((label, i) => (label.text = String(XianmoMgr.ins().getCampScore(i + 1))));
  }
  private refreshHeroes(): void {
    // The manager hands out a readonly list, so the collection gets a copy of its own.
    this.heroes.source = [...XianmoMgr.ins().getRoleInfos()];
    this.noHeroLabel.visible = !this.heroes.length;
  }
  protected override buy(): void {
    // The function itself is passed, not its result, so that each call works out the price from
    // the count bought by then.
    sellWhile(this, () => this.nextChallenge());
  }
  private nextChallenge(): Sale {
    const bought = XianmoMgr.ins().getBuyCnt();
    // The price belongs to the challenge about to be bought: after 2 purchases the cost of number
    // 3 is read. A cost of 0 means that no table tells it, and becomes undefined, which leaves the
    // GOLD part of the question empty.
    const price = XianmoCfg.ins().getBuyCost(bought + 1) || undefined;
    const send = (): void => this.requestOnce(Net.NetMsg_XIANMO_BuyFairyDevilFightCnt, undefined, () => this.refresh());
    return { ask: fillWords(SN.GS('xianmo_buy_cnt_tip'), { GOLD: price ?? '', NUM: bought }), price, send };
  }
}

/** One of those who did most for their camp in the last round. */
export class XianmoHeroItem_IR extends ItemRenderer<UserInfo> {
  declare headImg: Image;
  declare nameLabel: Label;

  override dataChanged(): void {
    const { name, id, career } = this.data;
    fillRole(this, { name: serverName(name, id), career });
  }
}
