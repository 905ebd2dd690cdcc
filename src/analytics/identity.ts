type Identity = { user?: { id: number }; authorization?: string };

let read = (): Identity => ({});

/** Analytics knows no store: the start of the app tells it where to learn who is signed in. */
export const identifyBy = (source: () => Identity) => {
  read = source;
};

/** Who is signed in at this moment. */
export const currentIdentity = () => read();
