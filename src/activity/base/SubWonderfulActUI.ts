import { ClaimTab } from './ClaimTab';

/** A page with rewards for goals among the wonderful activities; some of them also stand among those of a festival. */
export abstract class SubWonderfulActUI extends ClaimTab {
  protected override getSkinName(): string {
    return 'subWonderfulActUISkin';
  }
  protected override getItemSkinName(): string {
    return 'wonderful_act_item';
  }
}
