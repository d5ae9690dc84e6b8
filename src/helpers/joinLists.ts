type NamesOf<List> = List extends unknown ? keyof List : never;

type Repeated<Lists> = Lists extends [infer First, ...infer Others]
  ? (keyof First & NamesOf<Others[number]>) | Repeated<Others>
  : never;

/** What the compiler misses in its message when a name stands in two lists. */
type Distinct<Lists> = [Repeated<Lists>] extends [never]
  ? unknown
  : { inTwoLists: Repeated<Lists> };

type All<Lists> = Lists extends [infer First, ...infer Others] ? First & All<Others> : unknown;

/** One list of several. A name that stands in two of them does not compile. */
export const joinLists = <Lists extends object[]>(...lists: Lists & Distinct<Lists>): All<Lists> =>
  Object.assign({}, ...lists);
