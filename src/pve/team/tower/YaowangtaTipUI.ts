/*
 * Fills a small panel with a stage's texts from YaowangtaCfg, once, from the id it was opened
 * with.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { Label } from '../../../platform/ui/controls';
import { YaowangtaCfg } from './YaowangtaCfg';

/** What a stage is like, and how it can be won. */
export class YaowangtaTipUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'yaowangtaTipUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare descLabel: Label;
  declare passDescLabel: Label;

  protected override initCommon(): void {
    const cfg = YaowangtaCfg.ins();
    const { id } = this.data;
    this.bindFrame(this.bgComp);
    // The tower is derived from the stage id, so callers pass no big_id; tower "A" with stage "3"
    // reads "A-3".
    this.titleLabel.text = `${cfg.getBigGuanqiaName(cfg.getBigId(id))}-${cfg.getName(id)}`;
    this.descLabel.text = cfg.getGuanqiaDesc(id);
    this.passDescLabel.text = cfg.getPassDesc(id);
  }
}
