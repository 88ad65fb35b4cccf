/*
 * Declares the fields of the assistant section, chiefly whether it is available.
 */
import { gql } from '@apollo/client';

gql`
  fragment KestovaAiEntrypointFragment on KestovaAiEntrypointProfilePerformance {
    title { key }
    sectionData { isAvailable }
  }
`;
