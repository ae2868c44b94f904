/*
 * Builds the packs' pictures and words from the tables while the module loads. Each row of
 * hefu_gift gives the same chest in two sizes, and the other table gives the names of its packs
 * and the price named in one of the texts.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import { column, number, rowIds } from '../../sandbox/server/tables';

const hues = [12, 200, 290];
/** Each pack has a small picture and a large one. */
export const parts: Record<string, KitPart> = Object.fromEntries(
  rowIds('hefu_gift').flatMap((id) => {
    // The type picks the hue by its remainder: type 4 leaves 1, which is hue 200. It is also part
    // of the picture's name, so rows of one type share their pictures.
    const type = number('hefu_gift', id, 'type_id');
    const draw = itemLike('chest', hues[type % hues.length]!);
    return [
      [`268hefugift_${type}`, { size: [96, 96], draw }],
      [`268hefugift_0_${type}`, { size: [220, 220], draw }],
    ];
  }),
);
const contents = rowIds('hefu_zeroyuan_gift').map((id) => [
  column<string | undefined>('hefu_zeroyuan_gift', id, 'reward_image') ?? '',
  column<string>('hefu_zeroyuan_gift', id, 'gift_name'),
]);
/**
 * The fixed texts follow the table's, so they win if a name occurs in both.
 */
export const words: Record<string, string> = {
  ...Object.fromEntries(contents),
  hefu_quanfan: '价格全返',
  hefu_quanfan_chongfeng: `${number('hefu_zeroyuan_gift', 1, 'price')}元宝全返`,
  hefu_tehui: '限时特惠',
  hefu_tehuilibao: '合服特惠',
  hefu_meiritehui: '每日特惠',
};
