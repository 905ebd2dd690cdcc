import { koreanDay } from "./clock";

/** What brings a clock to noon in Seoul: a test that moves it by some hours stays within the day. */
export const untilNoon = () => new Date(`${koreanDay()}T12:00+09:00`).getTime() - Date.now();

/** Moves the clock of whatever this runs in, a test's process or a page. */
export const moveDate = (ahead: number) => {
  const { now } = Date;
  Date.now = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, given, made) =>
      Reflect.construct(RealDate, given.length > 0 ? given : [RealDate.now()], made) as Date,
  });
};
