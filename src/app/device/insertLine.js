/** Puts a line of ours behind a place in a generated file, once; a file without that place is a fault. */
module.exports = (file, place, line) => {
  const { contents } = file.modResults;
  if (contents.includes(line)) {
    return file;
  }
  if (!place.test(contents)) {
    throw new Error(`The project has no place for "${line}" any more`);
  }
  file.modResults.contents = contents.replace(place, `\n    ${line}`);
  return file;
};
