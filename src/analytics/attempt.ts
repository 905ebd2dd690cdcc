/** Starts one delivery. Whatever becomes of it concerns neither the caller nor the other deliveries. */
export const attempt = (deliver: () => unknown): void => {
  void (async () => deliver())().catch(() => {});
};
