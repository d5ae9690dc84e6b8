/** The unit in which the app shows weights; undefined until the start-up has read it. */
export let defaultMetrics: string | undefined;

export const setDefaultMetrics = (unit: string | undefined) => {
  defaultMetrics = unit;
};
