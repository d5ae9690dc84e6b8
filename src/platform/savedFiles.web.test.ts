import { deleteFile, isFileSaved, openSavedFiles, savedFileAddress, saveFile } from './savedFiles';

test('a browser that keeps nothing says so, and nothing fails', async () => {
  globalThis.fetch = async () => new Response('video');
  expect(await saveFile('https://example.com/squat.mp4', '/12_squat.mp4')).toBe(false);
  expect(await isFileSaved('/12_squat.mp4')).toBe(false);
  await deleteFile('/12_squat.mp4');
  await openSavedFiles(['/12_squat.mp4']);
  expect(savedFileAddress('/12_squat.mp4')).toBe('');
});
