/**
 * Replaces each `import()` by a promise of the required module, because Jest's sandbox doesn't know
 * `import()`.
 */
module.exports = ({ template }) => ({
  visitor: {
    Import: ({ parentPath }) => {
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      );
    },
  },
});
