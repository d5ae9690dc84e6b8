type NamesOf<Part> = Part extends unknown ? keyof Part : never;

/** The names that stand in more than one part. */
type Repeated<Parts> = Parts extends [infer First, ...infer Others]
  ? (keyof First & NamesOf<Others[number]>) | Repeated<Others>
  : never;

type All<Parts> = Parts extends [infer First, ...infer Others] ? First & All<Others> : unknown;

type Joined<Parts> = [Repeated<Parts>] extends [never]
  ? All<Parts>
  : { inTwoLists: Repeated<Parts> };

/** One list of several. A name that stands in two of them does not compile. */
export const joined = <Parts extends object[]>(...parts: Parts): Joined<Parts> =>
  Object.assign({}, ...parts);
