/*
 * Draws one row of a score ranking, leaving stripe, medal and colours to `paintPlace` and telling
 * a vacant place by its id of 0.
 */
import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { serverName } from '../rank/person';
import { paintPlace } from '../rank/place';

interface RankEntry {
  /** The role, 0 for a place that nobody has. */
  id: number;
  rank: number;
  name: string;
  score: number;
}

/** A place in the score ranking of an event. */
export class CommonRankItem_IR<Entry extends RankEntry = RankEntry> extends ItemRenderer<Entry> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { id, rank, name, score } = this.data;
    // The text function runs only for places without a medal, so from 4 on; the first three leave
    // `rankLabel` empty.
    paintPlace(this, rank, { text: (place) => SN.GS('rank_num').replace('NUM', String(place)) });
    this.nameLabel.text = id ? serverName(name, id) : SN.GS('weekendmonopoly_rank_wait');
    this.scoreLabel.text = String(score);
  }
}
