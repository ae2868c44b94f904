/**
 * Gives two picture names the Chinese words that belong to them.
 */
export const words = { '313damennaijiu': '城墙', '313chengqiangnaijiu': '宫门' };
