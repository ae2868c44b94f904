/*
 * Compares the fenced blocks of the documents that name a file with that file, and looks up the
 * targets of their links, both relative to the page.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';

/**
 * Leading spaces are dropped on both sides, so a quote may be indented less than its source.
 */
const unindented = (code: string): string => code.replace(/^ +/gm, '');
const pages = ['README.md', 'sample/README.md', 'sandbox/README.md', 'src/common/README.md'];
pages.push(...readdirSync('docs').flatMap((file) => (file.endsWith('.md') ? `docs/${file}` : [])));

test.each(pages)('what %s quotes stands there word for word, and its links lead somewhere', (page) => {
  const text = readFileSync(page, 'utf8');
  const near = (file: string): string => path.join(path.dirname(page), file);
  const quotes = [...text.matchAll(/^```\w+ (\S+)\n(.*?)^```/gms)];
  const wrong = quotes.filter(([, file, code]) => !unindented(readFileSync(near(file), 'utf8')).includes(unindented(code))).map(([quote]) => quote);
  // A target with a colon, such as a web address, or a bare `#anchor` does not match.
  const links = [...text.matchAll(/\]\(([^)#:]+)(?:#[^)]*)?\)/g)].map(([, file]) => file);
  expect([...wrong, ...links.filter((file) => !existsSync(near(file)))]).toEqual([]);
});
