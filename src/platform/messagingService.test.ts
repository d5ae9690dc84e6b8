import { messagingService } from './messagingService';

jest.mock('@/constants/settings', () => ({ settings: { BRAZE_API_KEY: 'a key' } }));
jest.mock('@braze/react-native-sdk', () => ({
  default: {
    initialize: jest.fn(),
    addListener: jest.fn(),
    getContentCards: jest.fn(),
    requestContentCardsRefresh: jest.fn(),
  },
}));
const { default: library } = jest.requireMock('@braze/react-native-sdk');

test('new cards are read as they came, without asking for them once more', async () => {
  const heard: unknown[] = [];
  messagingService.onContentCardsUpdated(async () => {
    heard.push(await messagingService.getContentCards());
  });
  const [[, tell]] = library.addListener.mock.calls;
  await tell({ cards: [{ id: 'hers' }] });
  await tell({ cards: [] });
  expect(heard).toEqual([[{ id: 'hers' }], []]);
  expect(library.getContentCards).not.toHaveBeenCalled();
  expect(library.requestContentCardsRefresh).not.toHaveBeenCalled();
});
