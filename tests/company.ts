import {startSampleServer} from '../sample-server/startSampleServer';

/** A company's server for a test file, on real ports: what the app asks reaches it. Each test finds it new. */
export function sampleCompany() {
  let company: Awaited<ReturnType<typeof startSampleServer>>;
  beforeAll(async () => {
    // The phone's fetch is a dummy here; this is Node's.
    globalThis.fetch = (globalThis as unknown as {originalfetch: typeof fetch}).originalfetch;
    company = await startSampleServer({webPort: 0, apiPort: 0});
  });
  beforeEach(() => company.reset());
  afterAll(() => company.close());
  return () => company;
}
