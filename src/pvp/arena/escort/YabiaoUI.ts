/*
 * Shows the road: a page of other players' carts, and the state of the player's own escort. The
 * carts come from one request on opening and are sorted and cut into pages by `refreshCars`; the
 * own escort and the counts are redrawn by `refreshDetails`, on messages. Taps lead on to the
 * panels for robbing, for choosing a cart or for taking the reward. Whether an escort runs depends
 * on the server clock, so that part is also redrawn each second.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { toTimeHMS } from '../../../common/timeTexts';
import { sameId } from '../../../engine/ids';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { type Sale, sellWhile } from '../../../shop/pay';
import { Car, MOST_ROBBERIES } from './Car';
import { escortsLeft, robberiesLeft } from './escortCounts';
import { type ConvoySideInfo, YabiaoMgr } from './YabiaoMgr';

/**
 * Must equal the number of `Car` parts in the skin: more would leave carts of a page without a
 * place, fewer would leave places empty.
 */
const PER_PAGE = 6;
/** Carts that nobody can rob any more come last. */
const EMPTY_CART = 100_000;

/** The road on which carts travel: the own escort, and the carts of others. */
export class YabiaoUI extends PanelUILayer {
  readonly pskinName = 'yabiaoUISkin';
  protected override readonly descKey = 'yabiao_desc';
  protected override readonly descSound = Sound_BtnTap;
  declare bgComp: BgComp;
  declare carCompList: Parts<Car, 6>;
  declare noCarLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare lanjieCntLabel: Label;
  declare escortCntLabel: Label;
  /** The countdown of the own escort, and the way to end it at once. */
  declare runningGrp: Group;
  declare timeLabel: Label;
  declare quickLabel: Label;
  declare recordBtn: Button;
  declare goBtn: Button;
  declare doingBtn: Button;
  private readonly mgr = YabiaoMgr.ins();
  /**
   * Counted from 1; `refreshCars` brings it back into range.
   */
  private page = 1;
  /** The carts of the page, by place. */
  private shownCars: readonly ConvoySideInfo[] = [];

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.recordBtn, Panel.Panel_YabiaoRecordUI);
    this.bindTap(this.doingBtn, () => SN.AMTK('yabiao_doing'));
    this.bindTap(this.goBtn, () => this.go());
    this.bindLink(this.quickLabel, () => sellWhile(this, () => this.quickFinish()));
    this.bindTap(this.preBtn, () => this.turnTo(this.page - 1));
    this.bindTap(this.nextBtn, () => this.turnTo(this.page + 1));
    // The cart is looked up at the tap, because `shownCars` is replaced whenever the page is
    // redrawn. A place without a cart is hidden, so it cannot be tapped.
    this.carCompList.forEach((car, place) => this.bindTap(car, () => this.rob(this.shownCars[place])));
    this.requestMsg(Net.NetMsg_YABIAO_GetRecommend, undefined, () => this.refreshCars());
  }
  protected override regNetMsgHdlrs(): void {
    // None of these changes the carts of others, so the page is left as it is.
    const changes = [
      Net.NetMsg_YABIAO_StartYabiao,
      Net.NetMsg_YABIAO_YabiaoAward,
      Net.NetMsg_YABIAO_YabiaoQuick,
      Net.NetMsg_YABIAO_onYabiaoNty,
      Net.NetMsg_YABIAO_onYabiaoUpdateNty,
    ];
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refreshDetails());
  }

  protected override refresh(): void {
    this.refreshDetails();
    this.refreshCars();
  }
  private refreshDetails(): void {
    this.lanjieCntLabel.text = robberiesLeft();
    this.escortCntLabel.text = escortsLeft();
    this.refreshOwn();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // No message tells that the time has run out; this tick swaps the countdown for the button.
    this.refreshOwn();
  }
  private refreshOwn(): void {
    const isRunning = this.mgr.isRunning();
    this.doingBtn.visible = this.runningGrp.visible = isRunning;
    this.timeLabel.text = toTimeHMS(this.mgr.getEndTime() - NetTimer.ins().getServerTime());
    this.goBtn.visible = !isRunning;
    this.goBtn.label = SN.GS(this.mgr.isRewardWaiting() ? '领取奖励' : '开始护送');
  }

  private get pages(): number {
    // Seven carts make two pages. An empty road still counts as one, so the page number never
    // falls to 0.
    return Math.max(Math.ceil(this.mgr.getYabiaoSideInfos().length / PER_PAGE), 1);
  }
  private turnTo(page: number): void {
    this.page = page;
    this.refreshCars();
  }
  private refreshCars(): void {
    // Needed for a turn past either end and for a list that has become shorter: page 3 of seven
    // carts becomes page 2.
    this.page = Math.min(Math.max(this.page, 1), this.pages);
    // The smallest key comes first, so the negated end time puts the latest cart in front. End
    // times of 5000 and 4000 give -5000 and -4000, but an empty cart ending at 5000 gets 95000.
    // Empty carts stay behind all others as long as the end times lie less than 100000 apart.
    const order = ({ endTime, snatchList }: ConvoySideInfo): number => (snatchList.length >= MOST_ROBBERIES ? EMPTY_CART : 0) - endTime;
    const first = (this.page - 1) * PER_PAGE;
    // Page 2 starts at index 6 and takes up to index 11.
    this.shownCars = sortBy(this.mgr.getYabiaoSideInfos(), order).slice(first, first + PER_PAGE);
    this.carCompList.forEach((car, place) => {
      const info = this.shownCars[place];
      car.visible = !!info;
      if (info) car.show(info);
    });
    this.noCarLabel.visible = !this.shownCars.length;
    this.preBtn.visible = this.page > 1;
    this.nextBtn.visible = this.page < this.pages;
  }

  /**
   * Keeps the order of the button's label: a waiting reward comes first, since it makes
   * `getCanConvoy` false.
   */
  private go(): void {
    if (this.mgr.isRewardWaiting()) openPanel(Panel.Panel_YabiaoRewardUI);
    else if (this.mgr.getCanConvoy()) openPanel(Panel.Panel_YabiaoQualityUI);
    else SN.AMTK('yabiao_no_escort_count');
  }
  /** Silent for the own cart, one that the player has robbed before, and one that is empty. */
  private rob({ roleId, name: roleName, fighting, guildName, quality, snatchList }: ConvoySideInfo): void {
    const isOwn = sameId(roleId, RoleMgr.ins().getRoleId());
    if (isOwn || Car.isSnatch(snatchList) || snatchList.length >= MOST_ROBBERIES) return;
    openPanel(Panel.Panel_YabiaoLanjieUI, { roleId, roleName, fighting, guildName, quality });
  }
  private quickFinish(): Sale | void {
    const price = this.mgr.getQuickFinishCost();
    // A missing price is read as 0 and means that nothing is offered. The escort may also have
    // ended by itself by the time of the tap.
    if (!price || !this.mgr.isRunning()) return;
    const marked = `<font color="#e26c03" size="24">${price}${SN.GS('gold')}</font>`;
    const ask = SN.GS('yabiao_quick_finish_tip').replace('NUM', marked);
    // Needs no callback, as the reply is among the messages that redraw the details.
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_YABIAO_YabiaoQuick, undefined) };
  }
}
