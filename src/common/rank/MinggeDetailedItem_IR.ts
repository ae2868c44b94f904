import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { paintPlace } from './place';
import { RankBetterCfg } from './RankBetterCfg';

/** A place of a ranking; both texts are empty where nobody holds it. */
export interface DetailedPlace {
  rank: number;
  name: string;
  param1: number | '';
  /** In rankings by stage: the exp within it. */
  param4?: number;
}
export interface DetailedRow {
  rankType: number;
  metadata: DetailedPlace;
}

/** A place in the whole ranking of an activity. A vacant one tells what it asks for. */
export class MinggeDetailedItem_IR<T extends DetailedRow = DetailedRow> extends ItemRenderer<T> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare cntLabel: Label;

  override dataChanged(): void {
    this.refresh();
  }
  protected refresh(): void {
    const { rank, name, param1 } = this.data.metadata;
    const isVacant = param1 === '' && rank <= 3;
    paintPlace(this, rank);
    this.nameLabel.text = isVacant ? RankBetterCfg.ins().getName() : name;
    this.cntLabel.text = isVacant ? this.getNeed(rank) : this.getValue(this.data.metadata);
  }
  protected getValue({ param1 }: DetailedPlace): string {
    return String(param1);
  }
  protected getNeed(place: number): string {
    return RankBetterCfg.ins().getFc(this.data.rankType, place);
  }
}
