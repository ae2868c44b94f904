import { show } from '../common/item/cellParts';
import { getPetQualityColorDCBG } from '../common/uiQuality';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import type { Image, Label } from '../platform/ui/controls';
import { Aux2PetCfg } from './Aux2PetCfg';

/** What stands beside the name of a pet. */
export interface GradeParts {
  qualityLabel: Label;
  godImg: Image;
  nameLabel: Label;
  /** The ground behind name and marks. */
  nameBgImg?: Image;
  /** Says that the pet's top-grade attributes are awake. */
  jipinImg?: Image;
}
const BESIDE = 10;

/** Shows the marks; to be called after the name has been written, since they stand beside it. */
export function showGrade({ nameLabel, qualityLabel, godImg, jipinImg, nameBgImg }: GradeParts, typeId: number): void {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
  const isGod = cfg.isGod(typeId);
  const isJipin = Aux2Mgr.ins().getMgr(AuxType_pet).isJipinAttrActive(typeId);
  qualityLabel.size = Aux2PetCfg.SR_FONT_SIZE;
  qualityLabel.text = cfg.getQualityString(typeId);
  qualityLabel.textColor = getPetQualityColorDCBG(cfg.getQuality(typeId));
  show(isGod, godImg);
  show(isJipin, jipinImg);
  const marks = (isGod ? godImg.width : 0) + (isJipin && jipinImg ? jipinImg.width : 0);
  if (nameBgImg) nameBgImg.width = marks + qualityLabel.textWidth + nameLabel.textWidth + 2 * BESIDE;
}
