import { showcase } from '../../../common/model/showcase';
import { type Group, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { holderFigure } from './holderFigure';
import { JZWDCfg } from './JZWDCfg';
import { JZWDMgr } from './JZWDMgr';

/** By how much the ground under a name is wider than the name. */
const MARGIN = 15;
const MONSTER_FRAME_RATE = 12;
const HOLDER_SCALE = 0.9;

/** A stage of a floor, and who stands there. */
export class JZWDRoleItem_IR extends ItemRenderer<{ guanqiaId: number }> {
  declare nameImg: Image;
  declare nameLabel: Label;
  declare mcGrp: Group;
  declare passImg: Image;
  declare selImg: Image;
  /** Marks a floor that is still ahead; the next one marks where the holder waits. */
  declare topImg: Image;
  declare holderImg: Image;

  override dataChanged(): void {
    const { guanqiaId } = this.data;
    const cfg = JZWDCfg.ins();
    const mgr = JZWDMgr.ins();
    const modelId = cfg.getModelId(guanqiaId);
    this.nameLabel.text = cfg.getGuanqiaName(guanqiaId);
    this.nameImg.width = this.nameLabel.textWidth + MARGIN;
    if (modelId) showcase(this.mcGrp, { model: `pet_${modelId}` }, { frameRate: MONSTER_FRAME_RATE });
    else showcase(this.mcGrp, { figure: holderFigure(cfg.getBigId(guanqiaId)) }, { scale: HOLDER_SCALE });
    const current = mgr.getCurGuanqiaId();
    this.passImg.visible = mgr.hasFinallyGuanqiaPass(guanqiaId);
    this.selImg.visible = guanqiaId === current;
    this.topImg.visible = guanqiaId > current;
    this.holderImg.visible = guanqiaId > current && !modelId;
  }
}
