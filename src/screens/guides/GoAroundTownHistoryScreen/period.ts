import dayjs from "dayjs";

const dayOf = (date?: string) => (date ? dayjs(date).format("YY년 MM월 DD일") : "");

type Period = { missionFromDate?: string; missionToDate?: string };

export const periodOf = ({ missionFromDate, missionToDate }: Period) =>
  `${dayOf(missionFromDate)} ~ ${dayOf(missionToDate)}`;
