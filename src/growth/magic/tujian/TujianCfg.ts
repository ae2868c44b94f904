import { TableCfg } from '../../../common/TableCfg';
import * as UIUtil from '../../../common/UIUtil';
import { single } from '../../../platform/single';

const BASE = 'tujian_base';

/** The cards of the album. pending: stars, suits, bonds, rewards */
export class TujianCfg extends TableCfg {
  static ins = single(() => new TujianCfg());

  /** The card that an item activates, 0 for none. */
  getTypeIdByActItemId(itemId: number): number {
    return this.ids(BASE).find((id) => this.col(BASE, id, 'act_item_id') === itemId) ?? 0;
  }
  /** The album that the card is in. */
  getRace(cardId: number): number {
    return this.col(BASE, cardId, 'race', 0);
  }
  getCateGory(cardId: number): number {
    return this.col(BASE, cardId, 'category', 0);
  }
  getQuality(cardId: number): number {
    return this.col(BASE, cardId, 'quality', 1);
  }
  getName(cardId: number): string {
    return this.col(BASE, cardId, 'name', '');
  }
  getNameColorLCBG(cardId: number): number {
    return UIUtil.getQualityColorLCBG(this.getQuality(cardId));
  }
  getQualityBgImg(cardId: number): string {
    return `152kapai${this.getQuality(cardId)}`;
  }
  getQualityBgImg2(cardId: number): string {
    return UIUtil.getQualityImg(this.getQuality(cardId));
  }
  getQualityBaseImg(cardId: number): string {
    return UIUtil.getQualityBaseImg(this.getQuality(cardId));
  }
  getTitleImg(cardId: number): string {
    return this.col(BASE, cardId, 'title_img', '');
  }
  getResUrl(cardId: number): string {
    return this.image('tujian', this.col(BASE, cardId, 'res'));
  }
  getIconUrl(cardId: number): string {
    return this.image('item', this.col(BASE, cardId, 'icon'));
  }
}
