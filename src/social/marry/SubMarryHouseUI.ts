import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { setImageAndAnchor } from '../../boot/ui/images';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import { GREEN_COLOR2, RED_COLOR2 } from '../../common/uiColors';
import { type FcComp, setFcComp2 } from '../../common/uiFormat';
import { Badge } from '../../ids/badges';
import {
  NetMsg_MARRY_HouseDecorate,
  NetMsg_MARRY_HouseUpgrade,
  NetMsg_MARRY_MarryInfoNty,
  NetMsg_PLAYER_onRoleAttrChangedNty,
} from '../../ids/netMessages';
import { Panel_HouseAttrUI } from '../../ids/panels';
import type { Button, Group, Image, Label, ProgressBar } from '../../platform/ui/controls';
import { PlayerBuffCfg } from '../../role/PlayerBuffCfg';
import { RoleMgr } from '../../role/RoleMgr';
import { type Sale, sellWhile } from '../../shop/pay';
import { MarryCfg } from './MarryCfg';
import { MarryMgr } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

/** The couple's house: intimacy raises it, and a grander kind of marriage opens more of its attributes. */
export class SubMarryHouseUI extends PanelUILayer {
  readonly pskinName = 'subMarryHouseUISkin';
  protected override readonly redrawsOn = [NetMsg_MARRY_MarryInfoNty, NetMsg_PLAYER_onRoleAttrChangedNty];
  declare houseImg: Image;
  declare singleGrp: Group;
  declare houseGrp: Group;
  declare houseNameLabel: Label;
  declare lvLabel: Label;
  declare expBar: ProgressBar;
  declare intimacyLabel: Label;
  declare fcComp: FcComp;
  declare attrBtn: Button;
  declare upBtn: Button;
  /** The next kind of marriage, and its price. */
  declare decorateGrp: Group;
  declare decorateNameLabel: Label;
  declare decorateFcLabel: Label;
  /** What the house gives both partners when they travel. */
  declare decorateBuffLabel?: Label;
  declare decorateCostImg: Image;
  declare decorateCostLabel: Label;
  declare decorateBtn: Button;

  protected override initCommon(): void {
    this.bindPanel(this.attrBtn, Panel_HouseAttrUI);
    this.bindTap(this.upBtn, () => this.upgrade());
    this.bindTap(this.decorateBtn, () => sellWhile(this, () => this.decoration()));
  }
  protected override regDots(): void {
    this.regDot(Badge.MarryHouseUp, this.upBtn);
  }

  /** The next grander kind of house; undefined for the grandest. */
  private get nextKind(): number | undefined {
    return MarryCfg.ins()
      .getMarryIds()
      .find((kind) => kind > MarryMgr.ins().getMarryId());
  }
  /** The last level is worked on, too, until its bar is full. */
  private get isTop(): boolean {
    const mgr = MarryMgr.ins();
    const top = MarryCfg.ins().getHouseMaxLv();
    return mgr.getHouseLv() >= top && mgr.getHouseExp() >= MarryCfg.ins().getHouseUpgradeExp(top);
  }
  protected override refresh(): void {
    const mgr = MarryMgr.ins();
    const cfg = MarryCfg.ins();
    const isMarried = mgr.hasMate();
    this.houseGrp.visible = isMarried;
    this.singleGrp.visible = !isMarried;
    const kind = isMarried ? mgr.getMaxMarryId() : cfg.getMarryIds()[0];
    setImageAndAnchor(this.houseImg, cfg.getMarryHouseImgUrl(kind), 0.5, 0.5);
    if (isMarried) this.refreshHouse(kind);
  }
  private refreshHouse(kind: number): void {
    const mgr = MarryMgr.ins();
    const cfg = MarryCfg.ins();
    const lv = mgr.getHouseLv();
    const exp = mgr.getHouseExp();
    const intimacy = RoleMgr.ins().getIntimacy();
    this.houseNameLabel.text = cfg.getMarryHouseName(kind);
    this.lvLabel.text = lv + SN.GS('ji');
    this.expBar.maximum = cfg.getHouseUpgradeExp(lv);
    this.expBar.value = exp;
    this.intimacyLabel.text = `${intimacy}/${MarryCfg.UPGRADE_EXP}`;
    this.intimacyLabel.textColor = intimacy >= MarryCfg.UPGRADE_EXP ? GREEN_COLOR2 : RED_COLOR2;
    setFcComp2(this.fcComp, MarryUtil.calcHouseTotalFc(lv, exp));
    this.upBtn.visible = !this.isTop;
    this.refreshDecorate(this.nextKind);
  }
  private refreshDecorate(kind: number | undefined): void {
    const cfg = MarryCfg.ins();
    this.decorateGrp.visible = kind !== undefined;
    if (kind === undefined) return;
    this.decorateNameLabel.text = cfg.getMarryName(kind);
    const gain = MarryUtil.calcDecorateUpFc(kind);
    this.decorateFcLabel.text = `+${gain}`;
    this.decorateFcLabel.visible = gain > 0;
    if (this.decorateBuffLabel) this.decorateBuffLabel.text = PlayerBuffCfg.ins().getDesc(cfg.getMarryBuffId(kind));
    this.decorateCostImg.source = getAttrTypeImg(cfg.getMarryCostType(kind));
    this.decorateCostLabel.text = String(cfg.getMarryCost(kind) ?? '');
  }

  private upgrade(): void {
    if (this.isTop) return;
    if (RoleMgr.ins().getIntimacy() < MarryCfg.UPGRADE_EXP) SN.AMTK('marry_house_intimacy_not_enough');
    else this.requestOnce(NetMsg_MARRY_HouseUpgrade, undefined);
  }
  private decoration(): Sale | void {
    const cfg = MarryCfg.ins();
    const kind = this.nextKind;
    if (kind === undefined) return;
    const send = (): void => this.requestOnce(NetMsg_MARRY_HouseDecorate, { marryId: kind }, () => SN.AMTK('marry_house_decorate_success'));
    const ask = SN.GS('marry_house_decorate_confirm').replace('NAME', cfg.getMarryName(kind));
    return { ask, currency: cfg.getMarryCostType(kind), price: cfg.getMarryCost(kind), send };
  }
}
