import { outside } from '../../platform/outside';

const names: [sign: RegExp, name: string][] = [
  [/android/i, 'Android'],
  [/iphone|ipad|ipod/i, 'iOS'],
  [/windows/i, 'Windows PC'],
  [/mac os/i, 'Mac OS'],
];

/** The operating system, as the web services know it. */
export function osName(): string {
  const { userAgent = '', maxTouchPoints = 0 } = outside.page.navigator ?? {};
  const name = names.find(([sign]) => sign.test(userAgent))?.[1] ?? 'Unknown';
  return name === 'Mac OS' && maxTouchPoints > 1 ? 'iOS' : name; // newer tablets call themselves a desktop
}
