import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import type { Label } from '../../platform/ui/controls';
import {
  COMMON_COLOUR_QUALITY,
  getPetQualityColorDCBG,
  getPetQualityColorLCBGStr,
  getQualityColorDCBG,
  getQualityColorLCBG,
  toColor,
} from '../uiQuality';
import { getNameTextFlow } from '../uiRichText';

/** Gives the name that a label shows the colour of its quality, or many colours for the top quality. */
function colourName(label: Label, quality: number, color: number, darkBg: boolean): void {
  const name = label.text;
  if (quality === COMMON_COLOUR_QUALITY) label.htmlText = getNameTextFlow(name, darkBg);
  else {
    label.text = name;
    label.textColor = color;
  }
}
export function initColourItemName(label: Label, quality: number, darkBg = false): void {
  colourName(label, quality, darkBg ? getQualityColorDCBG(quality) : getQualityColorLCBG(quality), darkBg);
}
export function initPetColourItemName(label: Label, quality: number, darkBg = false): void {
  colourName(label, quality, darkBg ? getPetQualityColorDCBG(quality) : toColor(getPetQualityColorLCBGStr(quality)), darkBg);
}
export function initAuxColourItemName(label: Label, auxId: number, auxType: number, darkBg = false): void {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const quality = cfg.getQuality(auxId);
  colourName(label, quality, darkBg ? getPetQualityColorDCBG(quality) : cfg.getQualityColor(auxId), darkBg);
}
