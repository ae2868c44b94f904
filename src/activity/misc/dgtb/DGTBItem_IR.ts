/*
 * Draws one cell of the board from its record and from the player's state in DGTBMgr. When new
 * data arrives, the cell settles its cover and picture, the frame, the light of the door and the
 * monster, one after another. The same renderer can receive data many times, so the light and the
 * monster, which are added as children, are removed or kept with care.
 */
import { show } from '../../../common/item/cellParts';
import { standing } from '../../../common/model/standing';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import { type Group, type Image, ItemRenderer } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { DGTBCfg } from './DGTBCfg';
import { type BoardCell, DGTBMgr } from './DGTBMgr';
import { BORN_POSITION, END_POSITION, Find_BigBox, Find_Monster, Find_Stone } from './board';

const STEP = '194digongtanbao_gezi01';
const STONE = '194digongtanbao_gezi03';
const DOOR = '194digongtanbao_icon_chuansongmen';
const DOOR_LIGHT = 'UI_138';
const MONSTER = { lift: 2, scale: 0.9, frameRate: 12 };

/** A cell of the underground. */
export class DGTBItem_IR extends ItemRenderer<BoardCell> {
  /** A frame around cells that are one step away. */
  declare frameImg: Image;
  /** Covers what is not known yet. */
  declare blackImg: Image;
  declare iconImg: Image;
  declare particleGrp: Group;
  declare monsterGrp: Group;
  private monster?: { modelId: number; clip: MCAdv };

  override dataChanged(): void {
    const { id, itemId } = this.data;
    const mgr = DGTBMgr.ins();
    this.refreshFind(id, itemId);
    show(mgr.isInRound(mgr.getCurPosition(), id), this.frameImg);
    // A stone stays under the cover until its position is opened, but this other frame gives it
    // away as soon as the player is one step from it.
    this.frameImg.source = itemId === Find_Stone ? STONE : STEP;
    this.refreshDoor(id === END_POSITION && mgr.isDoorActive());
    // The model depends on the layer and not on the cell, so all monsters of a layer look alike.
    this.refreshMonster(itemId === Find_Monster ? DGTBCfg.ins().getModelIdByLayer(mgr.getCurLayer()) : undefined);
  }
  private refreshFind(id: number, itemId: number): void {
    const isEnd = id === BORN_POSITION || id === END_POSITION;
    // The two ends, monsters and big boxes are visible from the start. Other finds, an ambush
    // among them, stay dark until the position has been opened.
    const isKnown = isEnd || itemId === Find_Monster || itemId === Find_BigBox || DGTBMgr.ins().isInPositionInfo(id);
    show(!isKnown, this.blackImg);
    if (id === END_POSITION) this.iconImg.source = DOOR;
    else this.iconImg.source = isKnown && !isEnd ? DGTBCfg.ins().getIconUrl(itemId) : '';
  }
  private refreshDoor(isActive: boolean): void {
    // Removed first in any case, so that a repeated refresh does not pile up lights and a closed
    // door loses its own.
    removeParticleFromGrp(this.particleGrp, DOOR_LIGHT);
    if (isActive) addParticleToGrp(this.particleGrp, DOOR_LIGHT, 0, 0, DOOR_LIGHT);
  }
  /** Shows the cell's monster; one that is there already is not drawn anew. */
  private refreshMonster(modelId: number | undefined): void {
    // Two undefined values are equal as well, so a cell that had no monster and gets none ends
    // here.
    if (this.monster?.modelId === modelId) return;
    this.monster?.clip.removeSelf();
    this.monster = modelId ? { modelId, clip: this.monsterGrp.addChild(this.makeMonster(modelId)) } : undefined;
  }
  private makeMonster(modelId: number): MCAdv {
    const { width, height } = this.monsterGrp;
    const { lift, scale, frameRate } = MONSTER;
    // Stands in the middle of the group, 2 pixels above its lower edge: in a group of 80 by 80
    // that is x 40, y 78.
    return withProps(standing(`pet_${modelId}`), { x: width / 2, y: height - lift, scaleX: scale, scaleY: scale, frameRate });
  }
}
