/**
 * Gives the Chinese words that belong to one picture name.
 */
export const words = { xinshouxunbao: '新手寻宝' };
