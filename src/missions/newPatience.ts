/** How long a kickboard is waited for of which nothing can be heard. */
const PATIENCE = 60_000;
/** No question and the pause after it take longer. What is more, the phone has let the app sleep, as during a call. */
const LONGEST_TRY = 15_000;

/** Counts how long the service has been silent while the app was awake; `isOver` is asked after each vain question. */
export const newPatience = () => {
  let silence = 0;
  let lastAt = Date.now();
  return {
    hear: () => {
      silence = 0;
      lastAt = Date.now();
    },
    isOver: () => {
      silence += Math.min(Date.now() - lastAt, LONGEST_TRY);
      lastAt = Date.now();
      return silence > PATIENCE;
    },
  };
};
