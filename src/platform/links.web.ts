import { outsideCalls } from './outsideCalls';
import { openedWith } from './pageAddress.web';
import type { SharedPage } from './SharedPage';

export type LinkParams = Record<string, unknown>;

const tell = outsideCalls('links');

/** In a browser the address of the page carries what a link would. */
let latestParams: LinkParams = Object.fromEntries(openedWith);

export const links = {
  latestParams: async () => latestParams,
  identify: (memberKey: string) => tell('identify', memberKey),
  completeRegistration: () => tell('completeRegistration'),
  logout() {
    latestParams = {};
    tell('logout');
  },
  async addressOf(page: SharedPage): Promise<string | undefined> {
    tell('addressOf', page);
    return new URL(`?link=${page.link}`, location.href).href;
  },
};
