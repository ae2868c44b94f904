// npm run content -- FOLDER: the sample game as the files that the client loads, for any web server and for a game of one's own to start from.
import { existsSync } from 'node:fs';
import path from 'node:path';
import { setUp } from './setup.mjs';

const [folder] = process.argv.slice(2);
if (!folder) refuse('npm run content -- FOLDER');
if (existsSync(path.join(folder, 'resource'))) refuse(`${folder} holds a game already, which stays as it is: name a new folder`);
setUp({ browser: false }); // without a Chinese font the words on the pictures would be empty boxes
const { importTypeScript } = await import('./ownBuild.mjs');
const { log } = console;
log('This takes some minutes: the client plays through the game to find out which pictures there have to be.');
for (const level of ['log', 'warn']) console[level] = () => {}; // what the client says to that
const { usedFiles, writeGame } = await importTypeScript('./testing/usedFiles.ts');
log(`${await writeGame(folder, await usedFiles())} files in ${folder}`);
process.exit(0);

function refuse(why) {
  console.error(why);
  process.exit(1);
}
