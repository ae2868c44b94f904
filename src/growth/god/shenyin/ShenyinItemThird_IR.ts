import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { show } from '../../../common/item/cellParts';
import type { SceneNode } from '../../../platform/SceneNode';
import { type SealEntry, sealLook } from './sealRow';
import { ShenyinMgr } from './ShenyinMgr';
import { canTakePosition, mayStand } from './steps';

/** A seal for the positions of the formation. */
export class ShenyinItemThird_IR extends IconItem_IR<SealEntry> {
  /** It may stand there. */
  declare tip1Img: SceneNode;
  /** A position is free for it. */
  declare tip2Img: SceneNode;
  /** It stands there. */
  declare tip3Img: SceneNode;

  protected look(entry: SealEntry): IconLook {
    return sealLook(entry, `Lv.${ShenyinMgr.ins().getShenyinLv(entry.id)}`, canTakePosition(entry.id));
  }
  override dataChanged(): void {
    super.dataChanged();
    const { id } = this.data;
    show(mayStand(id), this.tip1Img);
    show(canTakePosition(id), this.tip2Img);
    show(mayStand(id) && ShenyinMgr.ins().isShenyinBattle(id), this.tip3Img);
  }
}
