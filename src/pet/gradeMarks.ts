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
  /** Its top-grade attributes are awake. */
  jipinImg?: Image;
}
export function showGrade({ qualityLabel, godImg, jipinImg }: GradeParts, typeId: number): void {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
  qualityLabel.size = Aux2PetCfg.SR_FONT_SIZE;
  qualityLabel.text = cfg.getQualityString(typeId);
  qualityLabel.textColor = getPetQualityColorDCBG(cfg.getQuality(typeId));
  show(cfg.isGod(typeId), godImg);
  show(Aux2Mgr.ins().getMgr(AuxType_pet).isJipinAttrActive(typeId), jipinImg);
}
