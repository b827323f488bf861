/** "PrimaryButtons" becomes "Primary buttons". */
export const toWords = (name: string) => {
  // The second alternative splits after a run of capitals: "URLField" becomes "url field" here.
  const words = name
    .replaceAll(/(?<=[a-z\d])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])/g, ' ')
    .toLowerCase();
  // An empty name stays empty, since charAt gives an empty string then.
  return words.charAt(0).toUpperCase() + words.slice(1);
};
