module.exports = (api) => {
  const isTest = api.env('test');
  return {
    // Metro evaluates a file when it is first used (metro.config.js): the tests do the same. `true` would leave out
    // our own files.
    presets: [['babel-preset-expo', {lazyImports: isTest ? () => true : undefined, 'react-compiler': false}]],
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [], // Jest knows no `import()`
  };
};
