import { modelScale } from '../../../common/model/fighters';
import { lookKey } from '../../../common/model/lookKeys';
import { BattleObject } from '../BattleObject';

/** Somebody from a growth line, in the look that its line gives it. */
export abstract class BattleObjCompanion extends BattleObject {
  /** The line that it comes from. */
  protected abstract readonly auxType: number;

  protected override initSprite(): void {
    this.showFigure(this.getModelResKey(), modelScale(this.protoId));
  }
  protected getModelResKey(): string {
    return lookKey(this.auxType, this.protoId, { profession: 0 });
  }
}
