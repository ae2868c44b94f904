const TOKEN = /\s*(\d+\.?\d*(?:e[+-]?\d+)?|\.\d+|[-+*/()])/iy;

/** Formulas of the tables: numbers, + - * / and parentheses. */
export class CalcEval {
  /** NaN for a text that is not such a formula. */
  static complexEval(formula: string | number): number {
    const tokens = split(String(formula));
    const value = tokens ? sum(tokens) : NaN;
    return tokens?.length ? NaN : Number(value.toPrecision(15)); // 0.7 * 3 is 2.1, not 2.0999999999999996
  }
}

function split(text: string): string[] | undefined {
  const tokens: string[] = [];
  const end = text.trimEnd().length;
  for (TOKEN.lastIndex = 0; TOKEN.lastIndex < end;) {
    const found = TOKEN.exec(text);
    if (!found) return undefined;
    tokens.push(found[1]);
  }
  return tokens;
}

/** Recursive descent: each of these removes the tokens that it has read. */
function sum(tokens: string[]): number {
  let value = product(tokens);
  while (tokens[0] === '+' || tokens[0] === '-') value = tokens.shift() === '+' ? value + product(tokens) : value - product(tokens);
  return value;
}
function product(tokens: string[]): number {
  let value = factor(tokens);
  while (tokens[0] === '*' || tokens[0] === '/') value = tokens.shift() === '*' ? value * factor(tokens) : value / factor(tokens);
  return value;
}
function factor(tokens: string[]): number {
  const token = tokens.shift();
  if (token === '-') return -factor(tokens);
  if (token === '+') return factor(tokens);
  if (token !== '(') return token ? Number(token) : NaN;
  const value = sum(tokens);
  return tokens.shift() === ')' ? value : NaN;
}
