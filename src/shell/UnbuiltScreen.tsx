import { NoticePage } from "./NoticePage";

/** Stands in for the screens that are still to come; `npm run routes` lists them. */
export const UnbuiltScreen = ({ name, isTab }: { name: string; isTab?: boolean }) => (
  <NoticePage title="곧 만나요" text="아직 준비하고 있는 화면이에요." isTab={isTab} testID={`unbuilt-${name}`} />
);
