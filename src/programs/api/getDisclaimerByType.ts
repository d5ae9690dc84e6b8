import { askContent } from '@/services/api/askContent';

/** What a member agrees to before she trains during a pregnancy or after a birth. */
export type Disclaimer = {
  disclaimerType: string;
  disclaimerTitle: string;
  disclaimerSubHeader: string;
  /** HTML */
  disclaimerParagraph: string;
};

/** Takes one of `DISCLAIMER_TYPE`. Null when there is none or the call fails. */
export const getDisclaimerByType = async (disclaimerType: string) =>
  (await askContent<Disclaimer>('getDisclaimer', GET_DISCLAIMER, 'disclaimer', {
    disclaimerType,
  })) ?? null;

const GET_DISCLAIMER = /* GraphQL */ `
  query getDisclaimer($disclaimerType: String!) {
    Content {
      disclaimer(disclaimerType: $disclaimerType) {
        disclaimerType
        disclaimerTitle
        disclaimerSubHeader
        disclaimerParagraph
      }
    }
  }
`;
