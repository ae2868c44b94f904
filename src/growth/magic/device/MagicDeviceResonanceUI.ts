/*
 * Shows which stage of shared attributes the total stars of the worn devices have reached, and
 * what the next stage would give. Each redraw takes the total from MagicDeviceMgr and asks
 * MagicDeviceCfg for the threshold reached, the one that follows and the attributes. The labels
 * for the next stage are filled only if there is one, and the sum of the present stage is handed
 * on for comparison.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';

const starsText = (stars: number): string => SN.GS('magic_device_starslv') + stars;

/** What the stars of all worn devices give together, and what comes next. */
export class MagicDeviceResonanceUI extends PanelUILayer {
  readonly pskinName = 'magicDeviceResonanceUISkin';
  declare effLabel: Label;
  declare masterLvLabel: Label;
  declare masterLabel: Label;
  declare activeImg: Image;
  declare curEffLabel: Label;
  declare curAttr1Label: Label;
  declare curAttr2Label: Label;
  declare curAttr3Label: Label;
  declare nextEffGrp: Group;
  declare nextEffLabel: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  /** How much capacity the next stage adds. */
  declare fcLabel: Label;
  declare hasMaxLvLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this, true);
  }
  protected override refresh(): void {
    const cfg = MagicDeviceCfg.ins();
    const stars = MagicDeviceMgr.ins().getTotalStars();
    const now = cfg.getNowActiveTotalStarByStars(stars);
    const next = cfg.getNextTotalStarByStars(stars);
    const attrs = cfg.getAttrsByStars(stars);
    this.effLabel.text = starsText(stars);
    this.masterLvLabel.text = cfg.getIdByStars(stars) + SN.GS('jie');
    // Without a next threshold the total stands on both sides: 37 stars read (37/40) before a
    // stage at 40, but 52 read (52/52) once nothing follows.
    this.masterLabel.text = `(${stars}/${next ?? stars})`;
    this.curEffLabel.text = starsText(now);
    // A threshold of 0 means that no stage is reached yet, so the line is hidden instead of
    // telling of zero stars.
    show(now > 0, this.curEffLabel);
    this.activeImg.source = attrs.length ? '06yijihuo' : '06weijihuo';
    fillAttrs([this.curAttr1Label, this.curAttr2Label, this.curAttr3Label], attrs, { sep: '+' });
    show(!next, this.hasMaxLvLabel);
    show(!!next, this.nextEffGrp, this.fcLabel);
    if (next) this.refreshNext(next, fcOfEach(attrs));
  }
  private refreshNext(stars: number, fcNow: number): void {
    const attrs = MagicDeviceCfg.ins().getAttrsByStars(stars);
    fillAttrs([this.nextAttr1Label, this.nextAttr2Label, this.nextAttr3Label], attrs, { sep: '+' });
    this.nextEffLabel.text = starsText(stars);
    // Only the gain is shown: with sums of 1200 now and 1500 at the next stage, PARAM1 becomes
    // 300.
    this.fcLabel.text = SN.GS('magic_device_ketishengzhanli').replace('PARAM1', String(fcOfEach(attrs) - fcNow));
  }
}
