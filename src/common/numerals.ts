import { SN } from '../boot/SN';

const DIGITS = ['n_zero', 'n_one', 'n_two', 'n_three', 'n_four', 'n_five', 'n_six', 'n_seven', 'n_eight', 'n_nine'];
const UNITS = ['', 'n_ten', 'n_bai', 'n_qian'];

/** Where the word for one is "1", numbers are not written in words. */
const usesFigures = (): boolean => SN.GS('n_one') === '1';

/** 1 to 9999 in Chinese digits; nothing for 0, and larger numbers stay as they are. */
export function num2ChineseStr(n: number): string {
  if (n >= 10 ** UNITS.length || (n && usesFigures())) return String(n);
  let text = '';
  let afterZero = true;
  Array.from(String(n), Number)
    .toReversed()
    .forEach((digit, place) => {
      if (digit) text = SN.GS(DIGITS[digit]) + (UNITS[place] && SN.GS(UNITS[place])) + text;
      else if (!afterZero) text = SN.GS(DIGITS[0]) + text;
      afterZero = !digit;
    });
  return n >= 10 && n < 20 ? text.slice(SN.GS('n_one').length) : text;
}

/** A level as bitmap fonts write it, with T for ten and C for the word behind: 25 is "2T5C". */
export function lvNumToBitString(lv: number): string {
  if (lv <= 0) return '';
  if (usesFigures()) return `${lv}C`;
  const tens = Math.floor(lv / 10);
  const units = lv % 10;
  return `${tens > 1 ? tens : ''}${tens ? 'T' : ''}${units || ''}C`;
}
