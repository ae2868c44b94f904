/*
 * Shows the roasts on the grill, the round with its countdown and the seasonings left, and lets
 * the player place, season or pick up a roast. GuildBarbecueMgr holds the state; refresh copies it
 * into rows and labels after a push, a reply, a choice or the end of a countdown. The panel itself
 * keeps only selId, the owner of the chosen roast, which may name a role without a roast on the
 * grill.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { setGrey } from '../../common/uiTouch';
import { sameId } from '../../engine/ids';
import * as Net from '../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../ids/panels';
import { clamp } from '../../platform/math';
import { ArrayCollection, type Button, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildBarbecueCfg } from './GuildBarbecueCfg';
import { GuildBarbecueMgr, type Roast } from './GuildBarbecueMgr';
import { GuildBarbecueRoastItem, type RoastRow } from './GuildBarbecueRoastItem';

/**
 * At this quality a roast can't be seasoned further.
 */
const MAX_QUALITY = 4;
const COLUMNS = 2;
const GAP = 8;

/** The grill of the guild's barbecue: the player puts a roast on it, and seasons his own and others'. */
export class GuildBarbecueUI extends PanelUILayer {
  readonly pskinName = 'guildBarbecueUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_GUILDBARBECUE_onRoastInfosNty,
    Net.NetMsg_GUILDBARBECUE_onActInfoNty,
    Net.NetMsg_GUILDBARBECUE_onMyInfoNty,
    Net.NetMsg_GUILDBARBECUE_StartSauce,
  ];
  declare bgComp: BgComp;
  declare roastScroller: Scroller;
  declare roundLabel: Label;
  declare timeLabel: Label;
  declare selfLabel: Label;
  declare othersLabel: Label;
  declare startBtn: Button;
  declare sauceBtn: Button;
  /** Takes the own roast off the grill. */
  declare pickupBtn: Button;
  protected override readonly descKey = 'guild_barbecue_sys_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  private readonly mgr = GuildBarbecueMgr.ins();
  private readonly roasts = new ArrayCollection<RoastRow>();
  private roastList?: List<RoastRow>;
  /** The owner of the roast that is chosen. */
  private selId = RoleMgr.ins().getRoleId();

  protected override initCommon(): void {
    for (const button of [this.bgComp.closeBtn, this.bgComp.returnBtn]) this.bindTap(button, () => this.close(), false);
    const layout = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: GAP, verticalGap: GAP });
    this.roastList = this.bindList(this.roastScroller, {
      dp: this.roasts,
      ir: GuildBarbecueRoastItem,
      irsn: 'guildbarbecue_roast_item',
      layout,
      picked: ({ roleId }) => this.select(roleId),
    });
    this.bindTap(this.startBtn, () => this.place());
    this.bindTap(this.sauceBtn, () => this.onSauceClick());
    // The pickup reply is not among the messages in redrawsOn, so the callback redraws the panel
    // and hides the button once no roast is left.
    this.bindTap(this.pickupBtn, () => this.requestOnce(Net.NetMsg_GUILDBARBECUE_Pickup, undefined, () => this.refresh()));
  }

  /** A seasoning that is over shows its stars, whenever the server tells of it. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // The rows hold isSaucing as it was at the last refresh, while the manager works it out
    // against the clock on each call. A row that still says yes when the manager says no, or no
    // longer knows the roast, is out of date.
    if (this.roasts.source.some(({ isSaucing, roleId }) => isSaucing && !this.mgr.getRoastInfo(roleId)?.isSaucing)) this.refresh();
  }
  /** The first one while the chosen roast is not on the grill; the player's own may be on its way there. */
  private get chosen(): Roast | undefined {
    return this.mgr.getRoastInfo(this.selId) ?? this.mgr.getRoasts()[0];
  }
  protected override refresh(): void {
    const { mgr } = this;
    const all = mgr.getRoasts();
    const { chosen } = this;
    // The mark follows the chosen roast and not selId, so the first roast is marked when it stands
    // in for a missing one.
    this.roasts.replaceAll(all.map((roast) => ({ ...roast, isSelected: sameId(roast.roleId, chosen?.roleId) })));
    this.selfLabel.text = `${mgr.getToSelfSauceLeftTimes()}/${GuildBarbecueCfg.ins().getSelfSauceTimes()}`;
    this.othersLabel.text = `${mgr.getToSbSauceLeftTimes()}/${GuildBarbecueCfg.ins().getToSbSauceTimes()}`;
    this.pickupBtn.visible = !mgr.isPickupRoast();
    this.refreshRoastBtn();
    this.refreshRound();
  }
  private refreshRoastBtn(): void {
    // Between two rounds this is false, so the button stays enabled and place() answers with the
    // tip that there is no round.
    const placed = this.mgr.isPlacedRoastInRound();
    this.startBtn.label = SN.GS(placed ? 'guild_barbecue_already_place' : 'guild_barbecue_place_roast');
    this.startBtn.enabled = !placed;
    setGrey(this.startBtn, placed);
  }
  private refreshRound(): void {
    const round = this.mgr.getRound();
    this.roundLabel.text = round ? SN.GS('guild_barbecue_round').replace('NUM', String(round)) : SN.GS('guild_barbecue_next_round');
    // The target is read through a function, as it moves with the rounds. When it is reached,
    // refresh switches from the round to the pause or back and starts the next countdown.
    this.countdown(
      this.timeLabel,
      () => this.mgr.getRoundTick(),
      toCountDownTimeStr,
      () => this.refresh(),
    );
  }

  select(roleId: number): void {
    this.selId = roleId;
    this.refresh();
  }
  private place(): void {
    if (!this.mgr.getRound()) return SN.AMTK('guild_barbecue_no_round');
    this.requestOnce(Net.NetMsg_GUILDBARBECUE_PlaceRoast, undefined, () => {
      // Choosing the own roast also redraws the panel, and this has to come first:
      // locationSelectedItem looks for the row that is marked.
      this.select(RoleMgr.ins().getRoleId());
      this.locationSelectedItem();
    });
  }
  /** Brings the chosen roast into sight. */
  locationSelectedItem(): void {
    const view = this.roastList;
    const at = this.roasts.source.findIndex(({ isSelected }) => isSelected);
    // The rows may have just been replaced, so the layout is brought up to date before
    // contentHeight is read.
    view?.validateNow();
    const room = this.roastScroller.height;
    if (!view || at < 0 || view.contentHeight <= room) return;
    // The content has one gap fewer than it has rows, so adding one makes it divide evenly. 30
    // roasts stand in 15 rows; at a row height of 116 the content is 1852, and (1852 + 8) / 15
    // gives a step of 124.
    const step = (view.contentHeight + GAP) / Math.ceil(this.roasts.length / COLUMNS);
    const height = step - GAP;
    const y = Math.floor(at / COLUMNS) * step;
    // A row that is wholly in sight stays where it is. With a room of 780 and no scrolling, the
    // limit is 780 - 116 = 664: index 10 lies at 620 and stays, index 20 at 1240 doesn't.
    if (y >= view.scrollV && y <= view.scrollV + room - height) return;
    this.roastScroller.stopAnimation();
    // Puts the lower edge of the row in the middle of the view: 1240 - (390 - 116) = 966. The
    // clamp keeps the first and last rows from leaving empty space.
    view.scrollV = clamp(y - (room / 2 - height), 0, view.contentHeight - room);
  }

  private onSauceClick(): void {
    const { chosen } = this;
    const refusal = this.whyNot(chosen);
    // The refusal is finished text and not a key, hence AMT where the other tips use AMTK.
    if (refusal) return SN.AMT(refusal);
    if (chosen) this.requestOnce(Net.NetMsg_GUILDBARBECUE_StartSauce, { roleId: chosen.roleId });
  }
  /** Why the roast can't be seasoned now. */
  private whyNot(roast: Roast | undefined): string | undefined {
    // The first reason that applies is the one shown, so the order matters: a player who is busy
    // seasoning hears that before anything about the roast or the count.
    if (!roast) return SN.GS('guild_barbecue_please_puton_roast');
    if (this.mgr.isSaucing()) return SN.GS('guild_barbecue_tiaoweizhong_self');
    if (roast.isSaucing) return SN.GS('guild_barbecue_tiaoweizhong');
    if (roast.quality >= MAX_QUALITY) return SN.GS('guild_barbecue_max_quality');
    // Roasts of others and the own one draw on separate counts, so using up one leaves the other
    // open.
    if (!roast.isSelf) return this.mgr.getToSbSauceLeftTimes() < 1 ? SN.GS('guild_barbecue_tiaowei_times_not_enough') : undefined;
    const times = GuildBarbecueCfg.ins().getSelfSauceTimes();
    return this.mgr.getToSelfSauceLeftTimes() < 1 ? StrUtil.ins().getParamStr('guild_barbecue_already_tiaowei', times) : undefined;
  }
}
