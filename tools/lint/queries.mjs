/**
 * Our own rule for oxlint: a query names nothing by an empty text. `?? ''` among its variables stands for an id that isn't
 * known, and the server would answer about nothing in particular. An `Answer` in their place lets the query wait.
 */
const isEmptyText = (node) => node?.type === 'Literal' && node.value === '';

/** `id ?? ''`, or the `id = ''` of a parameter. */
const isFilledUp = (node) =>
  (node?.type === 'LogicalExpression' && node.operator === '??' && isEmptyText(node.right)) ||
  (node?.type === 'AssignmentPattern' && isEmptyText(node.right));

const hasName = (name) => (property) => property.type === 'Property' && property.key.name === name;

function findVariable(scope, name) {
  for (let each = scope; each; each = each.upper) {
    const variable = each.set.get(name);
    if (variable) return variable;
  }
  return undefined;
}

/** Where a name gets its value, as far as that is in the same file. */
const findOrigins = (variable) =>
  (variable?.defs ?? []).flatMap(({ name, node }) => [
    node.type === 'VariableDeclarator' && node.id === name ? node.init : undefined,
    name.parent,
  ]);

const noNamelessQueries = {
  create(context) {
    const report = (node) =>
      context.report({
        node,
        message:
          'An id that is not known: give the variables as an Answer, so that the query waits.',
      });
    let depth = 0;
    const isOfQuery = (node) =>
      hasName('variables')(node) && node.parent.properties.some(hasName('document'));
    return {
      Property(node) {
        if (isOfQuery(node)) depth += 1;
      },
      'Property:exit'(node) {
        if (isOfQuery(node)) depth -= 1;
      },
      LogicalExpression(node) {
        if (depth > 0 && isFilledUp(node)) report(node);
      },
      Identifier(node) {
        const { key, property } = node.parent;
        if (depth === 0 || node === key || node === property) return;
        const variable = findVariable(context.sourceCode.getScope(node), node.name);
        if (findOrigins(variable).some(isFilledUp)) report(node);
      },
    };
  },
};

export default { meta: { name: 'queries' }, rules: { 'no-nameless': noNamelessQueries } };
