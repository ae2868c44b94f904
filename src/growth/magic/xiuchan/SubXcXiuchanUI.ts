/*
 * Shows the player's daoheng with its rate, the state of the two tracks that it raises, and the
 * fighting capacity gained from them. A local timer fills the bar over one period of production
 * and then asks the server for the new amount; it never adds daoheng by itself. The server's
 * messages trigger the redraw, which reads all values anew from the manager and the grade helpers.
 * Upgrades are not done here: the buttons open other panels, told by a track number which track is
 * meant.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysDescCfg } from '../../../app/sys/SysDescCfg';
import { SN } from '../../../boot/SN';
import { fcOfMerged, sumAttrs } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Dot_Tizhi, Dot_Xiuchan } from './dotKinds';
import { daohengRate, gradeName, lowerGradeName, tizhiAttrs, trackAttrs, trackCost } from './grades';
import { Info_Daoheng, Track_Huasheng, Track_Xiuxing } from './lists';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';
import { XiuchanUtil } from './XiuchanUtil';

/** The bar of the period counts in hundredths of a second. */
const EXPBAR_FACTOR = 100;
const MAX_LINES = 20;
/** The leftmost place of the button beside the fighting capacity, whose number may be short. */
const DETAIL_MIN_X = 188;
const HELP = 'xiuchan_xiuchan_desc';

/** The daoheng of the player, how fast it comes, and the two tracks that it raises. */
export class SubXcXiuchanUI extends PanelUILayer {
  readonly pskinName = 'subXcXiuchanUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_XIUCHAN_onXiuchanDaohengNty,
    Net.NetMsg_XIUCHAN_onXiuchanXiuxingNty,
    Net.NetMsg_XIUCHAN_onXiuchanHuashengNty,
    Net.NetMsg_XIUCHAN_onXiuchanTizhiNty,
    Net.NetMsg_XIUCHAN_Nty30618, // xianfa make the daoheng come faster
  ];
  declare totalDHLabel: Label;
  declare speedLabel: Label;
  declare timeBar: ProgressBar;
  declare xiuXingLabel: Label;
  declare huashengLabel: Label;
  declare curLvLabel: Label;
  declare xXCostLabel: Label;
  declare hSCostLabel: Label;
  declare needDHLabel1: Label;
  declare needDHLabel2: Label;
  declare maxXXLabel: Label;
  declare maxHSLabel: Label;
  declare fcComp: FcCell;
  declare detailBtn: Button;
  declare tizhiBtn: Button;
  declare xiuxingBtn: Button;
  declare huashengBtn: Button;
  declare cfrsBtn?: Button;
  declare descImg: Image;
  declare descGrp: Group;
  declare descTitleLabel: Label;
  declare descLabel: Label;
  /** Seconds of one period, and those that have passed of it. */
  private readonly dHPTime = XiuchanCfg.ins().getDaoHengProduceTime();
  /**
   * Starts at 0 with the panel and pauses while it is hidden, so it measures time on show.
   */
  private curTick = 0;

  protected override regDots(): void {
    this.regDot(DotUtil.genXiuchanDotType(Dot_Tizhi), this.tizhiBtn);
    this.regDot(DotUtil.genXiuchanDotType(Dot_Xiuchan, Track_Xiuxing), this.xiuxingBtn);
    this.regDot(DotUtil.genXiuchanDotType(Dot_Xiuchan, Track_Huasheng), this.huashengBtn);
  }
  protected override initCommon(): void {
    // One panel serves both tracks; the type passed here is what tells them apart.
    this.bindPanel(this.xiuxingBtn, Panel.Panel_XcUpSucceedRateUI, { type: Track_Xiuxing });
    this.bindPanel(this.huashengBtn, Panel.Panel_XcUpSucceedRateUI, { type: Track_Huasheng });
    this.bindPanel(this.tizhiBtn, Panel.Panel_XcTizhiUI);
    this.bindPanel(this.detailBtn, Panel.Panel_XcDetailAdditionUI);
    // The icon and the text itself both toggle the text, so a tap on the open text closes it.
    for (const part of [this.descImg, this.descGrp]) this.bindTap(part, () => show(!this.descGrp.visible, this.descGrp));
    show(false, this.cfrsBtn, this.descGrp);
    this.refreshDescGrp();
    // Hundredths let the bar move smoothly, while the label rounds down to whole seconds. With a
    // period of 10 seconds the maximum is 1000, and after 2.5 seconds the value 250 reads as 2/10.
    this.timeBar.maximum = this.dHPTime * EXPBAR_FACTOR;
    this.timeBar.labelFunction = (value, maximum) => `${Math.floor(value / EXPBAR_FACTOR)}/${Math.floor(maximum / EXPBAR_FACTOR)}`;
    this.ask();
  }
  private refreshDescGrp(): void {
    const id = SysDescCfg.ins().getSysDescIdByKey(HELP);
    // Without an entry for the help key the labels keep what the skin gave them.
    if (!id) return;
    this.descTitleLabel.htmlText = SysDescCfg.ins().getSysDescTitle(id);
    this.descLabel.htmlText = SysDescCfg.ins().getLines(HELP, MAX_LINES).join('\n');
  }
  private ask(): void {
    this.requestMsg(Net.NetMsg_XIUCHAN_Info, { type: Info_Daoheng });
  }

  override update(dt: number): void {
    super.update(dt);
    // A period of 0 has to stop here: the comparison below would otherwise succeed in each frame
    // and send a request every time.
    if (!this.dHPTime || !this.shown) return;
    this.curTick += dt;
    this.timeBar.value = Math.ceil(this.curTick * EXPBAR_FACTOR);
    if (this.curTick < this.dHPTime) return;
    // Starts over from 0 without carrying the excess, so a long frame causes a single request.
    this.curTick = 0;
    this.ask();
  }

  protected override refresh(): void {
    // The rate is a range, shown as lowest and highest gain for one period.
    const [min, max] = daohengRate();
    this.totalDHLabel.text = UIUtil.getValueStr2(XiuchanMgr.ins().getTotalDaoHeng());
    this.speedLabel.text = `(${min}~${max})/${this.dHPTime}${SN.GS('miao')}`;
    this.refreshXiuXingHuaSheng();
    this.refreshFc();
  }
  private refreshXiuXingHuaSheng(): void {
    this.refreshTrack(Track_Xiuxing, this.xiuXingLabel, this.xXCostLabel, this.needDHLabel1, this.maxXXLabel);
    this.refreshTrack(Track_Huasheng, this.huashengLabel, this.hSCostLabel, this.needDHLabel2, this.maxHSLabel);
    // One label for both tracks together, so it is set here and not in refreshTrack.
    this.curLvLabel.text = lowerGradeName();
  }
  /**
   * The labels go by position: name, cost, need, max. The type Label[] does not check their order
   * or number, so each call has to keep to it.
   */
  private refreshTrack(track: number, ...[name, cost, need, max]: Label[]): void {
    const isMax = XiuchanUtil.isXiuxingMaxGrade(track);
    name.text = gradeName(track);
    cost.text = UIUtil.getValueStr2(trackCost(track));
    // Cost and the word beside it give way to the label for the top grade, so the two kinds are
    // never visible together.
    show(!isMax, cost, need);
    show(isMax, max);
  }
  private refreshFc(): void {
    // The attributes of both tracks and of tizhi are summed first, and the capacity is worked out
    // once from the sum.
    UIUtil.setFcComp(this.fcComp, fcOfMerged(sumAttrs([...trackAttrs(Track_Xiuxing), ...trackAttrs(Track_Huasheng), ...tizhiAttrs()])));
    const { fcLabel } = this.fcComp;
    // Depends on the width of the number, so it has to follow setFcComp. A label at 100 with a
    // width of 60 ends at 160, and the button stays at 188; with a width of 120 it moves to 220.
    this.detailBtn.x = Math.max(fcLabel.x + fcLabel.textWidth, DETAIL_MIN_X);
  }
}
