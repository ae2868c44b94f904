/*
 * Runs the ladder's page in the arena hall: the role's standing and rewards, the search for an
 * opponent and the purchase of challenges. The common course of a match lies in MatchContestUI,
 * which reads this contest through the functions given in `contest`. When a match is found, a
 * short run of profession cards plays first, and the opponent is held back until the card list is
 * empty again. Challenges and purchases are offered only in the open state.
 */
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { Badge } from '../../../ids/badges';
import { FightType_LateStart29 } from '../../../ids/fightTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_KingFightKuafuKingUI, Panel_KingFightLastWeekRewardUI, Panel_KingFightRankUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { buyChallenges, type Purchase } from '../buyChallenges';
import { type MatchContest, MatchContestUI } from '../MatchContestUI';
import { KingFightCfg } from './KingFightCfg';
import { KingFightMgr, State_Open } from './KingFightMgr';
import { KingFightUtil } from './KingFightUtil';
import { showStanding, showStars, type StandingParts, victoryText } from './standing';

/** Professions whose cards turn up before that of the opponent, and how long each stays, in milliseconds. */
const CARDS = 8;
const CARD_STAYS = 150;
const PROFESSIONS = 4;

/** The weekly ladder over all servers, in the arena hall. */
export class SubKingFightUI extends MatchContestUI implements StandingParts {
  readonly pskinName = 'subKingFightUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_KINGFIGHT_KingFightStateNty];
  declare lvImg: Image;
  declare lvBgImg: Image;
  declare lvNameImg: Image;
  declare gradeImg: Image;
  declare starComp: Group;
  declare winLabel: Label;
  declare closedLabel: Label;
  declare cardScroller: Scroller;
  declare challengeScroller: Scroller;
  declare weekScroller: Scroller;
  declare rankBtn: Button;
  declare worshipBtn: Button;
  declare rewardBtn: Button;
  private readonly mgr = KingFightMgr.ins();
  /** The card that is shown while the opponent is drawn. */
  private readonly cards = new ArrayCollection<number>();
  protected readonly contest: MatchContest = {
    match: Net.NetMsg_KINGFIGHT_KingFightMatch,
    info: Net.NetMsg_KINGFIGHT_onKingFightInfoNty,
    fightType: FightType_LateStart29,
    // These are functions and not values, so the base class gets the manager's present state at
    // each call.
    left: () => this.mgr.getCurrentAvaiableCount(),
    none: 'kingfight_cnt_not_enough',
    isFighting: () => this.mgr.getIsBattleFlag(),
    // Cards in the list mean that the draw is still running, so no opponent is given even though
    // the manager already knows him.
    opponent: () => (this.cards.length ? undefined : (this.mgr.getOpponentInfo()?.opponent ?? undefined)),
  };

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.rankBtn, Panel_KingFightRankUI);
    this.bindPanel(this.worshipBtn, Panel_KingFightKuafuKingUI);
    this.bindPanel(this.rewardBtn, Panel_KingFightLastWeekRewardUI);
    this.bindList(this.cardScroller, { dp: this.cards, ir: KingFight_Selpponent_Item_IR, irsn: 'kingfight_selopponent_item' });
  }
  protected override regDots(): void {
    this.regDot(Badge.KingFightChallenge, this.matchBtn);
    this.regDot(Badge.KingFightWorship, this.worshipBtn);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_KINGFIGHT_KingFightMatch, () => this.drawCards());
  }

  private get isOpen(): boolean {
    return this.mgr.getKingFightState() === State_Open;
  }
  protected override refresh(): void {
    super.refresh();
    this.closedLabel.visible = !this.isOpen;
    this.matchBtn.visible = this.addBtn.enabled = this.isOpen;
    // Can only hide the label, never show it. It builds on what the base class has just decided
    // and so must follow super.refresh().
    this.unknownLabel.visible &&= !this.cards.length;
    if (!this.mgr.getIsBattleFlag()) this.refreshStanding(); // the push with the new one comes before the fight is seen
  }
  private refreshStanding(): void {
    const segment = this.mgr.getLv();
    showStanding(this, segment, this.mgr.getGradeLv());
    showStars(this.starComp, segment, this.mgr.getStar());
    this.winLabel.text = victoryText(this.mgr.getVictoryCount());
    // A segment without a row in the challenge table yields undefined, which becomes an empty
    // strip.
    rewardStrip(this.challengeScroller, KingFightCfg.ins().getChallengeReward(segment) ?? [], { irsn: 'reward_rareitem02', gap: 6 });
    rewardStrip(this.weekScroller, KingFightCfg.ins().getReward(segment), { irsn: 'reward_rareitem02', gap: 6 });
  }
  /** Turns over one card of a profession after the other, until the opponent steps forth. */
  private drawCards(): void {
    let turn = 0;
    const next = (): void => {
      // Turns 0 to 7 show the professions 1, 2, 3, 4, 1, 2, 3, 4; turn 8 empties the list.
      this.cards.source = turn < CARDS ? [(turn % PROFESSIONS) + 1] : [];
      // Refreshes once, on the turn that emptied the list, because only then does the contest give
      // out the opponent. The turn is compared before it is raised.
      if (turn++ === CARDS) this.refresh();
    };
    // The first card shows at once and the timer adds eight more turns, the last of which clears
    // the list. The draw thus takes 8 * 150 = 1200 milliseconds.
    next();
    this.every(CARD_STAYS, next, CARDS);
  }

  protected override buy(): void {
    const global = (key: string): number => GlobalUtil.ins().getValue(key);
    const allowed = global('kingfight_buy_cnt');
    const price = global('kingfight_buy_cost');
    // Built anew at each call, so the number already bought is current, while limit and price are
    // those read at the tap.
    const purchase = (): Purchase => ({ allowed, bought: this.mgr.getChallengeBuy(), price, ask: 'kingfight_buy_cnt_tip' });
    buyChallenges(
      this,
      () => (this.isOpen ? purchase() : undefined),
      () =>
        this.requestOnce(Net.NetMsg_KINGFIGHT_BuyKingFightCnt, undefined, () => {
          // The handler stores the new counts from the reply; the redraw then shows them.
          SN.AMTK('kingfight_buy_cnt_success');
          this.refresh();
        }),
    );
  }
}

/** The card of a profession. */
export class KingFight_Selpponent_Item_IR extends ItemRenderer<number> {
  declare cardImg: Image;

  override dataChanged(): void {
    // The number is one of the professions 1 to 4 that drawCards puts into the list.
    this.cardImg.source = KingFightUtil.ProfessionId2ImgUrl(this.data);
  }
}
