import { copyValues } from './copyValues';
import { type PSMatrix4, PSMatrix4_UNIT, type PSVec4 } from './values';

export const copy = (source: readonly number[], target: PSMatrix4 = [...PSMatrix4_UNIT]): PSMatrix4 => copyValues(source as PSMatrix4, target);

/** The row `v` times the matrix; `out` may be `v`. */
export function transformVec4(m: readonly number[], v: Readonly<PSVec4>, out: PSVec4): PSVec4 {
  const [x, y, z, w] = v;
  for (let c = 0; c < 4; c++) out[c] = x * m[c] + y * m[4 + c] + z * m[8 + c] + w * m[12 + c];
  return out;
}
