// House rules that the linter has no rule for; .oxlintrc.json switches them on.

const literalList = (node) => (node?.type === 'TSAsExpression' ? literalList(node.expression) : node?.type === 'ArrayExpression' ? node : undefined);

/** In `[a, b] = [b, a]` a later value reads what an earlier statement would have overwritten. */
function isSwap(targets, values, source) {
  return values.some((value, i) => targets.slice(0, i).some((target) => target && source.getText(value).includes(source.getText(target))));
}

const onePerStatement = {
  create(context) {
    const look = (node, targets, values) => {
      if (targets?.type !== 'ArrayPattern' || !values || values.elements.some((value) => value?.type === 'SpreadElement')) return;
      if (node.type === 'AssignmentExpression' && isSwap(targets.elements, values.elements, context.sourceCode)) return;
      context.report({ node, message: 'Two lists paired by position: write a statement for each name, `const a = x; const b = y;`.' });
    };
    return {
      VariableDeclarator: (node) => look(node, node.id, literalList(node.init)),
      AssignmentExpression: (node) => look(node, node.left, literalList(node.right)),
    };
  },
};

/** Calls whose first value is a badge, and fields that hold one. */
const TAKES_BADGE = /^(regDot|isDotActive|closeDotForever|cancelCloseDotForever|comp|visit)$/;
const HOLDS_BADGE = /^(dot|visitDot|dotType)$/;

const badgeByName = {
  create(context) {
    const look = (value) => {
      if (typeof value?.value === 'number' && value.value > 0)
        context.report({
          node: value,
          message: 'A badge is named, not numbered: `Badge.Mail` of src/ids/badges.ts, where a new one gets the next number.',
        });
    };
    return {
      CallExpression: ({ callee, arguments: [first] }) => TAKES_BADGE.test(callee.property?.name ?? callee.name) && look(first),
      Property: ({ key, value }) => HOLDS_BADGE.test(key.name) && look(value),
      PropertyDefinition: ({ key, value }) => HOLDS_BADGE.test(key.name) && look(value),
    };
  },
};

/** What has a shorter or plainer way, by how it is written. */
const otherWays = new Map([
  ['UILayerMgr.ins().loadUILayer', '`openPanel(id, data)` of common/openPanel'],
  ['SN.GNMH', '`NetMsgHdlr.ins()`, in a panel `this.requestMsg`'],
]);
const oneWay = {
  create: (context) => ({
    CallExpression({ callee }) {
      const better = otherWays.get(context.sourceCode.getText(callee));
      if (better) context.report({ node: callee, message: `One way for one thing: ${better}.` });
    },
  }),
};

export default { meta: { name: 'house' }, rules: { 'one-per-statement': onePerStatement, 'badge-by-name': badgeByName, 'one-way': oneWay } };
