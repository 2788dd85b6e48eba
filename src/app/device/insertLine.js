/**
 * Inserts a line after a place in a generated file, unless the file already has the line. Fails if the file
 * doesn't have that place.
 */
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
