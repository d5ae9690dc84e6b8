import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { storeContentData } from '@/store/general';
import { store } from '@/store/store';
import { storeGuides } from '../state/guides';
import { userGuideLoaded } from '../state/userGuide';
import type { Guide, UserGuide } from '../types';
import { GuideUpgradeCta } from './GuideUpgradeCta';
import { ProgramCard } from './ProgramCard';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const program = {
  id: 20,
  name: 'Stronger Still',
  video_preview_url: 'preview.mp4',
  trainer: { first_name: 'Derud' },
} as Guide;

function show(content: React.ReactNode) {
  const page = document.createElement('div');
  act(() => createRoot(page).render(<Provider store={store}>{content}</Provider>));
  return page;
}
const button = (page: HTMLElement) => page.querySelector<HTMLElement>('[role=button]');

test('cards show a program once the list holds it, as the list has it', () => {
  const [onPress, onPreview, navigate] = [jest.fn(), jest.fn(), jest.fn()];
  const item = { id: 20 };
  const card = show(
    <ProgramCard item={item} onPressHandler={onPress} onVideoPreviewClick={onPreview} />,
  );
  act(() => {
    store.dispatch(userGuideLoaded({ guide: { id: 11 } } as UserGuide));
    const value = '{"11": {"id": 20, "access_btn_text": ""}}';
    store.dispatch(storeContentData({ migration_options: [{ name: 'guides', value }] }));
  });
  const upgrade = show(<GuideUpgradeCta navigation={{ navigate } as unknown as Navigation} />);
  expect(card.textContent + (upgrade.textContent ?? '')).toBe('');

  act(() => {
    store.dispatch(storeGuides([program]));
  });
  act(() => button(card)?.click());
  expect(onPreview).toHaveBeenCalledWith(item);
  expect(onPress).not.toHaveBeenCalled();
  act(() => card.querySelector<HTMLElement>('[role=link]')?.click());
  expect(onPress).toHaveBeenCalledWith({ id: 20, data: program });

  expect(button(upgrade)?.textContent).toBe('Access Now');
  act(() => button(upgrade)?.click());
  expect(navigate).toHaveBeenCalledWith('GuideUpgradeDetail', {
    upgradedGuide: { ...program, access_btn_text: '' },
  });
});
