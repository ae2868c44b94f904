import { CommonShowGrpUtil } from '../../activity/base/CommonShowGrpUtil';
import { type Group, ItemRenderer } from '../../platform/ui/controls';
import { DEF_FRAME_RATE } from '../model/values';
import { addMcToGrp, addParticleToGrp, removeMcFromGrp, removeParticleFromGrp } from '../uiEffect';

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
const MODEL = 'model';

/** One thing that an activity puts on show. */
export class CommonShowGrpItem_IR extends ItemRenderer<ShowEntry> {
  declare mcGrp: Group;
  declare psGrp: Group;
  /** The name of the particles on show. */
  private particle = '';

  override dataChanged(): void {
    this.refresh();
  }
  protected refresh(): void {
    const { width, model, particle } = this.data;
    this.width = width || WIDTH;
    removeMcFromGrp(this.mcGrp, MODEL);
    if (this.particle) removeParticleFromGrp(this.psGrp, this.particle);
    this.mcGrp.visible = !!model;
    this.psGrp.visible = !model && !!particle;
    this.particle = particle ?? '';
    if (model) this.showModel(model);
    else if (particle) addParticleToGrp(this.psGrp, particle, 0, 0, particle);
  }
  /** It stands on the bottom of its group. */
  private showModel(key: string): void {
    const { activityId, id } = this.data;
    const lower = CommonShowGrpUtil.ins(activityId).getYOffset(id);
    addMcToGrp(this.mcGrp, key, 0, this.mcGrp.height / 2 + lower, MODEL, -1, true, DEF_FRAME_RATE);
  }
}
