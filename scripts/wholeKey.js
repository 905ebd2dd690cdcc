/** For the linter: what is read for one store must not stand under the same key as another's. */
module.exports = {
  create: ({ sourceCode, report }) => ({
    ObjectExpression(query) {
      const [key, queryFn] = ["key", "queryFn"].map(
        (name) => query.properties.find((property) => property.key?.name === name)?.value,
      );
      if (!key || !queryFn) return;
      const isLocal = ({ resolved }) => !!resolved && !["module", "global"].includes(resolved.scope.type);
      const { references } = sourceCode.getScope(query);
      const isInKey = ({ identifier: { range } }) => range[0] >= key.range[0] && range[1] <= key.range[1];
      const read = sourceCode.scopeManager.acquire(queryFn)?.through.find(isLocal)?.identifier;
      if (!read || references.some((reference) => isInKey(reference) && isLocal(reference))) return;
      report({ node: key, message: `The answer depends on "${read.name}", so the key has to name it.` });
    },
  }),
};
