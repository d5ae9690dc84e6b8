/*
 * Turns records of a member's program, challenge and calorie answers into named attributes and
 * passes them to setters inherited from MemberProfile. The mapping itself sits in plain functions,
 * so what is added here is the choice of setter and the handling of incomplete records.
 */
import { cleanAttributes } from './cleanAttributes';
import { MemberProfile } from './MemberProfile';
import {
  bodyAttributes,
  type CalorieRecord,
  type ChallengePlan,
  challengeAttributes,
  dietAttributes,
  type MemberChallengePlan,
  type MemberProgram,
  memberChallengeAttributes,
  programAttributes,
} from './memberAttributes';
import {
  MPARTICLE_EVENT,
  MPARTICLE_SEARCH_LOCATIONS,
  USER_ATTRIBUTE_VALUES,
  USER_ATTRIBUTES,
} from './names';

/** All that the app tells the customer-data platform: events, the member's profile, her training. */
export class MparticleService extends MemberProfile {
  readonly USER_ATTRIBUTES = USER_ATTRIBUTES;
  readonly USER_ATTRIBUTE_VALUES = USER_ATTRIBUTE_VALUES;
  readonly EVENT = MPARTICLE_EVENT;
  readonly SEARCH_LOCATIONS = MPARTICLE_SEARCH_LOCATIONS;

  readonly verifyMparticleObjectAttributes = cleanAttributes;

  setTrackingPropsForUserGuide(program: MemberProgram) {
    this.setProfileAttributesAndSuperProperties(programAttributes(program));
  }

  setTrackingPropsForUserGuideChallenge(plan: MemberChallengePlan) {
    // An incomplete plan maps to undefined, so the setter gets an empty object instead.
    this.setProfileAttributesAndSuperProperties(memberChallengeAttributes(plan) ?? {});
  }

  setTrackingPropsForGuideChallenge(challenge: ChallengePlan) {
    this.setProfileAttributesAndSuperProperties(challengeAttributes(challenge));
  }

  setUserCalorieData(record: CalorieRecord) {
    // Missing body answers become an empty object, and the diet below is still sent. The two
    // results go through different setters.
    this.setMparticleProfileAttributes(bodyAttributes(record) ?? {});
    this.setProfileAttributesAndSuperProperties(dietAttributes(record));
  }
}
