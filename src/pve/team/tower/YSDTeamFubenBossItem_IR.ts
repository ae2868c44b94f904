import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import type { FubenEntry } from '../TeamBossItem_IR';
import { YaoshendianCfg } from './YaoshendianCfg';

export class YSDTeamFubenBossItem_IR extends ItemRenderer<FubenEntry> {
  declare bgImg: Image;
  declare selImg: Image;
  declare iconImg: Image;
  declare nameLabel: Label;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.selImg.visible = sel;
    this.bgImg.source = sel ? '293kuangw' : '293kuangk';
    this.iconImg.source = YaoshendianCfg.ins().getIconUrl(id);
    this.nameLabel.text = YaoshendianCfg.ins().getName(id);
  }
}
