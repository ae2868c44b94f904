/**
 * Pairs a body with the content type that the last extension of its name selects, or a plain byte
 * stream for an unlisted one.
 */
export interface Answer {
  type: string;
  body: string | Uint8Array;
}
const types: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  css: 'text/css; charset=utf-8',
  json: 'application/json; charset=utf-8',
  png: 'image/png',
  jpg: 'image/jpeg',
  mp3: 'audio/wav', // what the made sounds really are
};
/**
 * A name without a dot is looked up whole, so "json" works too.
 */
export const answerAs = (name: string, body: string | Uint8Array): Answer => ({
  type: types[name.split('.').at(-1)!] ?? 'application/octet-stream',
  body,
});
export const json = (value: unknown): Answer => answerAs('json', JSON.stringify(value));
