import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { runTool } from './runTool';

const LEFT_OUT = ['node_modules', '.git', '.expo', 'dist', 'android', 'ios', 'test-results'];

/** What the outside services need in the projects is tried too. */
function standInKeys(folder: string) {
  const FIREBASE_ANDROID_FILE = join(folder, 'google-services.json');
  const FIREBASE_IOS_FILE = join(folder, 'GoogleService-Info.plist');
  writeFileSync(FIREBASE_ANDROID_FILE, '{}');
  writeFileSync(FIREBASE_IOS_FILE, '<plist><dict/></plist>');
  const keys = { BRANCH_KEY: 'key', BRAZE_API_KEY: 'key', BUGSNAG_API_KEY: 'key' };
  return { ...keys, FIREBASE_ANDROID_FILE, FIREBASE_IOS_FILE };
}

/** Makes the Android and iOS projects as `expo run:…` does, in a copy that leaves nothing behind. */
export async function makeNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-projects-'));
  const copy = join(folder, 'app');
  try {
    cpSync('.', copy, { recursive: true, filter: (path) => !LEFT_OUT.includes(path) });
    symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
    return await runTool('expo/bin/cli', ['prebuild', '--no-install', copy], {
      TMPDIR: folder,
      TEMP: folder,
      ...standInKeys(folder),
    });
  } finally {
    rmSync(folder, { recursive: true });
  }
}
