import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { getServerIdPart } from '../roleLooks';
import { RANK_COL1, RANK_COL2, RANK_COL3, RANK_COL_OTHER } from '../uiColors';

interface RankEntry {
  /** The role, 0 for a place that nobody has. */
  id: number;
  rank: number;
  name: string;
  score: number;
}
const medalColors = [RANK_COL1, RANK_COL2, RANK_COL3];

/** A place in the score ranking of an event. */
export class CommonRankItem_IR extends ItemRenderer<RankEntry> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { id, rank, name, score } = this.data;
    const color = medalColors[rank - 1];
    this.bgImg.source = rank % 2 ? '86baidi' : '86huangdi';
    this.rankImg.visible = !!color;
    this.rankImg.source = color ? `150paiming${rank}` : '';
    this.rankLabel.text = color ? '' : SN.GS('rank_num').replace('NUM', String(rank));
    this.nameLabel.text = id ? `${name}.S${getServerIdPart(id)}` : SN.GS('weekendmonopoly_rank_wait');
    this.scoreLabel.text = String(score);
    this.rankLabel.textColor = this.nameLabel.textColor = color ?? RANK_COL_OTHER;
  }
}
