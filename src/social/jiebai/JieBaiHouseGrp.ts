import { NetMsgHdlr, requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { bindTap } from '../../boot/touch';
import { fcOfEach } from '../../common/growth/fcSums';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { hexColor } from '../../common/uiColors';
import { type FcComp, setFcComp } from '../../common/uiFormat';
import { maxProgress } from '../../common/uiStars';
import { NetMsg_JIEBAI_ChangeJieBaiMember, NetMsg_JIEBAI_UpdateJieBaiHouse } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { type Button, Component, type Image, type Label, type ProgressBar } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { Ask_May } from './asks';
import { changeTitle } from './changeTitle';
import { JieBaiCfg } from './JieBaiCfg';
import { JieBaiMgr } from './JieBaiMgr';
import { ENOUGH_COLOUR, JieBaiUtil, SHORT_COLOUR } from './JieBaiUtil';

/** The common house of who has sworn, and what becomes of the group. */
export class JieBaiHouseGrp extends Component {
  static override readonly keepsParts = true;
  declare houseImg: Image;
  declare houseNameLabel: Label;
  declare houseTitleImg: Image;
  declare houseLvLabel: Label;
  declare houseExpBar: ProgressBar;
  /** The player's affection points, and what a step costs. */
  declare affectionLabel: Label;
  declare needLabel: Label;
  declare fcComp: FcComp;
  declare detailBtn: Button;
  declare houseLvUpgradeBtn: Button;
  declare houseOneKeyUpgradeBtn: Button;
  declare titleBtn: Button;
  declare duanyiBtn: Button;

  protected override onUIComplete(): void {
    bindTap(this.detailBtn, () => openPanel(Panel.Panel_JieBaiHouseDetailUI));
    bindTap(this.houseLvUpgradeBtn, () => this.upgrade(false));
    bindTap(this.houseOneKeyUpgradeBtn, () => this.upgrade(true));
    bindTap(this.titleBtn, askForChange);
    bindTap(this.duanyiBtn, () => {
      if (JieBaiMgr.ins().isOwnFaQiPerson()) openPanel(Panel.Panel_JieBaiPersonsKictoutUI);
      else JieBaiUtil.askToLeave();
    });
  }

  private get cost(): number | undefined {
    return JieBaiCfg.ins().getHouseUpgradeCostNumByLv(JieBaiMgr.ins().getHouseLv());
  }
  private get isTop(): boolean {
    const mgr = JieBaiMgr.ins();
    const cfg = JieBaiCfg.ins();
    return mgr.getHouseLv() >= cfg.getHouseUpgradeMaxLv() && mgr.getHouseEXP() >= cfg.getHouseUpgradeNeedExpByLv(cfg.getHouseUpgradeMaxLv());
  }
  private get isPaid(): boolean {
    return this.cost !== undefined && RoleMgr.ins().getAffectionPoints() >= this.cost;
  }
  refresh(): void {
    const mgr = JieBaiMgr.ins();
    const cfg = JieBaiCfg.ins();
    const grade = mgr.getHouseGrade() ?? 0;
    const lv = mgr.getHouseLv();
    this.houseImg.source = JieBaiUtil.getHouseBgByGrade(grade);
    this.houseNameLabel.text = cfg.getHouseHouseNameByGrade(grade);
    this.houseTitleImg.source = JieBaiUtil.getTitleUrl(mgr.getTitleHeadId(), mgr.getBrohtersInfo().length, mgr.getTitleFootId());
    this.houseLvLabel.text = String(lv);
    this.houseExpBar.maximum = cfg.getHouseUpgradeNeedExpByLv(lv);
    this.houseExpBar.value = mgr.getHouseEXP();
    maxProgress(this.houseExpBar, mgr.getHouseEXP() >= this.houseExpBar.maximum);
    this.affectionLabel.text = String(RoleMgr.ins().getAffectionPoints());
    this.affectionLabel.textColor = hexColor(this.isPaid ? ENOUGH_COLOUR : SHORT_COLOUR);
    this.needLabel.text = String(this.cost ?? '');
    const open = cfg.getHouseAttrTypeByGrade(grade);
    const attrs = Object.entries(mgr.getUpgradeHouseAttrs()).map(([type, value]): [number, number] => [Number(type), value]);
    setFcComp(this.fcComp, fcOfEach(attrs.filter(([type]) => open.includes(type))));
    this.houseLvUpgradeBtn.visible = this.houseOneKeyUpgradeBtn.visible = !this.isTop;
  }

  private upgrade(oneKey: boolean): void {
    if (this.isTop) return;
    if (this.isPaid) requestOnce(NetMsg_JIEBAI_UpdateJieBaiHouse, { oneKey });
    else SN.AMTK('jiebai_affection_not_enough');
  }
}

/** Offers to change the group's title, or who leads it. */
function askForChange(): void {
  const changePerson = (): void =>
    NetMsgHdlr.ins().requestMsg(NetMsg_JIEBAI_ChangeJieBaiMember, { type: Ask_May }, () => openPanel(Panel.Panel_JieBaiLeaderChangeUI));
  confirm({
    msg: SN.GS('n_please_doing_need_to_do'),
    confirmStr: SN.GS('n_changetitle'),
    cancelStr: SN.GS('n_changeperson'),
    confirmFunc: changeTitle,
    cancelFunc: changePerson,
  });
}
