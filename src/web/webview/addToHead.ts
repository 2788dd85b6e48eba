/** Returns a script that adds a module to a page. */
export const addToHead = (module: string): string => `{
  const script = document.createElement('script');
  script.type = 'module';
  script.textContent = ${JSON.stringify(module)};
  document.head.append(script);
}`;
