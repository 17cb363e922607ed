/** In milliseconds: so long a success shows, to be read before the screen closes or goes on. */
export const TIME_TO_READ = 1000;

/** Where the screen stays, it shows itself what has changed. */
export const GLANCE = 200;
