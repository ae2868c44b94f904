/** 1 to 9999 in Chinese digits. pending */
export const num2ChineseStr = (_n: number): string => '';
