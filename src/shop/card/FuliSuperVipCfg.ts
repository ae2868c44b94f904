import { PlatformUtil } from '../../boot/PlatformUtil';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'supervip_kefu';

/** Who looks after the players that have recharged most, by channel. */
export class FuliSuperVipCfg extends TableCfg {
  static ins = single(() => new FuliSuperVipCfg());

  /** The rows for the player's channel; without any, the first row. */
  getAllIds(): number[] {
    const own = this.ownIds();
    return own.length ? own : [1];
  }
  isSdkVipCanShow(): boolean {
    return this.ownIds().length > 0;
  }
  private ownIds(): number[] {
    const channel = PlatformUtil.getSDKName();
    return this.ids(TABLE).filter((id) => this.col<string[]>(TABLE, id, 'sdk_names', []).includes(channel));
  }
  getFaceImg(id: number): string {
    return this.image('kefu', this.col<string>(TABLE, id, 'icon'));
  }
  /** The number in a messenger, its digits alone. */
  getQQ(id: number): string {
    return String(this.col(TABLE, id, 'qq', '')).replace(/\D/g, '');
  }
}
