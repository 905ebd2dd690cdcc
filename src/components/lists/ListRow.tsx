import { memo, type ReactNode } from "react";

import { ErrorBoundary } from "../overlays/ErrorBoundary";

type Entry<Row> = { item: Row; index: number; isLast: boolean };
type Props<Row> = { item: Row; index?: number; isLast?: boolean; render: (entry: Entry<Row>) => ReactNode };

/** A list draws its cells anew with each step of scrolling; their contents stay as they are. */
const Contents = memo(function Contents({
  render,
  ...entry
}: Entry<unknown> & { render: (entry: never) => ReactNode }) {
  return render(entry as never);
});

/** One row of a list. When the service has sent one that can't be drawn, it alone is missing; `render` takes it as given. */
export const ListRow = <Row,>({ item, index = 0, isLast = false, render }: Props<Row>) => (
  <ErrorBoundary fallback={null} subject={item}>
    <Contents item={item} index={index} isLast={isLast} render={render} />
  </ErrorBoundary>
);
