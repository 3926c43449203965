/** A compiled template: `import page from './Page.html?template'`. */
declare module '*.html?template' {
  const render: import('@/lib/template').Template;
  export default render;
}
