// node tools/pictures.mjs PATH ... [OUT.png]: the sample game's pictures together on one, by their paths under "resource/".
import { writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { importTypeScript } from './ownBuild.mjs';

const WIDTH = 1400;
const paths = process.argv.slice(2);
const out = /^[./]/.test(paths.at(-1) ?? '') ? paths.pop() : './look.png';
const { findResource } = await importTypeScript('./sandbox/server/resources.ts');
const images = await Promise.all(paths.map(async (path) => loadImage(Buffer.from((await findResource(path)).body))));
let x = 10;
let y = 10;
let row = 0;
const places = images.map(({ width, height }) => {
  const w = Math.min(width, WIDTH - 20);
  const h = (height * Math.min(width, WIDTH - 20)) / width;
  if (x + w > WIDTH) {
    x = 10;
    y = y + row + 10;
    row = 0;
  }
  x += w + 10;
  row = Math.max(row, h);
  return [x - w - 10, y, w, h];
});
const canvas = createCanvas(WIDTH, y + row + 10);
const pen = canvas.getContext('2d');
pen.fillStyle = '#4a6a70';
pen.fillRect(0, 0, canvas.width, canvas.height);
images.forEach((image, i) => pen.drawImage(image, ...places[i]));
writeFileSync(out, canvas.toBuffer('image/png'));
console.log(out);
