/** The five tabs and what they can be opened with. */
export type TabParams = {
  Home: object | undefined;
  Mission: object | undefined;
  Community: object | undefined;
  Reward: object | undefined;
  More: object | undefined;
};
