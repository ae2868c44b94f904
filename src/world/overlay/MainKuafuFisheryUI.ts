/*
 * Shows a fishing room over the map: a ranked list of fishers, the time left, and buttons that
 * start or stop fishing. Taps on those two buttons only send a request; what is shown changes when
 * a message handler reads KuafuFisheryMgr again. The list is bound once to a collection that score
 * messages refill, while the time tick rewrites the two time labels. The creel's dot depends on
 * the bag, so it has its own redraw path for item, catch and level messages.
 */
import { TmpSettingMgr } from '../../app/sys/TmpSettingMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { BagMgr } from '../../common/item/BagMgr';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr } from '../../common/timeTexts';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Ev_Resize, Ev_Scroll } from '../../platform/events';
import { ArrayCollection, type Button, type Group, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { KuafuFisheryCfg } from '../../pve/fishery/KuafuFisheryCfg';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';
import type { MapLayerImpl } from '../map/MapLayerImpl';
import { type Fisher, KuafuFisheryRoleItem_IR } from './KuafuFisheryRoleItem_IR';
import { countdownTo, leaveSpecialMap, READY_CLIP, secondsUntil } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The setting that says that the player has looked at the fish king in this run. */
const SAW_FISH_KING = 52;
const CREEL_BTN_WIDTH = 150;
const ROW_GAP = 2;

/** A room of the fishery: the role fishes, and sees who else does, the best first. */
export class MainKuafuFisheryUI extends SpecialMapOverlay<MapLayerImpl> {
  readonly pskinName = 'mainKuafuFisheryUISkin';
  declare leftGrp: Group;
  declare recordBtn: Button;
  declare changeRoomBtn: Button;
  declare fishBossBtnGrp: Group;
  declare fishBossBtn: Button;
  declare infoGrp: Group;
  declare remainTimeLabel: Label;
  declare returnBtn: Button;
  declare roleGrp: Group;
  declare roleScroller: Scroller;
  declare roleList: List;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare bottomGrp: Group;
  declare startFishingBtn: Button;
  declare endFishingBtn: Button;
  declare myCreelBtn: Button;
  declare fishingTimeGrp: Group;
  declare fishingTimeLabel: Label;
  private readonly mgr = KuafuFisheryMgr.ins();
  /**
   * Stays the list's data source for the whole life of the overlay. Refreshes replace its contents
   * and never the collection itself, so the binding made in initRoleGrp stays valid.
   */
  private readonly fishers = new ArrayCollection<Fisher>();

  protected groups(): OverlayGroups {
    const { leftGrp, bottomGrp, infoGrp, roleGrp } = this;
    return { right: [infoGrp], centre: [bottomGrp], bottom: [bottomGrp], hidden: [leftGrp, bottomGrp, infoGrp, roleGrp] };
  }
  protected override initCommon(): void {
    this.bindPanel(this.recordBtn, Panel.Panel_KuafuFisheryRecordUI);
    this.bindPanel(this.changeRoomBtn, Panel.Panel_KuafuFisheryChangeRoomUI);
    this.bindPanel(this.myCreelBtn, Panel.Panel_KuafuFisheryCreelUI);
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.initFishBossBtn();
    this.initBottomGrp();
    this.initRoleGrp();
  }
  private initFishBossBtn(): void {
    // The clip is added only while the setting is unset. The same READY_CLIP value adds it here
    // and removes it in onFishBossBtn, so the two must change together.
    if (!TmpSettingMgr.ins().getSetting(SAW_FISH_KING)) UIUtil.addMcToGrp(this.fishBossBtnGrp, READY_CLIP, 0, 0, READY_CLIP);
    this.bindTap(this.fishBossBtn, () => this.onFishBossBtn());
  }
  private onFishBossBtn(): void {
    // Storing the setting keeps initFishBossBtn from adding the clip again when the overlay is
    // next built; removing the clip only deals with the one on screen now.
    TmpSettingMgr.ins().setSetting(SAW_FISH_KING, true);
    UIUtil.removeMcFromGrp(this.fishBossBtnGrp, READY_CLIP);
    openPanel(Panel.Panel_KuafuFisheryBossUI);
  }
  private initBottomGrp(): void {
    // Start and end share one message and differ only in isStart. Neither handler touches the
    // buttons, so a request that changes nothing leaves them as they are until refreshBottomSysGrp
    // reads the manager.
    this.bindTap(this.startFishingBtn, () => NetMsgHdlr.ins().requestMsg(Net.NetMsg_KUAFUFISHERY_FishingStart, { isStart: true }));
    this.bindTap(this.endFishingBtn, () => NetMsgHdlr.ins().requestMsg(Net.NetMsg_KUAFUFISHERY_FishingStart, { isStart: false }));
    this.myCreelBtn.width = CREEL_BTN_WIDTH;
    this.addDotImg(this.myCreelBtn);
  }
  private initRoleGrp(): void {
    const { roleList, roleScroller } = this;
    roleScroller.viewport = roleList;
    roleScroller.scrollPolicyH = 'off';
    const layout = new VerticalLayout({ gap: ROW_GAP });
    this.bindList(roleList, { dp: this.fishers, ir: KuafuFisheryRoleItem_IR, irsn: 'kuafufishery_role_item', layout });
    // A scroll changes the offset and a resize changes how far the list can go, so both recompute
    // the arrows. The call at the end of the method sets them before either event has come.
    for (const change of [Ev_Scroll, Ev_Resize]) roleList.on(change, () => this.onRoleScrollerPropertyChange());
    this.bindTap(this.preBtn, () => UIUtil.scrollDirV(roleScroller, UIUtil.SCROLL_DIR_UP));
    this.bindTap(this.nextBtn, () => UIUtil.scrollDirV(roleScroller, UIUtil.SCROLL_DIR_DOWN));
    this.onRoleScrollerPropertyChange();
  }
  protected override regDots(): void {
    this.regDot(Badge.FisheryRecord, this.recordBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_KUAFUFISHERY_FishingInfoNty, Net.NetMsg_KUAFUFISHERY_onFishKingInfoNty], () => this.refreshBottomSysGrp());
    this.redrawOn([Net.NetMsg_KUAFUFISHERY_FishingScoreNty, Net.NetMsg_KUAFUFISHERY_FishingScoreChangeNty], () => this.refreshRoleList());
    // The dot is worked out from item counts in the bag, so it must follow bag changes even when
    // the fishing state stays the same.
    this.redrawOn([Net.NetMsg_PLAYER_onPlayerUpgrade, Net.NetMsg_KUAFUFISHERY_FishingGet, Net.NetMsg_BAG_onItemChange], () =>
      this.refreshMyCreelBtnDot(),
    );
  }

  protected override refresh(): void {
    this.refreshRoleList();
    this.refreshBottomSysGrp();
  }
  protected override refreshTimeTick(): void {
    this.remainTimeLabel.text = countdownTo(this.mgr.getCloseTime());
    this.refreshFishingTime();
  }

  /**
   * A rank is a position in the sorted list, so one changed score can move several rows. That is
   * why the whole content is rebuilt instead of one entry.
   */
  private refreshRoleList(): void {
    this.fishers.replaceAll(this._getRoleItemDatas());
  }
  /**
   * Sorts a copy, so the manager's own array keeps its order. Ranks come from the index, and equal
   * scores still get different ranks in the order the manager holds them: scores 50, 80, 80 become
   * ranks 1 and 2 for the two 80s and 3 for the 50.
   */
  _getRoleItemDatas(): Fisher[] {
    return this.mgr
      .getKFFisheryScoreInfo()
      .toSorted((a, b) => b.score - a.score)
      .map(({ roleId, score, name, career }, i) => KuafuFisheryRoleItem_IR.toScrollerItemData(roleId, score, i + 1, name, career));
  }
  /** An arrow shows only while the list can move its way. */
  private onRoleScrollerPropertyChange(): void {
    // With content 500 high in a scroller of 200, the down arrow shows while scrollV is below 300.
    // Content of 150 gives a limit of -50, so at offset 0 both arrows are hidden.
    const { scrollV, contentHeight } = this.roleList;
    this.preBtn.visible = scrollV > 0;
    this.nextBtn.visible = scrollV < contentHeight - this.roleScroller.height;
  }

  /**
   * Start and end are never visible together, as both follow the same flag. The creel button and
   * the time group go with the end button, so they exist for the player only while fishing.
   */
  refreshBottomSysGrp(): void {
    const isFishing = this.mgr.getIsFishing();
    this.startFishingBtn.visible = !isFishing;
    this.endFishingBtn.visible = this.myCreelBtn.visible = this.fishingTimeGrp.visible = isFishing;
    this.refreshFishingTime();
    this.refreshMyCreelBtnDot();
  }
  private refreshFishingTime(): void {
    // The start lies in the past, so secondsUntil is negative and the minus turns it into elapsed
    // time: a start 75 seconds ago gives -75 and shows 75 seconds. While not fishing the old text
    // stays, but its group is hidden.
    if (this.mgr.getIsFishing()) this.fishingTimeLabel.text = toCountDownTimeStr(-secondsUntil(this.mgr.getStartTick()));
  }
  /** The badge shows while the creel holds a fish. */
  private refreshMyCreelBtnDot(): void {
    const fishIds = KuafuFisheryCfg.ins().getAllFishItemIds();
    // One item of one kind is enough, and the search stops at the first hit. With no fish ids at
    // all the result is false and the dot goes off.
    const hasFish = fishIds.some((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0);
    this.switchDotImg(this.myCreelBtn, hasFish);
  }
}
