/** Jest runs modules in a sandbox that knows no `import()`: it becomes a promise of the required module. */
module.exports = ({ template }) => ({
  visitor: {
    Import: ({ parentPath }) => {
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      );
    },
  },
});
