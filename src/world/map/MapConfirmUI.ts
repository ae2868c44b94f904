/*
 * Shows how one map stands to the map where the role is now. The map id passed in with the panel
 * is compared with the role's own, and exactly one of three groups shows. Only for a map still
 * ahead are the two conditions written.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';

/** One map of the chain: the role is there, has passed it, or has to earn it. */
export class MapConfirmUI extends PanelUILayer<{ mapId: number }> {
  readonly pskinName = 'mapConfirmUISkin';
  declare bgComp: BgComp;
  declare confirmBtn: Button;
  declare nameLabel: Label;
  declare curGrp: Group;
  declare passGrp: Group;
  declare nextGrp: Group;
  declare lvCondLabel: Label;
  declare guanqiaCondLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.confirmBtn, () => this.close());
  }
  protected override refresh(): void {
    const { mapId } = this.data;
    const cfg = GuajiCfg.ins();
    const here = RoleMgr.ins().getMapId();
    this.nameLabel.text = cfg.getGuajiSceneName(mapId);
    this.curGrp.visible = here === mapId;
    this.passGrp.visible = here > mapId;
    this.nextGrp.visible = here < mapId;
    if (here >= mapId) return;
    this.lvCondLabel.htmlText = SN.GS('map_lv_cond').replace('LV', () => String(cfg.getGuajiSceneLv(mapId)));
    // The condition names the map before: for map 8 it is the name of map 7. A function as the
    // replacement keeps a `$` in a name from being read as a pattern.
    this.guanqiaCondLabel.htmlText = SN.GS('map_guanqia_cond').replace('NAME', () => cfg.getGuajiSceneName(mapId - 1));
  }
}
