/** The list in random order, cut into groups; the last one holds what is left. */
export const getRandomGroups = <Item>(list: readonly Item[], size = 3): Item[][] => {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other], shuffled[last]];
  }
  return Array.from({ length: Math.ceil(list.length / size) }, (_, group) =>
    shuffled.slice(group * size, (group + 1) * size),
  );
};
