/**
 * Names the file of a worker in the bundler's own way. It loses the standard way, `new Worker(new URL(…))`, while it
 * leaves out unused code, and with it the local database of browsers.
 */
const nameWorkers = ({ template }) => ({
  visitor: {
    NewExpression({ node }) {
      const [address] = node.arguments;
      if (node.callee.name !== 'Worker' || address?.callee?.name !== 'URL') return;
      node.arguments = [template.expression.ast`require.unstable_resolveWorker(${address.arguments[0]})`];
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [nameWorkers] };
};
