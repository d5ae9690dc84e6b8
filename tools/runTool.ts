import { spawn } from 'node:child_process';
import { once } from 'node:events';

type Environment = Record<string, string>;

/** Starts the command line of an installed package, such as 'expo/bin/cli', without a shell. */
export const startTool = (script: string, args: string[], environment: Environment = {}) =>
  spawn(process.execPath, [`node_modules/${script}`, ...args], {
    // Expo's tools need neither an account nor the network.
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...environment },
    stdio: ['ignore', 'pipe', 'pipe'],
  });

/** Runs such a command line to its end. */
export async function runTool(script: string, args: string[], environment?: Environment) {
  const tool = startTool(script, args, environment);
  let output = '';
  for (const stream of [tool.stdout, tool.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  const [status] = await once(tool, 'close');
  return { passed: status === 0, output };
}
