import { bundle } from '../tools/bundle';

/** Bundles the code as it is now, unless `npm test` has just done so. */
export default async function bundleApp() {
  if (process.env.BUNDLE_READY) return;
  const { passed, output } = await bundle('web');
  if (!passed) throw new Error(output);
}
