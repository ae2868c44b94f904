/*
 * Shows the player's own picture, the lights and assists he has left, the rewards and the log of
 * who lit what. Fixed parts are set up once when the panel opens, while refresh redraws the rest
 * from LianchongPicMgr after each info push; the logs follow a push of their own. Taps only send
 * requests, so the picture changes when the server reports new counts and not before. A tick every
 * second keeps the wait for the next call to the guild up to date.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BaseCnst } from '../../../boot/BaseCnst';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { RewardEntry } from '../../../common/item/rewardCells';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { addMcToGrp } from '../../../common/uiEffect';
import { setGrey } from '../../../common/uiTouch';
import { GuildMgr } from '../../../guild/GuildMgr';
import * as Net from '../../../ids/netMessages';
import { Panel_LianchongHelpFriendUI } from '../../../ids/panels';
import {
  ArrayCollection,
  type Button,
  type Group,
  type Image,
  ItemRenderer,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { PieceBoard } from '../../base/PieceBoard';
import { LianchongPicCfg } from './LianchongPicCfg';
import { lianchong, LianchongPicMgr, type LightLog, PIECES } from './LianchongPicMgr';
import { LianchongpicUtil } from './LianchongpicUtil';
import { leaveWith } from '../../base/leaveWith';

/**
 * Four columns of 64 make the sixteen pieces a square of 256. With 15 lit, the next piece has
 * index 15, so it lies in column 3 and row 3, at 192, 192.
 */
const COLUMNS = 4;
const CELL = 64;
const WHOLE = 'UI_128';
const mgr = (): LianchongPicMgr => LianchongPicMgr.ins();

/** Who has lit a piece, and when. */
export class LianchongLogItem_IR extends ItemRenderer<LightLog> {
  declare timeLabel: Label;
  declare nameLabel: Label;

  override dataChanged(): void {
    this.timeLabel.text = timestampStr(this.data.tick);
    this.nameLabel.text = this.data.name;
  }
}

/** A picture of sixteen pieces, lit day by day, by recharging and by the guild. */
export class LianchongPicUI extends PanelUILayer {
  readonly pskinName = 'lianchongPicUISkin';
  /**
   * The push that brings new counts runs refresh again; logs are not among them and have their own
   * handler below.
   */
  protected override readonly redrawsOn = [Net.NetMsg_LIANCHONGPIC_onContinuousPuzzleInfoNty];
  declare bgComp: BgComp;
  declare timeTickLabel: Label;
  declare picList: Parts<Image>;
  /** A pointing finger and its glow, both on the next piece. */
  declare fingerGrp: Group;
  declare lightBtn: Button;
  /** Shines when the picture is whole. */
  declare mcGrp: Group;
  declare progressLabel: Label;
  declare fcLabel: Label;
  declare lightRewardComp: ItemCell;
  declare assistRewardComp: ItemCell;
  declare superRewardComp: ItemCell;
  declare todayLabel: Label;
  declare rechargeLabel: Label;
  declare assistLabel: Label;
  declare goRechargeLabel: Label;
  declare guildHelpBtn: Button;
  /** Covers that button while the guild can't be asked again. */
  declare guildHelpCdBtn: Button;
  declare helpFriendBtn: Button;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<LightLog>();
  private board!: PieceBoard;
  /**
   * The label that the help button has in the skin, to which the remaining time is appended.
   */
  private helpText = '';

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Ties the panel to the current run of the activity: it closes when the run ends and opens
    // anew if another follows at once.
    leaveWith(this, lianchong);
    // Tapping again before the answer sends nothing more, so one light can't be spent twice by a
    // quick double tap.
    this.bindTap(this.lightBtn, () => this.requestOnce(Net.NetMsg_LIANCHONGPIC_LightSelfPuzzle, undefined));
    this.bindTap(this.guildHelpBtn, () => this.askGuild());
    // hasGuild itself tells the player what is missing, so nothing else has to happen when it
    // returns false.
    this.bindTap(this.helpFriendBtn, () => this.hasGuild() && openPanel(Panel_LianchongHelpFriendUI));
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
    // Has to be read before the first refresh, since the countdown writes its label from this
    // text.
    this.helpText = this.guildHelpBtn.label;
    setGrey(this.guildHelpCdBtn, true);
    this.initPicture();
    this.initRewards();
    const rows = { ir: LianchongLogItem_IR, irsn: 'lianchong_log_item', layout: new VerticalLayout({ gap: 2 }) };
    this.bindList(this.logScroller, { dp: this.logs, ...rows });
    this.logScroller.scrollPolicyH = 'off';
    // Logs may have come before the panel was opened, and refresh doesn't draw them, so they are
    // drawn once here.
    this.refreshLogs();
  }
  private initPicture(): void {
    addMcToGrp(this.fingerGrp, BaseCnst.FINGER_CLICK_RESKEY);
    // The finger lies on the same piece as the light button. Both switches are needed: the group
    // and the effect inside it would otherwise catch the taps meant for the button.
    this.fingerGrp.touchEnabled = this.fingerGrp.touchChildren = false;
    addMcToGrp(this.mcGrp, WHOLE);
    const draw = (piece: Image, i: number, isLit: boolean): void => {
      // Picture names count from 1 and the unlit variant has a suffix: index 0 is `231pintu1` when
      // lit and `231pintu1_1` when not.
      piece.source = `231pintu${i + 1}${isLit ? '' : '_1'}`;
    };
    // The finger and the light button are handed over together, so the board moves and hides them
    // as one.
    this.board = new PieceBoard({ pieces: this.picList, columns: COLUMNS, cell: CELL, draw, next: [this.fingerGrp, this.lightBtn] });
  }
  /**
   * The plan is read once per opening. A run with another plan gets its rewards because the panel
   * is then opened anew.
   */
  private initRewards(): void {
    const cfg = LianchongPicCfg.ins();
    const plan = lianchong.plan();
    this.showReward(this.lightRewardComp, cfg.getLightReward(plan));
    this.showReward(this.assistRewardComp, cfg.getAssistReward(plan));
    this.showReward(this.superRewardComp, cfg.getSuperReward(plan));
    this.fcLabel.text = String(cfg.getFc(plan));
  }
  private showReward(cell: ItemCell, reward: RewardEntry | undefined): void {
    show(!!reward, cell);
    // A plan without this reward leaves the cell hidden; going on would read the item from
    // nothing.
    if (!reward) return;
    setRewardAuxItem(cell, reward);
    show(false, cell.nameLabel);
    // Bound here and not in refresh, so each cell gets a single handler, which keeps the reward it
    // was made for.
    this.bindTap(cell.iconImg, () => loadCommonItemTip(reward[0]!), false);
  }
  protected override regNetMsgHdlrs(): void {
    // Redraws the log list alone; the picture and the counts don't depend on it.
    this.addNetMsgHdlr(Net.NetMsg_LIANCHONGPIC_onContinuousPuzzleLogNty, () => this.refreshLogs());
  }

  protected override refresh(): void {
    this.refreshPicture();
    this.refreshCounts();
    this.refreshTimeTick();
  }
  private refreshPicture(): void {
    const lit = mgr().getLightPuzzNum();
    const isWhole = lit >= PIECES;
    // The second argument decides whether the next piece is offered: it needs both a missing piece
    // and an unspent light.
    this.board.show(lit, mgr().canLight());
    this.progressLabel.text = `${lit}/${PIECES}`;
    show(isWhole, this.mcGrp);
    // A whole picture has no use for help, so the button is turned off and looks it.
    this.guildHelpBtn.touchEnabled = !isWhole;
    setGrey(this.guildHelpBtn, isWhole);
  }
  /** Shows how many pieces can be lit; those of today are spent first. */
  private refreshCounts(): void {
    const today = mgr().getTodayLightNum();
    const recharged = mgr().getRechLightNum();
    const used = mgr().getHasLightedNum();
    // The server gives one total of lights used, which is split here. With 5 for today, 3 from
    // recharging and 6 used, today takes 5 and recharging the remaining 1, so the labels read 0/5
    // and 2/3.
    const usedToday = Math.min(today, used);
    const assists = mgr().getCanAssistNum();
    this.todayLabel.text = `${today - usedToday}/${today}`;
    this.rechargeLabel.text = `${recharged - (used - usedToday)}/${recharged}`;
    this.assistLabel.text = `${assists - mgr().getAssistNum()}/${assists}`;
  }
  private refreshLogs(): void {
    // Newest first.
    this.logs.source = sortBy(mgr().getLogs(), ({ tick }) => -tick);
  }
  private refreshTimeTick(): void {
    this.countdown(
      this.timeTickLabel,
      () => lianchong.endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    this.refreshHelpTime();
  }
  override update_1s(dt: number): void {
    // The base class has its own work each second, so it must still be called; the wait for the
    // guild is updated beside it.
    super.update_1s(dt);
    this.refreshHelpTime();
  }
  private refreshHelpTime(): void {
    // Both times are server seconds, so the player's own clock has no influence. Without a call so
    // far the stored time is 0, which gives a negative rest and keeps the cover hidden.
    const left = mgr().getSeekHelpTime() - NetTimer.ins().getServerTime();
    show(left > 0, this.guildHelpCdBtn);
    // Starts from the saved text each second; appending to the current label would pile up one
    // time after another.
    if (left > 0) this.guildHelpCdBtn.label = this.helpText + LianchongpicUtil.fmtTime(left);
  }

  /**
   * Not a mere question: it shows a tip when the player has no guild, so call it only in answer to
   * a tap.
   */
  private hasGuild(): boolean {
    if (!GuildMgr.ins().hasGuild()) SN.AMTK('kuafuboss_enter_guild_tip');
    return GuildMgr.ins().hasGuild();
  }
  /**
   * Checks the guild before the assists, and so shows one tip at most. The waiting time isn't
   * checked here, because guildHelpCdBtn covers the button for as long as it lasts.
   */
  private askGuild(): void {
    if (!this.hasGuild()) return;
    // With 1 assist allowed and 1 used there is nothing left to ask for, and no request goes out.
    if (mgr().getAssistNum() >= mgr().getCanAssistNum()) return SN.AMTK('you_have_no_assist');
    this.requestOnce(Net.NetMsg_LIANCHONGPIC_SeekGuildHelp, undefined, () => SN.AMTK('lianchong_help_info_tip'));
  }
}
