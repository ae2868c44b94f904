/** For looking at what travels. */
export function printHexData(bytes: Uint8Array): void {
  console.log('src data:', new TextDecoder().decode(bytes));
  console.log('hex data:', Array.from(bytes, (byte) => `${decimalToHex(byte)} `).join(''));
}
/**
 * The padding gives 10 as 0a; a value wider than the width is not cut, so 256 gives 100.
 */
export const decimalToHex = (value: number, width = 2): string => value.toString(16).padStart(width, '0');
