import { resolve } from 'node:path';
import { runTool } from './runTool';
import { settingNames } from './settings';

// Empty settings stand for the defaults, whatever the .env of this machine says.
const defaults = Object.fromEntries(settingNames.map((name) => [name, '']));

/** Bundles the app for its users, or another project of this repository. */
export const bundle = (platform: 'web' | 'all', folder = 'dist', project = '.') =>
  runTool(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', resolve(folder), project],
    defaults,
  );
