import { UILayerMgr } from '../../app/UILayerMgr';
import { GuajiCfg } from '../../battle/GuajiCfg';
import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { Panel_MapConfirmUI } from '../../ids/panels';
import { Sound_BtnTap } from '../../ids/sounds';
import { Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';

export const panorama = [1, 2, 3, 4, 5].map((number) => `resource/ui/bg/dituquanjing_0${number}.jpg`);
export const NAME_PLATE = '18dimingdi';
const PICTURE = { width: 640, height: 820 };
/** The maps wind from left to right through the panorama. */
const FIRST_X = 200;
const STEP_X = 250;
const heights = [520, 330, 440, 260, 400, 560];
const PLATE = { width: 168, height: 46 };
const colours = { passed: 0xd8d2c0, here: 0xffe27a, ahead: 0xb9b2a0 };

/** The chain of idle maps as one wide picture. */
export class SubMapUI extends Group {
  constructor() {
    super();
    this.width = this.getTotalWidth();
    this.height = PICTURE.height;
    panorama.forEach((source, i) => this.addChild(Object.assign(new Image(), { source, ...PICTURE, x: i * PICTURE.width })));
    for (let mapId = 1; mapId <= GuajiCfg.ins().getMaxMapId(); mapId++) this.addMapItem(mapId);
  }
  /** The middle of a map's plate. */
  getMapItemPosX(mapId: number): number {
    return FIRST_X + (mapId - 1) * STEP_X;
  }
  getTotalWidth(): number {
    return Math.max(this.getMapItemPosX(GuajiCfg.ins().getMaxMapId()) + FIRST_X, panorama.length * PICTURE.width);
  }

  private addMapItem(mapId: number): void {
    const item = Object.assign(new Group(), PLATE, { x: this.getMapItemPosX(mapId) - PLATE.width / 2, y: heights[mapId % heights.length] });
    const here = RoleMgr.ins().getMapId();
    const name = Object.assign(new Label(), { size: 22, stroke: 2, horizontalCenter: 0, verticalCenter: 0, touchEnabled: false });
    name.text = GuajiCfg.ins().getGuajiSceneName(mapId);
    name.textColor = mapId === here ? colours.here : mapId < here ? colours.passed : colours.ahead;
    item.addChild(Object.assign(new Image(), { source: NAME_PLATE, ...PLATE }));
    item.addChild(name);
    bindTouchAction(item);
    item.aett(() => {
      SN.PE(Sound_BtnTap);
      UILayerMgr.ins().loadUILayer(Panel_MapConfirmUI, { mapId });
    });
    this.addChild(item);
  }
}
