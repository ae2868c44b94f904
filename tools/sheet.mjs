// npm run sheet -- pet growth/aux1 442 ConfirmUI out.png: these panels with all their tabs on one picture, or on several (out-2.png ...).
// A panel goes by its number or the name of its class, those of a feature by its folder. A skin can be seen before its class exists,
// with rows in its list: rankListUISkin:rankRowSkin.
import { writeFileSync } from 'node:fs';
import { openBuilt, untilReady } from '../testing/browser/look.mjs';

const wanted = process.argv.slice(2);
const out = wanted.at(-1)?.endsWith('.png') ? wanted.pop() : './look.png';
const { tab, close } = await openBuilt(`testing/browser/pages/sheet.html?wanted=${wanted.join()}`, [330, 586]);
await untilReady(tab, 300_000);
const sheets = await tab.evaluate('sheets');
if (!sheets.length) {
  console.error(`no panel and no feature's folder is called ${wanted.join(' or ')}`);
  process.exitCode = 1;
}
for (const [i, sheet] of sheets.entries()) {
  const file = i ? out.replace(/\.png$/, `-${i + 1}.png`) : out;
  writeFileSync(file, Buffer.from(sheet.split(',')[1], 'base64'));
  console.log(file);
}
await close();
