/*
 * Builds one wide strip: background pictures side by side, and on them a tappable item for each
 * idle map from 1 to the highest id. The horizontal place of an item comes from `getMapItemPosX`,
 * which also sets the width of the strip and which MapUI uses to scroll to the role's map. The
 * look of a plate is fixed when the strip is built, from the map the role is on at that moment.
 */
import { GuajiCfg } from '../../battle/GuajiCfg';
import { RoleCfg } from '../../boot/RoleCfg';
import { bindTap } from '../../boot/touch';
import { openPanel } from '../../common/openPanel';
import { Panel_MapConfirmUI } from '../../ids/panels';
import { Group, Image, Label, RectShape } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';

export const panorama = [1, 2, 3, 4, 5].map((number) => `resource/ui/bg/dituquanjing_0${number}.jpg`);
export const NAME_PLATE = '18dimingdi';
const PICTURE = { width: 640, height: 820 };
/** The maps wind from left to right through the panorama. */
const FIRST_X = 200;
const STEP_X = 250;
const heights = [400, 600, 410, 640, 440, 620];
const PLATE = { width: 168, height: 46 };
/** What is tapped: the plate, and the landmark above it. */
const ITEM = { width: 190, height: 170 };
/**
 * Half of the width to the left, so that the head is centred on the plate's left edge.
 */
const HEAD = { width: 68, height: 68, x: -34, verticalCenter: 0 };
const LOCK = { x: -6, verticalCenter: 0 };
const colours = { passed: 0xfff3dc, here: 0xffe27a, ahead: 0xb9b2a0 };

/** The chain of idle maps as one wide picture. */
export class SubMapUI extends Group {
  constructor() {
    super();
    this.width = this.getTotalWidth();
    this.height = PICTURE.height;
    // With ten maps the strip is 200 + 9 * 250 + 200 = 2650 wide and takes five pictures, the last
    // one reaching beyond it.
    for (let i = 0; i * PICTURE.width < this.width; i++)
      this.addChild(withProps(new Image(), { source: panorama[i % panorama.length], ...PICTURE, x: i * PICTURE.width }));
    for (let mapId = 1; mapId <= GuajiCfg.ins().getMaxMapId(); mapId++) this.addMapItem(mapId);
  }
  /** The middle of a map's plate. */
  getMapItemPosX(mapId: number): number {
    return FIRST_X + (mapId - 1) * STEP_X;
  }
  getTotalWidth(): number {
    return Math.max(this.getMapItemPosX(GuajiCfg.ins().getMaxMapId()) + FIRST_X, PICTURE.width);
  }

  private addMapItem(mapId: number): void {
    const x = this.getMapItemPosX(mapId) - ITEM.width / 2;
    // Puts the middle of the plate at the listed height: map 1 has 600, so y is 600 + 23 - 170 =
    // 453 and the plate spans 577 to 623.
    const y = heights[mapId % heights.length] + PLATE.height / 2 - ITEM.height;
    const item = this.addChild(withProps(new Group(), { ...ITEM, x, y }));
    item.addChild(withProps(new RectShape(), { ...ITEM, fillAlpha: 0 }));
    item.addChild(makePlate(mapId));
    bindTap(item, () => openPanel(Panel_MapConfirmUI, { mapId }));
  }
}

/** A map's name, with the role's head where it is and a lock on what lies ahead. */
function makePlate(mapId: number): Group {
  const role = RoleMgr.ins();
  // Above 0 the map is still to come, below 0 it is passed, and 0 is where the role is.
  const ahead = mapId - role.getMapId();
  const plate = withProps(new Group(), { ...PLATE, horizontalCenter: 0, bottom: 0 });
  const name = withProps(new Label(), { size: 24, horizontalCenter: 0, verticalCenter: 0 });
  name.text = GuajiCfg.ins().getGuajiSceneName(mapId);
  name.textColor = ahead > 0 ? colours.ahead : ahead < 0 ? colours.passed : colours.here;
  plate.addChild(withProps(new Image(), { source: NAME_PLATE, ...PLATE }));
  plate.addChild(name);
  if (ahead > 0) plate.addChild(withProps(new Image(), { source: 'lock', ...LOCK }));
  if (ahead === 0) plate.addChild(withProps(new Image(), { source: RoleCfg.ins().getHeadUrlByProfession(role.getProfession()), ...HEAD }));
  return plate;
}
