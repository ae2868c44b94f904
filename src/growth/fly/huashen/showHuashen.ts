import { McCompGrp } from '../../../common/McCompGrp';
import { Look_Huashen } from '../../../common/model/slots';
import { getQualityColorDPBGStr, toColor } from '../../../common/uiQuality';
import type { Group, Label } from '../../../platform/ui/controls';
import type { SceneNode } from '../../../platform/SceneNode';
import { RoleMgr } from '../../../role/RoleMgr';
import { FlyHuashenCfg } from './FlyHuashenCfg';

/** Pixels by which the plate is wider than the name. */
const BESIDE_NAME = 10;

/** Writes the avatar's name in the colour of its quality, on a plate as wide as the name. */
export function showHuashenName(label: Label, plate: SceneNode | undefined, id: number): void {
  label.text = FlyHuashenCfg.ins().getHuashenName(id);
  label.textColor = toColor(getQualityColorDPBGStr(FlyHuashenCfg.ins().getHuashenQuality(id)));
  if (plate) plate.width = label.textWidth + BESIDE_NAME;
}
/** Puts a figure at the foot of the area. Returns the function that gives it the look of an avatar. */
export function standHuashen(area: Group): (id: number) => void {
  const figure = new McCompGrp(RoleMgr.ins().getProfession());
  figure.standIn(area);
  return (id) => figure.refresh({ [Look_Huashen]: id });
}
