import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { runTool } from './runTool';

const LEFT_OUT = ['node_modules', '.git', '.expo', 'dist', 'android', 'ios', 'test-results'];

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
      // What these services need in the projects is tried too.
      BRANCH_KEY: 'key',
      BUGSNAG_API_KEY: 'key',
    });
  } finally {
    rmSync(folder, { recursive: true });
  }
}
