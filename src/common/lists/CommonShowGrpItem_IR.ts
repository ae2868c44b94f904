import { CommonShowGrpUtil } from '../../activity/base/CommonShowGrpUtil';
import { type Group, ItemRenderer } from '../../platform/ui/controls';
import { showcase } from '../model/showcase';

export interface ShowEntry {
  activityId: number;
  id: number;
  /** The key of a movie clip. */
  model?: string;
  /** In place of a model: the name of a particle system. */
  particle?: string;
  width?: number;
}
const WIDTH = 200;

/** One thing that an activity puts on show. */
export class CommonShowGrpItem_IR extends ItemRenderer<ShowEntry> {
  declare mcGrp: Group;
  declare psGrp: Group;

  override dataChanged(): void {
    this.refresh();
  }
  protected refresh(): void {
    const { width, model, particle, activityId, id } = this.data;
    this.width = width || WIDTH;
    const y = model ? CommonShowGrpUtil.ins(activityId).getYOffset(id) : 0;
    this.mcGrp.visible = !!model;
    showcase({ model: this.mcGrp, particle: this.psGrp }, { model, particle }, { y });
  }
}
