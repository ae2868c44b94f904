/**
 * Gives the Chinese captions for four picture names, as plain data.
 */
export const words = { marry_qingsi: '青丝之约', marry_huahao: '花好月圆', marry_biyi: '比翼双飞', marry_sansheng: '三生三世' };
