import { bundle } from '../tools/bundle';

/** Where the journeys find the app. Who runs some beside others names a folder of her own. */
export const appFolder = process.env.APP_FOLDER ?? 'dist';

/** Bundles the code as it is now, unless `npm test` has just done so. */
export default async function bundleApp() {
  if (process.env.BUNDLE_READY) return;
  const { passed, output } = await bundle('web', appFolder);
  if (!passed) throw new Error(output);
}
