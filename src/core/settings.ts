/** What belongs to the maker of the app rather than to a company's server: set these before publishing. */
export const settings = {
  /** Lists the published Android packages, one version a line, oldest first. */
  versionListURL: 'https://www.example.com/app/vers.txt',
  /** The app's page in the store of iOS. */
  appStoreURL: 'https://apps.apple.com/app/id0000000000',
  /** The maker's customer service and web site, as users read them. */
  servicePhone: '400-000-0000',
  officialWebsite: 'www.example.com',
  officialWebsiteURL: 'http://www.example.com',
  /** The course on running a company with the system. */
  managementCourseURL: 'https://www.example.com/course',
  /** Tells what is new in this version of the app. */
  newFeaturesURL: 'https://www.example.com/app/new',
  /** The hint in the empty box for a server's host. */
  exampleHost: 'erp.example.com',
};
