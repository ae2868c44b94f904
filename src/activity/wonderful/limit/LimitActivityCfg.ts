/*
 * Gives typed access to the configuration of limited activities. A cell is found by activity, row
 * id and column through LimitActivityMgr, and the getters turn most missing cells into a neutral
 * value: 0, an empty text or an empty list. For packs the way leads from the kinds to the rows of
 * a kind and then to the cells of a row. The getters for daily recharges read the same kind of
 * rows and partly share the code for packs.
 */
import type { RewardList } from '../../../common/item/records';
import { lettering } from '../../../common/picture';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import type { Untyped } from '../../../platform/untyped';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';

/** The column that tells the kind of a pack. */
const TYPE = 'type';
/** A whole number from a cell: 0 for what is no number, 1 for 1.5. */
const whole = (value: Untyped): number => parseInt(value, 10) || 0;

/** The rows that came with the limited activities, column by column. */
export class LimitActivityCfg extends TableCfg {
  static ins = single(() => new LimitActivityCfg());

  /**
   * The type parameter is the caller's claim about the column; the value itself isn't checked
   * against it.
   */
  private of<T = Untyped>(activityId: number, id: number, column: string): T | undefined {
    return LimitActivityMgr.ins().getConfigByTblKey<T>(activityId, id, column);
  }
  /**
   * Replaces only a missing cell by an empty text; any other value passes through as it is.
   */
  private words(activityId: number, id: number, column: string): string {
    return this.of(activityId, id, column) ?? '';
  }

  /** Kinds of packs, each with its packs; those of other plans have none now. */
  getLimitGiftTypeIds = (activityId: number): number[] =>
    LimitActivityMgr.ins()
      .getConfigTypeIdsByTypeKey(activityId, TYPE)
      .filter((type) => this.getLimitGiftRewardIds(activityId, type).length);
  /**
   * The name is looked up by kind and not by a pack's id, unlike the getters for single packs.
   */
  getLimitGiftTypeName = (activityId: number, type: number): string =>
    LimitActivityMgr.ins().getConfigByTypeKey(activityId, type, TYPE, 'type_desc') ?? '';
  /**
   * Only rows of the plan now in force, which is why a kind can turn out empty and is then dropped
   * by getLimitGiftTypeIds.
   */
  getLimitGiftRewardIds = (activityId: number, type: number): number[] => LimitActivityMgr.ins().getConfigIdsByTypeAndPlan(activityId, type, TYPE);

  /**
   * An empty list for a pack without rewards lets callers loop without a check.
   */
  getLimitGiftReward = (activityId: number, id: number): RewardList => this.of(activityId, id, 'reward') ?? [];
  getLimitGiftBtnDesc = (activityId: number, id: number): string => this.words(activityId, id, 'btn_desc');
  /**
   * A missing cell, 0 and an empty text all hide the mark.
   */
  getLimitGiftRecommendImgVisible = (activityId: number, id: number): boolean => !!this.of(activityId, id, 'recommend');
  getLimitGiftShowImageUrl = (activityId: number, id: number): string => this.image('showImg', this.of(activityId, id, 'show_image'));
  /**
   * A size of 0 means that the row gives none.
   */
  getLimitGiftShowImageW = (activityId: number, id: number): number => whole(this.of(activityId, id, 'show_image_w'));
  getLimitGiftShowImageH = (activityId: number, id: number): number => whole(this.of(activityId, id, 'show_image_h'));
  getLimitGiftBiaoyuImageUrl = (activityId: number, id: number): string => lettering(this.words(activityId, id, 'biaoyu_image'));
  getLimitGiftModel = (activityId: number, id: number): string => this.words(activityId, id, 'model');
  getLimitGiftParticle = (activityId: number, id: number): string => this.words(activityId, id, 'particle');
  getLimitGiftYOffset = (activityId: number, id: number): number => whole(this.of(activityId, id, 'y_offset'));

  /** The product of the platform; 0 for packs that gold pays for. */
  getRechargeId = (activityId: number, id: number): number => whole(this.of(activityId, id, 'recharge_id'));
  /** The price: yuan for a product, else gold. */
  getPrice = (activityId: number, id: number): number | undefined => this.of(activityId, id, 'price');
  /**
   * The former price stands in the `desc` column. A text that starts with no digits gives 0 there,
   * and "120" gives 120.
   */
  getOldPrice = (activityId: number, id: number): number => whole(this.of(activityId, id, 'desc'));
  /**
   * A row without a limit yields 0, the same as a written 0, so callers can't tell the two apart.
   */
  getLimitCount = (activityId: number, id: number): number => whole(this.of(activityId, id, 'limit_count'));

  /**
   * Returns the cell as it stands, whereas getLimitGiftShowImageUrl builds a picture address from
   * the same column.
   */
  getDailyRechargeShowImageUrl = (activityId: number, id: number): string => this.words(activityId, id, 'show_image');
  /**
   * This and the other three aliases copy functions held in fields. Fields are set from top to
   * bottom, so the aliases must stay below the getters they refer to, or they would be undefined.
   */
  getDailyRechargeShowImageW = this.getLimitGiftShowImageW;
  getDailyRechargeShowImageH = this.getLimitGiftShowImageH;
  getDailyRechargeModel = this.getLimitGiftModel;
  getDailyRechargeParticle = this.getLimitGiftParticle;
  getDailyRechargeScaleX = (activityId: number, id: number): number => whole(this.of(activityId, id, 'scale_x'));
  getDailyRechargeScaleY = (activityId: number, id: number): number => whole(this.of(activityId, id, 'scale_y'));
}
