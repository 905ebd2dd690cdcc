let isLaunched = false;

/** From the first focus of the Home tab on, a tapped push opens its screen at once. */
export const launched = () => {
  isLaunched = true;
};

export const getIsLaunched = () => isLaunched;
