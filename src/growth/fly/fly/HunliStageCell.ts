import { show } from '../../../common/item/cellParts';
import { Component, type Image } from '../../../platform/ui/controls';

/** The ten steps of a stage of soul power, joined by lines; a frame marks the last one made. */
export class HunliStageCell extends Component {
  declare stageImg1: Image;
  declare stageImg2: Image;
  declare stageImg3: Image;
  declare stageImg4: Image;
  declare stageImg5: Image;
  declare stageImg6: Image;
  declare stageImg7: Image;
  declare stageImg8: Image;
  declare stageImg9: Image;
  declare stageImg10: Image;
  declare lineImg1: Image;
  declare lineImg2: Image;
  declare lineImg3: Image;
  declare lineImg4: Image;
  declare lineImg5: Image;
  declare lineImg6: Image;
  declare lineImg7: Image;
  declare lineImg8: Image;
  declare lineImg9: Image;
  declare lineImg10: Image;
  declare selImg: Image;

  refresh(step: number): void {
    const stages = this.numbered(this.stageImg1);
    stages.forEach((img, i) => show(step > i, img));
    this.numbered(this.lineImg1).forEach((img, i) => show(step > i + 1, img));
    const last = stages[step - 1];
    show(!!last, this.selImg);
    if (!last) return;
    this.selImg.x = last.x + (last.width - this.selImg.width) / 2;
    this.selImg.y = last.y + (last.height - this.selImg.height) / 2;
  }
}
