/** Makes import() a lazy require(), since Jest's own modules know no import(). */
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
