import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Button } from '../../platform/ui/controls';
import { GuildMgr } from '../GuildMgr';

/** Tells when the guild meets on its map. */
export class GuildCallUI extends PanelUILayer {
  readonly pskinName = 'guildCallUISkin';
  declare bgComp: BgComp;
  declare okBtn: Button;

  protected override initCommon(): void {
    GuildMgr.ins().setIsShowCallBtn(false); // once an evening is enough
    this.bindFrame(this.bgComp);
    this.bindTap(this.okBtn, () => this.close());
  }
}
