import type { Page } from '@playwright/test';

/** Opens a screen by its name, in the running app. A journey goes the way that a member goes instead. */
export const openScreen = (page: Page, name: string, params: object) =>
  page.getByTestId('dashboardScreen').evaluate(
    (screen, [route, given]) => {
      type Part = { memoizedProps?: { navigation?: Navigation }; return?: Part };
      type Navigation = { navigate: (route: string, params: object) => void };
      const key = Object.keys(screen).find((one) => one.startsWith('__reactFiber$'));
      let part = screen[key as keyof typeof screen] as unknown as Part | undefined;
      while (part && !part.memoizedProps?.navigation) part = part.return;
      part?.memoizedProps?.navigation?.navigate(route, given);
    },
    [name, params] as const,
  );
