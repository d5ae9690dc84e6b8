import { File } from 'expo-file-system';
import { deleteFile, isFileSaved, savedFileAddress, saveFile } from './savedFiles';

/** The files of the device: their content by their address. */
const mockFiles = new Map<string, string>();
jest.mock('expo-file-system', () => {
  const address = (...parts: string[]) => parts.join('/');
  class MockFile {
    static downloadFileAsync = jest.fn();
    uri: string;
    constructor(...parts: string[]) {
      this.uri = address(...parts);
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    async copy({ uri }: MockFile) {
      mockFiles.set(uri, mockFiles.get(this.uri) as string);
    }
    async move(target: MockFile) {
      await this.copy(target);
      mockFiles.delete(this.uri);
    }
  }
  return { File: MockFile, Paths: { document: 'documents', cache: 'cache', join: address } };
});

const answer = (content: string, error?: Error) =>
  jest.mocked(File.downloadFileAsync).mockImplementationOnce(async (_address, { uri }) => {
    mockFiles.set(uri, content);
    if (error) throw error;
    return new File(uri);
  });

test('a download is there whole, or the earlier file stays and nothing else', async () => {
  answer('half', new Error('connection lost'));
  expect(await saveFile('https://example.com/squat.mp4', '/12_squat.mp4')).toBe(false);
  expect(await isFileSaved('/12_squat.mp4')).toBe(false);

  answer('whole');
  expect(await saveFile('https://example.com/squat.mp4', '/12_squat.mp4')).toBe(true);
  answer('half', new Error('connection lost'));
  expect(await saveFile('https://example.com/squat.mp4', '/12_squat.mp4')).toBe(false);
  expect([...mockFiles]).toEqual([['documents/12_squat.mp4', 'whole']]);

  await deleteFile('/12_squat.mp4');
  await deleteFile('/12_squat.mp4');
  expect([...mockFiles]).toEqual([]);
});

test('a picture of the device is copied, since the system may remove it', async () => {
  mockFiles.set('file:///cache/me.jpg', 'me');
  expect(await saveFile('file:///cache/me.jpg', '/cover.jpg')).toBe(true);
  expect([...mockFiles]).toEqual([
    ['file:///cache/me.jpg', 'me'],
    ['documents/cover.jpg', 'me'],
  ]);
});

test.each(['/12_..%2F..%2Froot', '/../../root', '12_a.jpg?size=2#b'])(
  'no address leads a file out of its folder: %s',
  (path) => {
    expect(savedFileAddress(path)).toMatch(/^documents\/[\w.-]+$/);
  },
);
