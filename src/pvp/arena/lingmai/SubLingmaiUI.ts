/*
 * Shows the veins of one mountain with their holders, the role's rank, score and cooldown, and
 * lets the player turn pages, choose a vein or pay to end the cooldown. Pushes fill the manager,
 * and the page draws from there: own data redraws everything, the list of holders only the veins,
 * and each second only the times. Choosing a held vein leads to the confirm panel, while a free
 * one leads to a question and then straight to the fight.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { Log_Lingmai } from '../../../common/record/CommonRecord_IR';
import { placeText } from '../../../common/rank/place';
import { toCountDownTimeStrSpace } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import { FightType_Lingmai } from '../../../ids/fightTypes';
import { Func_Lingmai } from '../../../ids/functions';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { type Button, Component, type Image, type Label, type Parts, type ProgressBar } from '../../../platform/ui/controls';
import { type Sale, sellWhile } from '../../../shop/pay';
import { LingmaiCfg } from './LingmaiCfg';
import { LingmaiMgr, type OccupiedVein } from './LingmaiMgr';
import { LingmaiUtil } from './LingmaiUtil';
import { mountainOf, slotOf, veinOf } from './mountains';

/** A vein, and who holds it. */
export class VeinCell extends Component {
  declare iconImg: Image;
  declare headImg: Image;
  declare nameLabel: Label;
  declare guildLabel: Label;
  declare timeBar: ProgressBar;
  declare timeLabel: Label;

  /**
   * Puts the whole cell back to empty, time bar included. A cell serves a different vein after
   * each turn of the page, so nothing of the former holder may remain.
   */
  showFree(quality: number): void {
    this.iconImg.source = LingmaiUtil.getMountainIconImgStr(quality);
    this.headImg.visible = this.timeBar.visible = false;
    for (const label of [this.nameLabel, this.guildLabel, this.timeLabel]) label.text = '';
  }
  /**
   * Draws over a cell that showFree has just reset. For the own vein the name stays empty and the
   * guild's line says that it is collecting; the time bar is left to showCollection.
   */
  showHolder({ imageInfo }: OccupiedVein, own: boolean): void {
    this.headImg.visible = true;
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(imageInfo?.career ?? 1);
    this.nameLabel.text = own ? '' : (imageInfo?.name ?? '');
    this.guildLabel.text = own ? SN.GS('lingmai_collecting') : `${SN.GS('lingmai_guild')}:${imageInfo?.guildName ?? ''}`;
  }
}

/** The spirit veins, a mountain at a time. */
export class SubLingmaiUI extends PanelUILayer<{ lastBattleMountainCount?: number }> {
  readonly pskinName = 'subLingmaiUISkin';
  protected override readonly descKey = 'lingmai_desc';
  protected override readonly descSound = Sound_BtnTap;
  /**
   * The list of holders is not named here because it has a lighter handler of its own in
   * regNetMsgHdlrs.
   */
  protected override readonly redrawsOn = [Net.NetMsg_LINGMAI_MineUserInfoNty];
  declare lingmaiCompList: Parts<VeinCell, 10>;
  declare mountainLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare descBtn: Button;
  declare recordBtn: Button;
  declare shopBtn: Button;
  declare rankBtn: Button;
  declare rankLabel: Label;
  declare scoreLabel: Label;
  declare additionLabel: Label;
  declare cdLabel: Label;
  declare clearLabel: Label;
  declare occupyLabel: Label;
  private readonly mgr = LingmaiMgr.ins();
  /**
   * Has to stand after mgr, since firstMountain reads it while the fields are being set.
   */
  private mountain = this.firstMountain();
  private inView = true;

  /** The mountain that is shown first: that of the own vein, else the one where the role has fought last. */
  private firstMountain(): number {
    // Last place 3 and no own vein opens mountain 3; an own vein on mountain 2 opens 2 whatever
    // the last place was. With neither, or with the manager's starting value of -1, getTypeCount
    // gives 1.
    const last = this.data?.lastBattleMountainCount ?? 0;
    return this.mgr.hasOccupyMountain() || last <= 0 ? this.mgr.getTypeCount() : last;
  }

  protected override initCommon(): void {
    this.bindLink(this.clearLabel, () => sellWhile(this, () => this.clearing()), false);
    this.bindPanel(this.recordBtn, Panel.Panel_CommonRecordUI, { logType: Log_Lingmai });
    this.bindPanel(this.rankBtn, Panel.Panel_LingmaiRank);
    this.bindTap(this.preBtn, () => this.turnTo(this.mountain - 1));
    this.bindTap(this.nextBtn, () => this.turnTo(this.mountain + 1));
    this.bindTap(this.shopBtn, () => {
      this.closeDotForever(DotUtil.genLoginDotType(Func_Lingmai));
      openPanel(Panel.Panel_LingmaiShop);
    });
    // Slots count from 1 and the list from 0. The vein's id is worked out at the tap, because the
    // same cell stands for another vein once the page has been turned.
    this.lingmaiCompList.forEach((slot, i) => this.bindTap(slot.iconImg, () => this.choose(veinOf(this.mountain, i + 1)), false));
    // No answer is handled here: the cells fill when MineInfoNty has brought the holders to the
    // manager.
    this.requestMsg(Net.NetMsg_LINGMAI_MineList, undefined);
  }
  protected override regDots(): void {
    this.regDot(DotUtil.genLoginDotType(Func_Lingmai), this.shopBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_LINGMAI_MineInfoNty, () => this.refreshVeins());
    this.addNetMsgHdlr(Net.NetMsg_LINGMAI_MineAwardNty, (yielded) => this.tellYield(yielded));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_Lingmai]));
  }
  override onSubTabIn(): void {
    this.inView = true;
  }
  override onSubTabOut(): void {
    this.inView = false;
  }
  private tellYield({ itemDict }: Messages['MineAwardNty']): void {
    // Yields that come in while another tab is in front are not told later either; their tips are
    // simply left out.
    if (this.inView) for (const { ck, cv } of itemDict) MsgTipMgr.ins().addItemTip(ck, cv);
  }

  protected override refresh(): void {
    this.rankLabel.text = placeText(this.mgr.getRank());
    this.scoreLabel.text = String(this.mgr.getScore());
    this.additionLabel.text = `${this.mgr.getAddition()}%`;
    this.refreshVeins();
  }
  private turnTo(mountain: number): void {
    // Mountains run from 1 to the configured total. If the total is missing it reads as 0, and
    // then no turn is possible.
    if (mountain < 1 || mountain > LingmaiCfg.ins().getMountainTotalNum()) return;
    this.mountain = mountain;
    this.refreshVeins();
  }
  private refreshVeins(): void {
    this.mountainLabel.text = this.mountain + SN.GS('lingmai_num_mountain');
    this.preBtn.visible = this.mountain > 1;
    this.nextBtn.visible = this.mountain < LingmaiCfg.ins().getMountainTotalNum();
    this.lingmaiCompList.forEach((slot, i) => {
      const id = veinOf(this.mountain, i + 1);
      const holder = this.mgr.getMountainInfo(id);
      // The cell is emptied first and the holder drawn over it, so the order matters: the other
      // way round each holder would be wiped out.
      slot.showFree(LingmaiCfg.ins().getMountQuality(i + 1));
      if (holder) slot.showHolder(holder, this.mgr.isMyMountain(id));
    });
    // Needed right here, because showFree has hidden the time bar of the own vein and it would
    // otherwise stay away until the next tick.
    this.refreshTimes();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTimes();
  }
  /**
   * Runs at each tick as well as after a redraw, so it touches only the labels and the one cell
   * that depend on the time.
   */
  private refreshTimes(): void {
    const own = this.mgr.getMountainInfo(this.mgr.getMyMountainId());
    const cd = this.mgr.getCdLeft();
    this.clearLabel.visible = cd > 0;
    this.cdLabel.text = cd > 0 ? Math.floor(cd) + SN.GS('second') : SN.GS('wu');
    this.occupyLabel.text = this.mgr.hasOccupyMountain() ? '' : SN.GS('wu');
    // The own vein's id and the list of holders come in separate pushes, so the id can be known
    // while its entry is not.
    if (!own) return;
    if (own.occupyTick) this.occupyLabel.text = toCountDownTimeStrSpace(own.occupyTick - NetTimer.ins().getServerTime());
    // The own vein may lie on a mountain that is not shown; its bar must not land in the same slot
    // of this one.
    if (mountainOf(own.id) === this.mountain) this.showCollection(this.lingmaiCompList[slotOf(own.id) - 1], own.lastMiningTick);
  }
  /** The seconds until the vein yields again. */
  private showCollection(slot: VeinCell | undefined, last: number): void {
    if (!slot) return;
    const every = LingmaiCfg.ins().getCollectingTime();
    // With 60 seconds between yields, the last at 1000 and the clock at 1045.5, 14.5 are left and
    // 14 is shown. If the next push is late the value stays at 0.
    const left = Math.max(Math.floor(every - (NetTimer.ins().getServerTime() - last)), 0);
    slot.timeBar.visible = true;
    show(false, slot.timeBar.labelDisplay);
    slot.timeBar.maximum = every;
    slot.timeBar.value = left;
    slot.timeLabel.text = left + SN.GS('second');
  }

  /**
   * Decides by the holders known at the tap. For a held vein the place is noted before the confirm
   * panel opens, since that panel does not note it itself.
   */
  private choose(mountainId: number): void {
    if (this.mgr.isMountainOccupy(mountainId)) {
      this.mgr.setLastBattleMountainId(mountainId);
      this.mgr.setLastBattleMountainCount(this.mountain);
      return openPanel(Panel.Panel_LingmaiConfirmUI, { mountainId });
    }
    askWhile(this, () => this.collecting(mountainId));
  }
  /** A vein that somebody takes meanwhile is fought for in another way. */
  private collecting(mountainId: number): Question | void {
    // Returning nothing means that there is no question to put, as the vein is no longer free.
    if (this.mgr.isMountainOccupy(mountainId)) return;
    const fight = (): void => {
      // Taken from the vein and not from the page, which may have been turned since the question
      // came up.
      this.mgr.setLastBattleMountainCount(mountainOf(mountainId));
      LingmaiUtil.challenge(mountainId);
    };
    return { msg: SN.GS('lingmai_collection_battle_tip'), confirmFunc: fight };
  }
  private clearing(): Sale | void {
    // Nothing is for sale once the cooldown has run out.
    if (this.mgr.getCdLeft() <= 0) return;
    // The next clearing is one more than those already made: after two of them the price of the
    // third is read. A price of 0 becomes undefined, and the text then has an empty place instead
    // of a number.
    const price = LingmaiCfg.ins().getClearCost(this.mgr.getResetCDCnt() + 1) || undefined;
    // The answer only redraws the times; the new cooldown itself reaches the manager with
    // MineUserInfoNty.
    const send = (): void => this.requestOnce(Net.NetMsg_LINGMAI_CleanChallengeCd, undefined, () => this.refreshTimes());
    return { ask: SN.GS('lingmai_clear_cd_tip').replace('NUM', String(price ?? '')), price, send };
  }
}
