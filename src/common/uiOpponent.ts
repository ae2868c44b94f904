/*
 * Fills the cards that show an opponent: the figure, the name and the fighting capacity. Both
 * exported functions run the shared step first and then add what their card has besides, a score
 * with a defeat mark or a centred place number.
 */
import { AuxJinglingCfg } from '../growth/aux1/AuxJinglingCfg';
import { AuxType_role, AuxType_tiannv } from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import type { SceneNode } from '../platform/SceneNode';
import type { Label } from '../platform/ui/controls';
import { kv2SkinDatas } from './idSets';
import type { McCompGrp } from './McCompGrp';
import { getFcValueStr } from './uiFormat';
import { calcTextWidth } from './uiLayout';

interface OpponentCard {
  nameLabel: Label;
  fcLabel: Label;
}
interface Opponent {
  name: string;
  fc: number;
  career: number;
  skins: Messages['CommonKV1'][];
}

function initOpponent(card: OpponentCard, model: McCompGrp, { name, fc, career, skins }: Opponent): void {
  model.clear();
  model.setProfession(career);
  model.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI4, AuxJinglingCfg.JINGLING_OFFSET_Y_UI4);
  // Later keys win, so the career and the 0 replace whatever the skins hold for these two types.
  model.refresh({ ...kv2SkinDatas(skins), [AuxType_role]: career, [AuxType_tiannv]: 0 });
  card.fcLabel.text = getFcValueStr(fc);
  card.nameLabel.text = name;
}

interface FlyUpFightCard extends OpponentCard {
  scoreLabel: Label;
  defeatedImg: SceneNode;
}
export function initFlyUpFightOpponentItem(card: FlyUpFightCard, model: McCompGrp, info: Opponent & { score: number; isDefeat: boolean }): void {
  initOpponent(card, model, info);
  card.scoreLabel.text = String(info.score);
  card.defeatedImg.visible = info.isDefeat;
}

interface RankCard extends OpponentCard {
  /** The pictures before and after the place. */
  diImg: SceneNode;
  rankLabel: Label;
  mingImg: SceneNode;
}
const RANK_SIZE = 15;
export function initCommonOpponentItem(card: RankCard, model: McCompGrp, info: Opponent & { rank: number }): void {
  initOpponent(card, model, info);
  const { diImg, rankLabel, mingImg } = card;
  rankLabel.text = String(info.rank);
  // Measured on a separate label at this size, so the card's label must use the same size for the
  // pictures to fit closely.
  const textWidth = calcTextWidth(rankLabel.text, RANK_SIZE);
  // Centres picture, number and picture as one row: in a parent of 100 with pictures of 18, a text
  // of 16 starts the row at (100 - 16 - 36) / 2 = 24.
  diImg.x = ((rankLabel.parent?.width ?? 0) - textWidth - diImg.width - mingImg.width) / 2;
  rankLabel.x = diImg.x + diImg.width;
  mingImg.x = rankLabel.x + textWidth;
}
