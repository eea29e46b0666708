import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

// Runs before anything is installed, so it needs nothing but Node.js.

const home = new URL('..', import.meta.url);
const packagesIn = (lock) => {
  try {
    return JSON.parse(readFileSync(new URL(lock, home), 'utf8')).packages;
  } catch {
    return {};
  }
};

/** Whether node_modules holds what the lock file names. Optional packages are those of other machines. */
function complete() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

/** Ends with the message alone: the tool that failed has said the rest. */
function attempt(command, args, message) {
  try {
    execFileSync(command, args, { cwd: home, stdio: 'inherit', shell: process.platform === 'win32' });
  } catch {
    console.error(`\n${message}`);
    process.exit(1);
  }
}

if (!complete()) {
  console.log('Installing packages…');
  attempt('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], 'The packages could not be installed: see above.');
}

if (process.argv.includes('--browser')) {
  const { findChromium } = await import('./chromium.mjs');
  const help = 'The tests need Chromium or Chrome. Install one, or name the program in the setting CHROMIUM.';
  if (!findChromium()) {
    const root = process.getuid?.() === 0;
    const apt = (...args) =>
      attempt(root ? 'env' : 'sudo', [...(root ? [] : ['-n', 'env']), 'DEBIAN_FRONTEND=noninteractive', 'apt-get', '-qq', ...args], help);
    console.log('Installing Chromium…');
    apt('update');
    apt('install', '-y', '--no-install-recommends', 'chromium');
  }
}
