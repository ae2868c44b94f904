import { show } from '../../../common/item/cellParts';
import { Component, type Image, type Parts } from '../../../platform/ui/controls';

/** The ten steps of a stage of soul power, joined by lines; a frame marks the last one made. */
export class HunliStageCell extends Component {
  declare stageImgList: Parts<Image, 10>;
  declare lineImgList: Parts<Image, 10>;
  declare selImg: Image;

  refresh(step: number): void {
    const stages = this.stageImgList;
    stages.forEach((img, i) => show(step > i, img));
    this.lineImgList.forEach((img, i) => show(step > i + 1, img));
    const last = stages[step - 1];
    show(!!last, this.selImg);
    if (!last) return;
    this.selImg.x = last.x + (last.width - this.selImg.width) / 2;
    this.selImg.y = last.y + (last.height - this.selImg.height) / 2;
  }
}
