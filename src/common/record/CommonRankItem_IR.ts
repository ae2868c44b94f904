import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { getServerIdPart } from '../../boot/serverIdPart';
import { rankColor } from '../uiColors';

interface RankEntry {
  /** The role, 0 for a place that nobody has. */
  id: number;
  rank: number;
  name: string;
  score: number;
}
const MEDALS = 3;

/** A place in the score ranking of an event. */
export class CommonRankItem_IR extends ItemRenderer<RankEntry> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { id, rank, name, score } = this.data;
    const hasMedal = rank >= 1 && rank <= MEDALS;
    this.bgImg.source = rank % 2 ? '86baidi' : '86huangdi';
    this.rankImg.visible = hasMedal;
    this.rankImg.source = hasMedal ? `150paiming${rank}` : '';
    this.rankLabel.text = hasMedal ? '' : SN.GS('rank_num').replace('NUM', String(rank));
    this.nameLabel.text = id ? `${name}.S${getServerIdPart(id)}` : SN.GS('weekendmonopoly_rank_wait');
    this.scoreLabel.text = String(score);
    this.rankLabel.textColor = this.nameLabel.textColor = rankColor(rank);
  }
}
