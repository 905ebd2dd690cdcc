import { koreanDay } from "@/utils/clock";

type Activity = { id: number; activityEndAt?: string };

/** The day on which it ended; today while it is still running. */
const endDayOf = ({ activityEndAt }: Activity) => koreanDay(activityEndAt ?? undefined);

const groupBy = <Key, Item>(items: readonly Item[], keyOf: (item: Item) => Key): Map<Key, Item[]> => {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
};

/** The activities of each day ("YYYY-MM-DD"), the days in the order of their first activity. */
export const convertActivitiesByDate = <Row extends Activity>(activities?: readonly Row[]): Map<string, Row[]> =>
  groupBy(activities ?? [], endDayOf);

/** For each id, in rising order, its activities by day. */
export const convertActivitiesByIdAndDate = <Row extends Activity>(
  activities?: readonly Row[],
): [id: string, days: Map<string, Row[]>][] =>
  [...groupBy(activities ?? [], ({ id }) => id)]
    .sort(([a], [b]) => a - b)
    .map(([id, group]) => [String(id), convertActivitiesByDate(group)]);

/** One entry for each run of neighbours that ended at the same moment: the run's last, with their number. */
export const combineActivitiesByEndDate = <Row extends Activity>(
  activities: readonly Row[],
): (Row & { activityCount: number })[] => {
  const runs: (Row & { activityCount: number })[] = [];
  for (const activity of activities) {
    const last = runs.at(-1);
    if (last && last.activityEndAt === activity.activityEndAt) {
      runs[runs.length - 1] = { ...activity, activityCount: last.activityCount + 1 };
    } else {
      runs.push({ ...activity, activityCount: 1 });
    }
  }
  return runs;
};
