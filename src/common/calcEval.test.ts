/*
 * Checks that `complexEval` works out plain arithmetic and answers NaN for anything else, code
 * included.
 */
import { expect, test } from 'vitest';
import { CalcEval } from './CalcEval';

test.each([
  ['2+3*4', 14],
  ['(2 + 3) * 4 ', 20],
  ['10-4-3', 3],
  ['5*0.6/2*1.5', 2.25],
  ['2*-3', -6],
  ['1e3+.5', 1000.5],
  ['0.7*3', 2.1],
])('"%s" is %s', (formula, value) => {
  // `toBe` compares exactly, and bare floating point makes 0.7*3 2.0999999999999996, so the result
  // has to come rounded.
  expect(CalcEval.complexEval(formula)).toBe(value);
});

test.each(['', 'LV*2', '1+', '(1+2', '1+2)', '1 2', '2**3', 'Math.max(1,2)', '1;alert(1)'])('"%s" is no formula', (text) => {
  expect(CalcEval.complexEval(text)).toBeNaN();
});
