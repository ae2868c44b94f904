/**
 * Maps one name to the Chinese text that belongs to it.
 */
export const words = { zuiqiangzhandui: '最强战队' };
