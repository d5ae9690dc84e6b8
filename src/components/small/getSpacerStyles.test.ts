import { getSpacerStyles } from './getSpacerStyles';

test.each([
  ['nothing', '   ', {}],
  ['a trailing blank', 'mt-xs ', { marginTop: 16 }],
  ['several tokens', 'pt-m  pb-m', { paddingTop: 24, paddingBottom: 24 }],
  ['a capital first letter', 'mt-Xxxxs', { marginTop: 4 }],
  ['a capital further on', 'mt-XXs', {}],
  ['axes', 'mh-s pv-xs', { marginLeft: 20, marginRight: 20, paddingTop: 16, paddingBottom: 16 }],
  ['all sides and one', 'm-s mt-none', { margin: 20, marginTop: 0 }],
  ['the same side twice', 'mt-m mt-l', { marginTop: 36 }],
  ['a second dash', 'mt-m-l', { marginTop: 24 }],
  ['an unknown step for a side', 'mt-m mt-huge', { marginTop: 24 }],
  ['an unknown step for an axis', 'mv-m mv-huge', {}],
  ['no step, side or kind', 'mt mt- -m mx-m xt-m mtv-m', {}],
])('%s', (_what, tokens, styles) => {
  expect(getSpacerStyles(tokens)).toEqual(styles);
});
