/** Turns import() into a lazy require(), because Jest's modules don't support import(). */
module.exports = ({ template }) => {
  const load = template.expression(`
    Promise.resolve()
      .then(() => require(SOURCE))
      .then((loaded) => (loaded && loaded.__esModule ? loaded : { ...loaded, default: loaded }))
  `);
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};
