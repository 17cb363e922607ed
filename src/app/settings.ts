/** What belongs to the maker of the app rather than to a company's server: set these before publishing. */
export const settings = {
  /** Lists the published Android packages, one version a line, oldest first. */
  versionListURL: 'https://www.example.com/app/vers.txt',
  /** The hint in the empty box for a server's host. */
  exampleHost: 'erp.example.com',
};
