import type { Messages } from '../ids/messages';
import type { SceneNode } from '../platform/SceneNode';
import type { Label } from '../platform/ui/controls';
import type { McCompGrp } from './McCompGrp';

type Skins = Messages['CommonKV1'][];
export interface OpponentCard {
  nameLabel: Label;
  fcLabel: Label;
  scoreLabel?: Label;
  defeatedImg?: SceneNode;
  rankLabel?: Label;
  diImg?: SceneNode;
  mingImg?: SceneNode;
}
export interface Opponent {
  name: string;
  fc: number;
  career: number;
  skins: Skins;
  score?: number;
  isDefeat?: boolean;
  rank?: number;
}

/** pending: what the cards show */
export function initFlyUpFightOpponentItem(_card: OpponentCard, _model: McCompGrp, _info: Opponent): void {}
export function initCommonOpponentItem(_card: OpponentCard, _model: McCompGrp, _info: Opponent): void {}
