import { Func_AnimalsAwake } from '../../../ids/functions';
import { Panel_AnimalsAwakeUI } from '../../../ids/panels';
import type { Image } from '../../../platform/ui/controls';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { CommonActivityUtil } from '../../base/CommonActivityUtil';
import { AnimalsAwakeUtil } from './AnimalsAwakeUtil';
import { Tab_AnimalsShop } from './animalsTabs';

/** The height of the ground behind the pages; the shop has a bar of its own below it. */
const GROUND_HEIGHT = 802;
const SHOP_GROUND_HEIGHT = 670;

/** Activities about kun: their awakening, two ladders of rewards and a shop. */
export class AnimalsAwakeUI extends CommonActivityHubUI {
  declare bgImg: Image;
  protected readonly hub = Panel_AnimalsAwakeUI;
  protected override readonly keepsOrder = true;

  override get pskinName(): string {
    return 'animalsAwakeUISkin';
  }
  protected getTitleImg(): string {
    return CommonActivityUtil.getTitleImgByFuncId(Func_AnimalsAwake);
  }
  protected getActivityIds(): number[] {
    return AnimalsAwakeUtil.checkOpen() ? AnimalsAwakeUtil.getOpenActivityIds() : [];
  }
  protected override onTabChange(): void {
    this.bgImg.height = this.tabType === Tab_AnimalsShop ? SHOP_GROUND_HEIGHT : GROUND_HEIGHT;
  }
}
