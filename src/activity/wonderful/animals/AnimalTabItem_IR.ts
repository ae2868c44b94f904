/*
 * Draws the tab of one kun, with a picture for selected or not, its name and a dot, whose
 * condition is exported so that it can be asked without a tab.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { TheKunCfg } from '../../../growth/god/kun/TheKunCfg';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Dot_AwakeAny } from './dotKinds';

export const isAnimalLit = (kunId: number): boolean => DotUtil.isAnimalsAwakeDotActive(kunId, Dot_AwakeAny);

export class AnimalTabItem_IR extends ItemRenderer<{ animalId: number; sel: boolean }> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { animalId, sel } = this.data;
    this.tabImg.source = sel ? '60anniu041' : '60anniu040';
    this.nameLabel.text = TheKunCfg.ins().getKunNameById(animalId);
    // Worked out only here, so a change in the kun's state shows after the next dataChanged.
    show(isAnimalLit(animalId), this.dotImg);
  }
}
