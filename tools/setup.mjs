// What commands need on a fresh machine. Uses nothing but Node, since the modules may not be there yet.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { findChromium } from './chromium.mjs';

const isRoot = process.getuid?.() === 0;

export function setUp({ browser = true } = {}) {
  if (!hasModules()) mustRun('npm', ['ci', '--include=dev', '--no-audit', '--no-fund']);
  const missing = [...(browser && !findChromium() ? ['chromium'] : []), ...(hasChineseFont() ? [] : ['fontconfig', 'fonts-wqy-zenhei'])];
  if (missing.length) installOrTell(missing);
}

/** Every package that the lock file asks for stands there in its version. */
function hasModules() {
  try {
    const [wanted, there] = ['package-lock.json', 'node_modules/.package-lock.json'].map((file) => JSON.parse(readFileSync(file, 'utf8')).packages);
    return Object.entries(wanted).every(([folder, { version, optional }]) => !folder || optional || there[folder]?.version === version);
  } catch {
    return false;
  }
}

function hasChineseFont() {
  return process.platform !== 'linux' || !!spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim();
}

function installOrTell(packages) {
  const apt = (...args) => spawnSync('apt-get', ['-q', '-y', ...args], { stdio: ['ignore', 'inherit', 'inherit'], env: aptEnv }).status === 0;
  const aptEnv = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  if (isRoot && apt('update') && apt('install', '--no-install-recommends', ...packages)) return;
  console.log(
    `Missing for words on pictures and for browser tests: ${packages.join(', ')}. Install them, or name your browser in the setting CHROMIUM.`,
  );
}

export function mustRun(command, args) {
  const { status } = spawnSync(command, args, { stdio: ['ignore', 'inherit', 'inherit'], shell: process.platform === 'win32' }); // npm is a script there
  if (status !== 0) {
    console.error(`failed: ${command} ${args.join(' ')}`);
    process.exit(status || 1);
  }
}
