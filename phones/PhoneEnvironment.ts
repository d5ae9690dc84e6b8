import { TestEnvironment } from 'jest-environment-node';
import { startBackend } from '../backend/server';
import { controlBackend } from '../e2e/controlBackend';

/** An engine for the app, with a local back end of its own. */
export default class PhoneEnvironment extends TestEnvironment {
  customExportConditions = ['require', 'react-native'];
  private backend?: Awaited<ReturnType<typeof startBackend>>;
  private isOn = true;

  async setup() {
    await super.setup();
    this.backend = await startBackend({ port: 0 });
    const { url } = this.backend;
    // The morning of tools/standIns/morning.ts.
    await controlBackend(url).reset('2026-12-25T10:00');

    // What the app still waits for when its test is over never comes.
    const whileOn =
      (start: typeof setTimeout | typeof setInterval) =>
      (work: (...given: unknown[]) => void, ms?: number, ...given: unknown[]) =>
        start(() => this.isOn && work(...given), ms).unref();
    const never = new Promise(() => {});
    Object.assign(this.global, {
      setTimeout: whileOn(setTimeout),
      setInterval: whileOn(setInterval),
      askServer: (address: string, request: RequestInit) =>
        fetch(address.replace('http://localhost:4000', url), request).finally(
          () => this.isOn || never,
        ),
    });
  }

  async teardown() {
    this.isOn = false;
    await this.backend?.close();
    await super.teardown();
  }
}
