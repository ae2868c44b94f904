import { GlobalUtil } from '../../common/GlobalUtil';
import { single } from '../../platform/single';

/** pending: all but what may be eaten, and where */
export class GuildBarbecueCfg {
  static ins = single(() => new GuildBarbecueCfg());
  getUseSelfToastTimes = (): number => GlobalUtil.ins().getValue('guild_barbecue_roast_self_times');
  getGridironPos = (): [x: number, y: number] => [
    GlobalUtil.ins().getValue('guild_barbecue_gridiron_pos_x'),
    GlobalUtil.ins().getValue('guild_barbecue_gridiron_pos_y'),
  ];
  getUseToastTimes = (): number => GlobalUtil.ins().getValue('guild_barbecue_roast_use_times');
}
