import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const KUNS = 'the_kun';
const PIECES = 'the_kun_puzzle';
const LEVELS = 'the_kun_lv_up';
const ABILITY = 'the_kun_ability_up';
const SKINS = 'the_kun_skin';
const SKIN_LEVELS = 'the_kun_skin_up';

export type Cost = readonly [itemId: number, count: number];
const NOTHING: Cost = [0, 0];
interface KunRow {
  name: string;
  /** The name of the small picture. */
  icon: string;
  quality: number;
}
/** A piece, a level or a level of ability: each press adds exp until it is full. */
interface FilledRow {
  exp?: number;
  /** Items for one press. */
  cost?: number;
  attrs?: readonly AttrPair[];
  /** What the skill gives the role at this level of ability. */
  skill_attr?: AttrPair;
}
interface SkinLevelRow {
  cost?: Cost;
  attrs?: readonly AttrPair[];
  /** Per cent more of what levels and ability give. */
  multiple?: number;
}

/** The tables of the kun, their illusions and pills. */
export class TheKunCfg extends TableCfg {
  static ins = single(() => new TheKunCfg());
  /** The follower's place beside a figure in panels. */
  static readonly HUAKUN_OFFSET_X_UI = 120;
  static readonly HUAKUN_OFFSET_Y_UI = 200;
  /** Where the kun flies beside a figure on the map, by the way that the figure faces. */
  static readonly HUAKUN_OFFSET_EastNorth_X = -80;
  static readonly HUAKUN_OFFSET_EastNorth_Y = -110;
  static readonly HUAKUN_OFFSET_EastSouth_X = -80;
  static readonly HUAKUN_OFFSET_EastSouth_Y = -150;
  static readonly HUAKUN_OFFSET_WestNorth_X = 80;
  static readonly HUAKUN_OFFSET_WestNorth_Y = -110;
  static readonly HUAKUN_OFFSET_WestSouth_X = 80;
  static readonly HUAKUN_OFFSET_WestSouth_Y = -150;
  /** Where the kun flies beside a fighter of the own side (A) and of the other one. */
  static readonly HUAKUN_OFFSET_BOG_A_X = 80;
  static readonly HUAKUN_OFFSET_BOG_A_Y = -110;
  static readonly HUAKUN_OFFSET_BOG_B_X = -80;
  static readonly HUAKUN_OFFSET_BOG_B_Y = -150;

  getKunPuzzleUpgradeItemId = (): number => GlobalUtil.ins().getValue('the_kun_puzzle_exp_up_consume_item');
  getKunLvUpgradeItemId = (): number => GlobalUtil.ins().getValue('the_kun_lv_up_consume_item');
  getKunAbilityUpgradeItemId = (): number => GlobalUtil.ins().getValue('the_kun_ability_up_consume_item');

  /** The kun in their order: each can be activated once the one before it is active. */
  getKunIds = (): number[] => this.ids(KUNS);
  getKunCnfById = (kunId: number): KunRow | undefined => this.row(KUNS, kunId);
  getKunNameById = (kunId: number): string => this.kun(kunId, 'name', '');
  /** The name of the kun's picture. */
  getKunResId = (kunId: number): string => this.kun(kunId, 'picture', '');
  getSkillIcon = (kunId: number): string => this.kun(kunId, 'skill_icon', '');
  getSkillName = (kunId: number): string => this.kun(kunId, 'skill_name', '');
  /** The key of its name in titles begins with it. */
  getTitleWord = (kunId: number): string => this.kun(kunId, 'title', '');
  getPillItemId = (kunId: number): number => this.kun(kunId, 'pill_item_id', 0);
  getPillUpHp = (kunId: number): number => this.kun(kunId, 'pill_hp', 0);
  getPillUpAtk = (kunId: number): number => this.kun(kunId, 'pill_atk', 0);
  getPillUpDef = (kunId: number): number => this.kun(kunId, 'pill_defense', 0);

  getPuzzleNum = (kunId: number): number => this.top(PIECES, { kun_id: kunId }, 'piece');
  getActivePuzzleNeedExp = (kunId: number, piece: number): number => this.piece(kunId, piece).exp ?? 0;
  getActivePuzzleCosume = (kunId: number, piece: number): number => this.piece(kunId, piece).cost ?? 0;
  /** What the piece of the puzzle gives once it is finished. */
  getPieceAttrs = (kunId: number, piece: number): readonly AttrPair[] => this.piece(kunId, piece).attrs ?? [];

  getMinUpLv = (kunId: number): number => (this.at(LEVELS, { kun_id: kunId, lv: 0 }) ? 0 : 1);
  getMaxUpLv = (kunId: number): number => this.top(LEVELS, { kun_id: kunId }, 'lv');
  getOneLvUpExp = (kunId: number, lv: number): number => this.level(LEVELS, kunId, lv).exp ?? 0;
  /** What one step of exp inside the level gives. */
  getOneLvUpAttr = (kunId: number, lv: number): readonly AttrPair[] => this.level(LEVELS, kunId, lv).attrs ?? [];
  getCosumeItemNum = (kunId: number, lv: number): number => this.level(LEVELS, kunId, lv).cost ?? 0;

  getAbilityMinUpLv = (kunId: number): number => (this.at(ABILITY, { kun_id: kunId, lv: 0 }) ? 0 : 1);
  getAbilityMaxUpLv = (kunId: number): number => this.top(ABILITY, { kun_id: kunId }, 'lv');
  getAbilityNeedExp = (kunId: number, lv: number): number => this.level(ABILITY, kunId, lv).exp ?? 0;
  getAbilityAttrInfoById = (kunId: number, lv: number): readonly AttrPair[] => this.level(ABILITY, kunId, lv).attrs ?? [];
  getAbilityConsume = (kunId: number, lv: number): number => this.level(ABILITY, kunId, lv).cost ?? 0;
  getSkillAttr = (kunId: number, lv: number): AttrPair => this.level(ABILITY, kunId, lv).skill_attr ?? NOTHING;

  getSkinIds = (kunId: number): number[] => this.ids(SKINS).filter((skinId) => this.col(SKINS, skinId, 'kun_id') === kunId);
  getKunSkinName = (skinId: number): string => this.col(SKINS, skinId, 'name', '');
  getKunSkinIconUrl = (skinId: number): string => this.image('auxicon', this.col(SKINS, skinId, 'icon'));
  getKunSkinQuality = (skinId: number): number => this.col(SKINS, skinId, 'quality', 1);
  /** The name of the illusion's picture. */
  getKunSkinResId = (skinId: number): string => this.col(SKINS, skinId, 'picture', '');
  getKunSkinActiveCost = (skinId: number): Cost => this.col(SKINS, skinId, 'act_cost', NOTHING);
  getKunSkinActiveAttrs = (skinId: number): readonly AttrPair[] => this.col(SKINS, skinId, 'act_attrs', []);
  getKunSkinUpgradeMaxLv = (skinId: number): number => this.top(SKIN_LEVELS, { skin_id: skinId }, 'lv');
  /** What the illusion takes from this level to the next. */
  getKunSkinUpgradeCost = (skinId: number, lv: number): Cost => this.skinLevel(skinId, lv).cost ?? NOTHING;
  getKunSkinUpgradeAttrs = (skinId: number, lv: number): readonly AttrPair[] => this.skinLevel(skinId, lv).attrs ?? [];
  getKunSkinUpgradeMultiple = (skinId: number, lv: number): number => this.skinLevel(skinId, lv).multiple ?? 0;

  /** The follower of a look: an illusion, or a kun as itself. */
  getYishouSkinResKeyBySkinId(skinId: number): string {
    const resId = this.col<number>(SKINS, skinId, 'res_id', 0) || this.kun<number>(skinId, 'res_id', 0);
    return resId ? `kun_${resId}` : '';
  }

  private kun<T>(kunId: number, column: string, none: T): T {
    return this.col(KUNS, kunId, column, none);
  }
  private piece(kunId: number, piece: number): FilledRow {
    return this.at<FilledRow>(PIECES, { kun_id: kunId, piece }) ?? {};
  }
  private level(table: string, kunId: number, lv: number): FilledRow {
    return this.at<FilledRow>(table, { kun_id: kunId, lv }) ?? {};
  }
  private skinLevel(skinId: number, lv: number): SkinLevelRow {
    return this.at<SkinLevelRow>(SKIN_LEVELS, { skin_id: skinId, lv }) ?? {};
  }
}
