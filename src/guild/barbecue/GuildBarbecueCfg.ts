import { GlobalUtil } from '../../common/GlobalUtil';
import { single } from '../../platform/single';

/** pending: all but what may be eaten */
export class GuildBarbecueCfg {
  static ins = single(() => new GuildBarbecueCfg());
  getUseSelfToastTimes = (): number => GlobalUtil.ins().getValue('guild_barbecue_roast_self_times');
  getUseToastTimes = (): number => GlobalUtil.ins().getValue('guild_barbecue_roast_use_times');
}
