const SECRET = /(token|ticket|openid|secret|password|sessionkey|appkey|imei|imsi|deviceid|macaddress|logincode|sdkres)$/;
/** Names with a harmless meaning elsewhere; what they hide is always text. */
const SECRET_AS_TEXT = /^(key|sign|params?\d?)$/;
const HIDDEN = '***';

function isSecret(name: string, value: unknown): boolean {
  const plain = name.toLowerCase().replaceAll('_', '');
  return SECRET.test(plain) || (SECRET_AS_TEXT.test(plain) && typeof value !== 'number');
}

/** The value as a log line may show it: without tokens, session and app keys and device numbers, by the names of the fields. */
export function masked(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return maskedText(value);
  if (value === null || typeof value !== 'object' || ArrayBuffer.isView(value) || value instanceof Error) return value;
  if (depth > 6) return '…';
  if (Array.isArray(value)) return value.map((item) => masked(item, depth + 1));
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, field && isSecret(name, field) ? HIDDEN : masked(field, depth + 1)]));
}

/** Forms ("a=1&token=x") and JSON texts hide the same fields. */
function maskedText(text: string): string {
  return text.replace(/(\w+)("?\s*[=:]\s*)("(?:[^"\\]|\\.)*"|\[[^\]]*\]|[^&,}\s]+)/g, (all, name: string, between: string, field: string) =>
    isSecret(name, Number.isNaN(Number(field)) ? field : 0) ? name + between + HIDDEN : all,
  );
}
