import { showcase } from '../../../common/model/showcase';
import { serverName } from '../../../common/rank/person';
import { sameId } from '../../../engine/ids';
import { Component, type Group, type Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { YabiaoCfg } from './YabiaoCfg';
import type { ConvoySideInfo } from './YabiaoMgr';
import { YabiaoUtil } from './YabiaoUtil';

/** How often a cart can be robbed. */
export const MOST_ROBBERIES = 3;
const FRAME_RATE = 10;

export function showCart(group: Group, quality: number, scale: number, carId = YabiaoCfg.ins().getCarId(quality)): void {
  showcase(group, { model: YabiaoCfg.ins().getResKey(carId) }, { scale, frameRate: FRAME_RATE });
}

/** Somebody's cart on the road; a grey one has nothing left to take. */
export class Car extends Component {
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare carLabel: Label;

  /** The player is among those who have robbed it. */
  static isSnatch = (robbers: ConvoySideInfo['snatchList']): boolean => robbers.some(({ roleId }) => sameId(roleId, RoleMgr.ins().getRoleId()));

  show({ name, roleId, quality, snatchList }: ConvoySideInfo): void {
    const isEmpty = snatchList.length >= MOST_ROBBERIES;
    showCart(this.mcGrp, quality, 1, isEmpty ? YabiaoCfg.ins().getGrayCarId() : undefined);
    this.nameLabel.text = serverName(name, roleId);
    this.carLabel.text = YabiaoCfg.ins().getBiaocheName(quality);
    this.carLabel.textColor = YabiaoUtil.getBiaocheColor(quality);
  }
}
