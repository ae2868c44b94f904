/*
 * Raises the seal of the selected talisman and shows its level, beads, attributes and price. The
 * base class handles the selection and the requests, while `mayStep` decides whether a request
 * goes out and `refreshSelected` draws the outcome. Level and experience come from `XiuchanMgr`,
 * limits and prices from `XiuchanCfg`, both read anew on each call, so nothing is kept here
 * between two redraws.
 */
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { showEnd } from '../../../common/growth/showEnd';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { shortEnergy, showEnergyCost } from '../xiuchan/costCells';
import { Fuzhou_Zhouyin } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { FuzhouStepTab } from './FuzhouStepTab';
import { canSeal } from './lines';
import { Tab_Zhouyin } from './tabs';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();

/** Raises the seal of a worn talisman with energies; each level fills bead by bead. */
export class SubXcjnZhouyinUI extends FuzhouStepTab {
  readonly pskinName = 'subXcjnZhouyinUISkin';
  protected readonly tabType = Tab_Zhouyin;
  protected readonly step = Fuzhou_Zhouyin;
  protected readonly emptyTip = 'fuzhou_zhouyin_detail_tip';
  /** The beads that fill one level. */
  declare beadImgList: Parts<Image, 3>;
  declare lvLabel: Label;
  /** The price with its caption. */
  declare costGrp?: Group;
  declare upgradeItemImgList: Parts<Image, 4>;
  declare upgradeItemCostLabelList: Parts<Label, 4>;
  declare attrLabelList: Parts<Label, 3>;

  protected canStep(type: number): boolean {
    // Lights the dots on the buttons; a tap is judged separately by `mayStep`, which also gives
    // the reason for a refusal.
    return canSeal(type);
  }
  protected mayStep(type: number): boolean {
    const lv = mgr().getFuzhouZhouyinLvByType(type);
    const cost = cfg().getZhouyinCost(type, lv);
    // A level without a configured price is treated like the highest one, as there is nothing to
    // pay for a further step.
    if (lv >= cfg().getZhouyinMaxLv(type) || !cost) {
      SN.AMTK('aux_maxlv_tip');
      return false;
    }
    // The first lacking energy, or a falsy value when all can be paid; it serves both as the name
    // in the message and as the result.
    const short = shortEnergy(cost);
    if (short) SN.AMT(cfg().getLingnengName(short) + SN.GS('aux_item_count_not_enough'));
    return !short;
  }

  protected refreshSelected(type: number): void {
    this.refreshDetailGrp(type);
    // The list counts in the share of the unfinished level, so the attributes and the rating may
    // grow with experience, before the level itself rises.
    const attrs = mgr().getFuzhouZhouyinAttrListByType(type);
    fillAttrs(this.attrLabelList, attrs, { sep: '+', colour: GREEN_COLOR1_STR });
    setFcComp(this.fcComp, fcOfEach(attrs));
    const lv = mgr().getFuzhouZhouyinLvByType(type);
    const isTop = lv >= cfg().getZhouyinMaxLv(type);
    // The price belongs to the present level, and at the top an empty list takes its place.
    showEnergyCost(this.upgradeItemImgList, this.upgradeItemCostLabelList, isTop ? [] : cfg().getZhouyinCost(type, lv));
    showEnd(isTop, [this.costGrp], [this.upgradeBtn, this.autoUpgradeBtn]);
  }
  private refreshDetailGrp(type: number): void {
    // Only full beads are lit: with 10 experience to a bead, 25 gives 2.5, rounded down to 2, so
    // beads 0 and 1 light up. If the size of a bead is 0 or missing, dividing by `Infinity` leaves
    // them all dark.
    const lit = Math.floor(mgr().getFuzhouZhouyinExpByType(type) / (cfg().getZhouyinPerExp() || Infinity));
    this.beadImgList.forEach((bead, i) => (bead.source = i < lit ? '357zhouyin_zhuzi02' : '357zhouyin_zhuzi01'));
    this.lvLabel.text = String(mgr().getFuzhouZhouyinLvByType(type));
  }
}
