/** Puts the operation's document in the place of `graphql(…)`, which stands for it in the code. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isIdentifier({ name: 'graphql' })) return;
      const [text] = path.node.arguments[0].quasis;
      const [, name] = text.value.raw.match(/\w+\s+(\w+)/);
      const file = `@/api/schema/generated/documents/${name}.json`;
      path.replaceWith(template.expression.ast(`require('${file}')`));
    },
  },
});
