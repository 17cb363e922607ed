/** Screens are given functions as parameters. React Navigation would warn of each that it can't be stored; none ever is. */
const allowFunctionParams = ({template}) => ({
  visitor: {
    FunctionDeclaration({node: {id, body}}) {
      if (id?.name === 'checkSerializable') body.body = [template.ast('return {serializable: true};')];
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    // Metro evaluates a file when it is first used (metro.config.js): the tests do the same. `true` would leave out
    // our own files.
    presets: [['babel-preset-expo', {lazyImports: isTest ? () => true : undefined, 'react-compiler': false}]],
    // Jest knows no `import()`.
    plugins: [allowFunctionParams, ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : [])],
  };
};
