/*
 * Draws one place in the list of powers that a resonance chain needs at its present level. `show`
 * reads need, stock and status afresh from the config and the manager, and the cell keeps no state
 * of its own between calls.
 */
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { EleResoCfg } from './EleResoCfg';
import { EleResoMgr } from './EleResoMgr';
import { FiveElesCfg } from './FiveElesCfg';
import { Power_Ready } from './steps';

/** The power of one element that a chain needs, and what is there to put in. */
export class PowerCell extends Component {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare powerLabel: Label;
  declare leftLabel: Label;
  declare addBtn: Button;
  declare dotImg: Image;

  show(chainId: number, index: number): void {
    const cfg = EleResoCfg.ins();
    const mgr = EleResoMgr.ins();
    const need = cfg.getNeedPower(chainId, mgr.getResoLv(chainId))[index];
    // `index` is a place in the list of needs, not an element id; a place without an entry hides
    // the whole cell.
    this.visible = !!need;
    if (!need) return;
    const [eleId, power] = need;
    const held = mgr.getResoPower(chainId, eleId);
    const isReady = mgr.checkPowerAddStatus(chainId, index) === Power_Ready;
    this.iconImg.source = FiveElesCfg.ins().getIconUrl(eleId);
    this.nameLabel.text = cfg.getElePowerName(eleId);
    this.powerLabel.text = `${held}/${power}`;
    this.powerLabel.textColor = held >= power ? GREEN_COLOR1 : RED_COLOR1;
    this.leftLabel.text = `${cfg.getLeftCanUseName(eleId)}${mgr.getElePower(eleId)}`;
    // Goes by the held amount alone: at 8 of 20 the button shows even if the check finds nothing
    // ready and the dot stays dark.
    this.addBtn.visible = held < power;
    this.dotImg.visible = isReady;
  }
}
