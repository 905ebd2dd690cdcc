import dayjs from "dayjs";

type Activity = { id: number; activityEndAt?: string | null };

/** The day on which it ended, by the phone's calendar; today while it is still running. */
const endDayOf = ({ activityEndAt }: Activity) => dayjs(activityEndAt ?? undefined).format("YYYY-MM-DD");

/** The activities of each day ("YYYY-MM-DD"), the days in the order of their first activity. */
export const convertActivitiesByDate = <Row extends Activity>(
  activities?: readonly Row[] | null,
): Map<string, Row[]> => {
  const days = new Map<string, Row[]>();
  for (const activity of activities ?? []) {
    const day = endDayOf(activity);
    days.set(day, [...(days.get(day) ?? []), activity]);
  }
  return days;
};
