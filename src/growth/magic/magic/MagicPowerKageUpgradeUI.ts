/*
 * Lets the player pick one point of a kage, see its attributes and pay for its next level. The
 * selected point id is the one piece of state kept here: the cells set it, and the cost, the
 * texts, the dot on the button and the upgrade request all read it. Levels are read from the
 * manager and change only when the server has answered, after which the listed messages redraw the
 * panel. The skill is merely shown, with a tap leading to its own panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { StrUtil } from '../../../boot/StrUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { StepPayment } from '../../../common/growth/payment';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { linkToSources } from '../../../common/source/sources';
import { setGrey } from '../../../common/uiTouch';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import * as Net from '../../../ids/netMessages';
import { Panel_MagicPowerKageAttrDetailUI, Panel_MagicPowerKageSkillUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { pairsOf } from './attrTexts';
import { showCost } from './costLine';
import { showKage } from './kageLooks';
import type { KagePointCell } from './KagePointCell';
import { canRaisePoint } from './lines';
import { MagicPowerCfg } from './MagicPowerCfg';
import { MagicPowerMgr } from './MagicPowerMgr';

/** Raises the points of one kage. */
export class MagicPowerKageUpgradeUI extends PanelUILayer<{ kageId: number }> {
  readonly pskinName = 'magicPowerKageUpgradeUISkin';
  /**
   * Bag changes are among them because a level is paid for with an item, so what the player can
   * afford may change while the panel is open.
   */
  protected override readonly redrawsOn = [Net.NetMsg_MAGIC_onMagicPowerInfoNty, Net.NetMsg_MAGIC_PowerKageUpgrade, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare kageImg: Image;
  declare nameLabel: Label;
  declare detailBtn: Button;
  declare pointCellList: Parts<KagePointCell, 6>;
  /** The lines from the kage to each point. */
  declare lineGrpList: Parts<Group, 6>;
  declare skillGrp: Group;
  declare skillImg: Image;
  declare skillQualityImg: Image;
  declare skillNameLabel: Label;
  declare skillLvLabel: Label;
  declare pointNameLabel: Label;
  declare attrLabelList: Parts<Label, 4>;
  declare btnGrp: Group;
  declare upgradeBtn: Button;
  declare costImg: Image;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare pointMaxLabel: Label;
  private readonly mgr = MagicPowerMgr.ins();
  private readonly pointIds = MagicPowerCfg.ins().getPointIds();
  private readonly payment = new StepPayment(this, true);
  /**
   * Initialisers run in the order of declaration, so this one must stay below pointIds. The first
   * point starts out selected, or 0 if there are no ids.
   */
  private pointId = this.pointIds[0] ?? 0;

  /**
   * Worked out on each read, so it follows both the selection and the level. It is undefined at
   * the top level and before the first info push, and every reader here has to allow for that.
   */
  private get cost(): ReturnType<MagicPowerMgr['getPointCost']> {
    return this.mgr.getPointCost(this.data.kageId, this.pointId);
  }
  protected override initCommon(): void {
    const ofKage = { kageId: this.data.kageId };
    this.bindFrame(this.bgComp);
    this.bindPanel(this.detailBtn, Panel_MagicPowerKageAttrDetailUI, ofKage);
    this.bindTap(this.skillGrp, () => openPanel(Panel_MagicPowerKageSkillUI, ofKage));
    this.pointCellList.forEach((cell, i) => this.bindTap(cell, () => this.select(this.pointIds[i])));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
    this.payment.bindAutoBuy(this.autoBuyCheck);
    // The item is looked up by a function, since selecting another point may change which one is
    // needed.
    linkToSources(this.srcLabel, () => this.cost?.[0]);
  }
  private select(pointId: number): void {
    this.pointId = pointId;
    this.refresh();
  }

  protected override refresh(): void {
    const { kageId } = this.data;
    showKage(kageId, this.kageImg, this.nameLabel);
    const lines = this.lineGrpList;
    this.pointCellList.forEach((cell, i) => {
      const id = this.pointIds[i];
      // The skin has six cells and six lines, whatever the number of configured points. With five
      // ids, the sixth cell and its line are hidden, and the return keeps the missing id out of
      // the calls below.
      show(id !== undefined, cell, lines[i]);
      if (id === undefined) return;
      cell.show(kageId, id, id === this.pointId, canRaisePoint(kageId, id));
      // A line is grey while its point is still at level 0.
      setGrey(lines[i], !this.mgr.getPointLv(kageId, id));
    });
    this.refreshSkill();
    this.refreshPoint();
  }
  private refreshSkill(): void {
    const { kageId } = this.data;
    const cfg = MagicPowerCfg.ins();
    const lv = this.mgr.getSkillLv(kageId);
    this.skillImg.source = cfg.getSkillIcon(kageId, lv);
    this.skillQualityImg.source = cfg.getSkillQualityIcon(kageId, lv);
    this.skillNameLabel.text = cfg.getSkillName(kageId, lv);
    this.skillLvLabel.text = String(lv);
    setGrey(this.skillImg, !lv);
  }
  private refreshPoint(): void {
    const { kageId } = this.data;
    const { pointId, cost } = this;
    const cfg = MagicPowerCfg.ins();
    const name = cfg.getKagePName(cfg.getKageResCfgId(kageId, pointId));
    const isTop = this.mgr.isCannotUpgradePoint(kageId, pointId);
    this.pointNameLabel.text = StrUtil.ins().getParamStr('magic_power_point_namelv', name, this.mgr.getPointLv(kageId, pointId));
    fillAttrs(this.attrLabelList, pairsOf(this.mgr.getPointAttrList(kageId, pointId)), { sep: '+', colour: GREEN_COLOR1_STR });
    // The button group depends on the cost and the label on the top level, as the two are not
    // plain opposites: before the first push there is no cost although the top is not reached, so
    // the buttons are hidden without the label claiming that the point is full.
    show(!!cost, this.btnGrp);
    show(isTop, this.pointMaxLabel);
    if (cost) showCost(this.costImg, this.costLabel, cost);
    this.switchDotImg(this.upgradeBtn, canRaisePoint(kageId, pointId));
  }

  private upgrade(): void {
    const [itemId, need] = this.cost ?? [0, 0];
    // A missing cost becomes a need of 0 and ends here, as does a price of 0. Nothing is sent
    // either unless the payment settles. The level is not raised locally, so the panel keeps
    // showing the old one until the server answers.
    if (!need || !this.payment.settle({ itemId, need, buy: 'gold' }, () => {})) return;
    this.requestOnce(
      Net.NetMsg_MAGIC_PowerKageUpgrade,
      { id: this.data.kageId, index: this.pointId, autoCost: this.autoBuyCheck.selected },
      undefined,
      `point ${this.pointId}`,
    );
  }
}
