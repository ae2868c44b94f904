/*
 * Shows one card, named by the `id` with which the panel is opened, and sends nothing. `refresh`
 * fills the header from the configuration and from what the player has reached, then hands over to
 * `refreshAttrs` for the two columns of values.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import { initTujianCardItem1 } from '../../../common/item/uiTujianCell';
import { getFcValueStr } from '../../../common/uiFormat';
import { followLabel } from '../../../common/uiLayout';
import { setGrey } from '../../../common/uiTouch';
import type { Label } from '../../../platform/ui/controls';
import type { TujianCardCell } from './TujianCardCell';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';
import { TujianUtil } from './TujianUtil';

const BEHIND_NAME = -4;

/** What a card gives by itself and by its stars. */
export class TujianCardTipUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'tujianCardTipUISkin';
  /**
   * `declare` emits no field, so the parts that the class is given are not overwritten with
   * undefined when it is constructed.
   */
  declare cardItem: TujianCardCell;
  declare nameLabel: Label;
  declare inactiveLabel: Label;
  declare typeLabel: Label;
  declare starLabel: Label;
  declare fcLabel: Label;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare upStarHpLabel: Label;
  declare upStarAtkLabel: Label;
  declare upStarDefLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { id } = this.data;
    const cfg = TujianCfg.ins();
    const mgr = TujianMgr.ins();
    initTujianCardItem1(id, this.cardItem);
    this.nameLabel.text = cfg.getName(id);
    this.nameLabel.textColor = cfg.getNameColorDCBG(id);
    show(!mgr.isTujianActive(id), this.inactiveLabel);
    // Comes after the name has its text, because the mark is placed behind it.
    followLabel(this.nameLabel, this.inactiveLabel, BEHIND_NAME);
    // Set in both directions, so a card that is active loses the grey at the next redraw.
    setGrey(this.cardItem.iconImg, !mgr.isTujianActive(id));
    this.typeLabel.text = TujianUtil.tujianType2Str(cfg.getRace(id));
    this.starLabel.text = String(mgr.getStar(id));
    this.fcLabel.text = getFcValueStr(mgr.getCurFc(id));
    this.refreshAttrs();
  }
  private refreshAttrs(): void {
    const { id } = this.data;
    const cfg = TujianCfg.ins();
    const mgr = TujianMgr.ins();
    // The base values come from the configuration and are the same at any star.
    this.hpLabel.text = `+${cfg.getBaseHp(id)}`;
    this.atkLabel.text = `+${cfg.getBaseAtk(id)}`;
    this.defLabel.text = `+${cfg.getBaseDefense(id)}`;
    // These depend on the player's star for the card, hence the manager. A value of 0 shows as +0.
    this.upStarHpLabel.text = `+${mgr.getCurUpStarHp(id)}`;
    this.upStarAtkLabel.text = `+${mgr.getCurUpStarAtk(id)}`;
    this.upStarDefLabel.text = `+${mgr.getCurUpStarDefense(id)}`;
  }
}
