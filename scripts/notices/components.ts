/** One row of the notice page. */
export type Component = {
  name: string;
  version: string;
  home: string;
  /** Names of the texts in `licences`. */
  licences: string[];
  rights: string[];
};
