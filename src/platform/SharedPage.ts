/** A page of the app that she tells others about. */
export type SharedPage = {
  id: string;
  title: string;
  description: string;
  /** What opens it in a browser: the route and its values. */
  link: string;
};
