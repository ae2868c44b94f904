import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_KaifuAnimalsShop } from '../../../ids/activities';
import { Func_AnimalsShop } from '../../../ids/functions';
import { Shop_Animals } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

/** The offer of the shop that is open while kun awake. */
export class AnimalsShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new AnimalsShopMgr());

  constructor() {
    super();
    this.init(Shop_Animals);
  }
  /** Always: each opening of the shop asks for the offer again. */
  override isShopListExpire(): boolean {
    return true;
  }
  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_AnimalsShop) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuAnimalsShop);
}
