/*
 * Shows the array that gathers foqi, or one of the five lines that foqi raises, and sends the
 * upgrades of both. Taps on a line or on the clip in the middle set the selected type, and the
 * redraw picks the matching group from it. While the panel is shown, a ring fills once every five
 * seconds and then asks the server for fresh values. The figures come from the manager and the
 * costs and attributes from the config, so nothing is raised locally before the server has
 * answered.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { showEnd } from '../../../common/growth/showEnd';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { SectorShape } from '../../../platform/display/SectorShape';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { shortEnergy, showEnergyCost } from './costCells';
import { canRaiseXianzhen } from './lines';
import { FoqiTypeList, Info_Foqi, Upgrade_Foqi, Upgrade_Xianzhen } from './lists';
import { FOQI_CLIP, type XcFoqiLineCell } from './XcFoqiLineCell';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';

const HELP = 'xiuchan_foqi_get_desc';
/** The ring: its radius, which is also its place, and the seconds of one round. */
const RADIUS = 140;
/**
 * Also the interval of the requests to the server: a smaller value means more traffic, not only a
 * faster ring.
 */
const ROUND = 5;
/**
 * Degrees of the full ring.
 */
const WHOLE = 360;
/** Stands for the page of the array that gathers foqi, in place of a line. */
const OVERVIEW = 0;
/**
 * Looked up at each use, so nothing is fetched while the module loads.
 */
const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();

/** Foqi is gathered by an array and raises five lines. */
export class SubXcFoqiUI extends PanelUILayer {
  readonly pskinName = 'subXcFoqiUISkin';
  /**
   * Bag changes and energy messages count too, not only answers about foqi itself.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_XIUCHAN_Nty30617,
    Net.NetMsg_XIUCHAN_Nty30618,
    Net.NetMsg_BAG_onItemChange,
    'XiuchanLingnengNty',
  ];
  declare partTypeList: Parts<XcFoqiLineCell, 1, 0>;
  declare fofaBtn: Button;
  declare upBtn: Button;
  declare detailBtn: Button;
  declare upgradeBtn: Button;
  declare mcGrp: Group;
  declare descImg: Image;
  declare markGrp: Group;
  declare foqiBar: Image;
  declare totalXianqiLabel: Label;
  declare costXianqiLabel: Label;
  declare newGrp: Group;
  declare oldGrp: Group;
  declare selImg: Image;
  declare efficiencyTimeLabel: Label;
  declare zhenLvLabel: Label;
  declare efficiencyLabel: Label;
  declare costTitleLabel?: Label;
  declare costImgList: Parts<Image>;
  declare costLabelList: Parts<Label>;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare fcComp: FcCell;
  /** The line that is shown, or `OVERVIEW`. */
  private type = OVERVIEW;
  /**
   * Used as the mask of the bar; its angle decides how much of the bar can be seen.
   */
  private readonly shape = new SectorShape(RADIUS);
  /**
   * Seconds since the last request. It stands still while the panel is hidden and goes on from
   * there when it is shown again.
   */
  private curTick = 0;

  /**
   * Asks for the values at once, as the first request from the ring would come only after a full
   * round.
   */
  protected override initCommon(): void {
    this.ask();
    this.bindPanel(this.fofaBtn, Panel.Panel_XcFofaUI);
    this.bindPanel(this.detailBtn, Panel.Panel_XcFoqiDetailUI);
    this.bindPanel(this.descImg, Panel.Panel_SysDescUI, { key: HELP });
    this.bindTap(this.upBtn, () => this.up());
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
    // Cells and FoqiTypeList go together by index, so the list needs an entry for each cell of the
    // skin.
    this.partTypeList.forEach((cell, i) => {
      cell.init(FoqiTypeList[i]!);
      this.bindTap(cell, () => this.show(FoqiTypeList[i]!));
    });
    UIUtil.addMcToGrp(this.mcGrp, FOQI_CLIP);
    this.bindTap(this.mcGrp, () => this.show(OVERVIEW));
    this.initRing();
  }
  private initRing(): void {
    this.shape.x = this.shape.y = RADIUS;
    this.markGrp.addChild(this.shape);
    // Without the mask the bar would be seen whole all the time.
    this.foqiBar.mask = this.shape;
  }
  protected override regDots(): void {
    this.regDot(Badge.XiuchanXianfa, this.fofaBtn);
  }
  private ask(): void {
    this.requestMsg(Net.NetMsg_XIUCHAN_Info, { type: Info_Foqi });
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.shown) return;
    this.curTick += dt;
    // After 1.25 of 5 seconds the angle is 1.25 / 5 * 360 = 90. The minimum keeps a long frame
    // from turning the ring beyond 360.
    this.shape.angle = (Math.min(this.curTick, ROUND) / ROUND) * WHOLE;
    if (this.curTick < ROUND) return;
    // Time beyond the round is dropped, so one long frame leads to one request and not to several.
    this.curTick = 0;
    this.ask();
  }

  /**
   * Redraws from values already at hand; choosing a page sends nothing.
   */
  private show(type: number): void {
    this.type = type;
    this.refresh();
  }
  protected override refresh(): void {
    this.totalXianqiLabel.text = UIUtil.getValueStr(mgr().getFoqiRemnantCount());
    this.partTypeList.forEach((cell, i) => cell.showLine(FoqiTypeList[i]!));
    this.refreshXianzhen();
    UIUtil.setFcComp(this.fcComp, fcOfEach(mgr().getXianqiFiveLineAttrs()));
    this.refreshDetailGrp();
  }
  private refreshXianzhen(): void {
    const lv = mgr().getFoqiXianzhenLv();
    this.efficiencyTimeLabel.text = SN.GS('每PARAM秒聚集佛气').replace('PARAM', String(cfg().getFoqiXianzhenChanchuCD(lv)));
    this.zhenLvLabel.text = SN.GS('PARAM级聚灵阵').replace('PARAM', String(lv));
    this.efficiencyLabel.text = mgr().getFoqiEifficiencite() + SN.GS('点');
    // Undefined at the top level, where no next level follows. That both ends the cost display and
    // tells showEnd that the array is finished.
    const cost = cfg().getFoqiXianzhenUpgradeCost(lv);
    showEnergyCost(this.costImgList, this.costLabelList, cost);
    showEnd(!cost, [this.costTitleLabel], [this.upgradeBtn]);
    this.switchDotImg(this.upgradeBtn, canRaiseXianzhen());
  }
  private refreshDetailGrp(): void {
    const isOverview = this.type === OVERVIEW;
    // OVERVIEW matches no line cell, so on that page all their selection marks are off.
    this.partTypeList.forEach((cell, i) => show(FoqiTypeList[i] === this.type, cell.selImg));
    show(isOverview, this.selImg, this.oldGrp);
    show(!isOverview, this.newGrp);
    // Line values are read only for a real line, since OVERVIEW is not one.
    if (!isOverview) this.refreshLine(this.type);
  }
  private refreshLine(line: number): void {
    const star = mgr().getFoqiStarByLine(line);
    // The level counts within a star, so the star has to be read first and is passed along with
    // the line.
    const lv = mgr().getFoqiLvByLine(line, star);
    const held = mgr().getFoqiRemnantCount();
    // A cost of 0 means that no step follows, and showEnd below relies on that.
    const cost = cfg().getFoqiUpgradeCost(line, star, lv);
    this.costXianqiLabel.text = `${held}/${cost}`;
    this.costXianqiLabel.textColor = held >= cost ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    showEnd(!cost, [this.costXianqiLabel], [this.upBtn]);
    // Never beyond the last level of this star: at level 9 of 10 the next is 10, and at 10 it
    // stays 10, so both lists then show the same attributes.
    const next = Math.min(lv + 1, cfg().getFoqiMaxLv(line, star));
    fillAttrs(this.attrLabelList, cfg().getFoqiUpgradeAttrs(line, star, lv), { sep: '+' });
    fillAttrs(this.nextAttrLabelList, cfg().getFoqiUpgradeAttrs(line, star, next), { sep: '+' });
  }

  /** The server tells whether the points suffice. */
  private up(): void {
    // Takes the line from the selection, and redraws only the detail part once the answer is in.
    this.requestOnce(Net.NetMsg_XIUCHAN_Upgrade, { id: this.type, type: Upgrade_Foqi }, () => this.refreshDetailGrp());
  }
  /**
   * Unlike a line, the array is checked here first: the first energy found short is named in a tip
   * and no request goes out.
   */
  private upgrade(): void {
    const short = shortEnergy(cfg().getFoqiXianzhenUpgradeCost(mgr().getFoqiXianzhenLv()));
    if (short) return SN.AMT(cfg().getLingnengName(short) + SN.GS('n_no_enough'));
    this.requestOnce(Net.NetMsg_XIUCHAN_Upgrade, { type: Upgrade_Xianzhen });
  }
}
