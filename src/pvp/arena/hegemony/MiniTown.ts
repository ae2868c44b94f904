import { lettering } from '../../../common/picture';
import { SceneNode } from '../../../platform/SceneNode';
import { Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { KuafuFightUtil } from './KuafuFightUtil';

export interface MiniTownData {
  townId: number;
  /** The camp that holds it, 0 for none. */
  campId: number;
  x: number;
  y: number;
}
const TOWN = { width: 184 * 0.15, height: 278 * 0.15, foot: 0.8 };
const PLACE = { width: 18, height: 20, above: 25 };
const FLAG = 20;

/** A town on the small map of the cross-server fight. */
export class MiniTown extends SceneNode {
  private townId = 0;
  private holderImg: Image | null = null;

  static genData(townId: number, campId: number, x: number, y: number): MiniTownData {
    return { townId, campId, x, y };
  }
  init({ townId, campId, x, y }: MiniTownData): void {
    this.townId = townId;
    this.x = x;
    this.y = y;
    this.addImage(`resource/image/kuafufight/${townId}.png`, -TOWN.width / 2, -TOWN.height * TOWN.foot, TOWN.width, TOWN.height);
    if (townId === KuafuFightUtil.ROYAL_CITY) return this.refreshCampImg(campId);
    const place = lettering(KuafuFightUtil.getPosImgStr(townId));
    this.addImage(place, -PLACE.width / 2, -PLACE.above - PLACE.height / 2, PLACE.width, PLACE.height);
    this.addFlag(KuafuFightUtil.getCampIdByTownId(townId));
  }
  /** Shows whose the town is. Only the royal city shows its holder; a border town keeps the flag of its own camp. */
  refreshCampImg(camp: number): void {
    if (this.townId !== KuafuFightUtil.ROYAL_CITY) return;
    this.holderImg?.removeSelf();
    this.holderImg = camp ? this.addFlag(camp) : null;
  }

  private addFlag(camp: number): Image {
    return this.addImage(KuafuFightUtil.getCampImgStr(camp), -FLAG, -FLAG, FLAG, FLAG);
  }
  private addImage(source: string, x: number, y: number, width: number, height: number): Image {
    return this.addChild(withProps(new Image(), { source, x, y, width, height, touchEnabled: false }));
  }
}
