import { McCompGrp } from '../../../common/McCompGrp';
import { Look_Shengqi } from '../../../common/model/slots';
import { getQualityColorDPBGStr, toColor } from '../../../common/uiQuality';
import type { Group, Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShengqiCfg } from './ShengqiCfg';

const SCALE = 1.8;

/** Puts an artifact into the area, and its name above; what it returns shows another one. */
export function standShengqi(area: Group, nameLabel: Label): (id: number) => void {
  const figure = new McCompGrp(RoleMgr.ins().getProfession());
  figure.standIn(area, SCALE);
  return (id) => {
    figure.refresh({ [Look_Shengqi]: id });
    nameLabel.text = ShengqiCfg.ins().getShengqiName(id);
    nameLabel.textColor = toColor(getQualityColorDPBGStr(ShengqiCfg.ins().getShengqiQuality(id)));
  };
}
