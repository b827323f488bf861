import { graphql } from '@/api/schema';

export const getWhitelistedExternalHostsDocument = graphql(`
  query getWhitelistedExternalHosts {
    whitelistedExternalHosts
  }
`);
