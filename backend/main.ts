/*
 * Starts the back end on the port from PORT, or 4000 without one.
 */
import { startBackend } from './server';

startBackend({ port: Number(process.env.PORT || 4000) }).then(
  ({ url }) => console.log(`The local back end answers at ${url}`),
  (error: Error) => {
    console.error(`The local back end did not start: ${error.message}`);
    process.exitCode = 1;
  },
);
