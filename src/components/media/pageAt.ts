/** Which of so many pages a carousel shows; one that goes round counts on, and back below 0. */
export const pageAt = (progress: number, count: number) => ((Math.round(progress) % count) + count) % count;
