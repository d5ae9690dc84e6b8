import { outsideCalls } from './outsideCalls';

export type LinkParams = Record<string, unknown>;
export type SharedPage = { id: string; title: string; description: string };

const tell = outsideCalls('links');

/** In a browser the address of the page carries what a link would. */
export const links = {
  latestParams: async (): Promise<LinkParams> =>
    Object.fromEntries(new URLSearchParams(location.search)),
  /** Takes them out of the address, so that a reload does not follow the link again. */
  forgetParams(names: string[]) {
    const address = new URL(location.href);
    for (const name of names) address.searchParams.delete(name);
    history.replaceState(history.state, '', address);
  },
  identify: (memberKey: string) => tell('identify', memberKey),
  completeRegistration: () => tell('completeRegistration'),
  logout: () => tell('logout'),
  async addressOf(page: SharedPage): Promise<string | undefined> {
    tell('addressOf', page);
    return location.href;
  },
};
