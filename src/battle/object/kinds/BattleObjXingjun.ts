/*
 * Shows a xingjun and decides, as its display is set up, whether it suppresses the other side; if
 * so, its name pops up above it.
 */
import { xingjunNameUrl, xingjunSuppress } from '../../../common/model/fighters';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { RecordKind } from '../../unitKinds';
import { POP } from '../values';
import { BattleObjCompanion } from './BattleObjCompanion';

export class BattleObjXingjun extends BattleObjCompanion {
  protected readonly auxType = AuxType_xingjun;
  /** It suppresses the xingjun of the other side. */
  hasSuppress = false;

  override getType(): RecordKind {
    return RecordKind.Xingjun;
  }
  override initDisplay(): void {
    super.initDisplay();
    const suppress = xingjunSuppress();
    // Without an owner it always suppresses. Otherwise 0 from xingjunSuppress stands for group 1,
    // a greater number for group 2, and a negative one for neither.
    this.hasSuppress = !this.ownerId || (suppress >= 0 && this.group === (suppress === 0 ? 1 : 2));
    if (this.hasSuppress) this._playXingjunSuppressBattleName();
    this.refreshAuxVisible();
  }
  private _playXingjunSuppressBattleName(): void {
    const source = xingjunNameUrl(this.protoId);
    if (source) this.popUp(-this.getHeight() - POP.gap, source);
  }
}
