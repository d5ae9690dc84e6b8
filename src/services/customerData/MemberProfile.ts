import { customerData } from '@/platform/customerData';
import { cleanAttributes } from './cleanAttributes';
import { EventLog, type Values } from './EventLog';
import { type Member, memberAttributes, memberSuperProperties } from './memberAttributes';
import { USER_ATTRIBUTES } from './names';

type IdentityRequest = { customerId: string; email: string };

/** Who the member is to the platform, and the attributes of her profile there. */
export class MemberProfile extends EventLog {
  userIdentityRequest: IdentityRequest | undefined;
  /** Her profile's id, once the platform has answered the login. */
  currentUser: string | undefined;

  getIdentityRequest({ id, email }: Member) {
    const customerId = String(id);
    if (this.userIdentityRequest?.customerId !== customerId) {
      this.userIdentityRequest = { customerId, email };
    }
    return this.userIdentityRequest;
  }

  resetInstance() {
    this.userIdentityRequest = undefined;
    this.currentUser = undefined;
    this.initializeEventSuperProps();
  }

  async identifyUser(member: Member) {
    if (member.id) this.logIn(member).catch(() => {});
  }

  private async logIn(member: Member) {
    const request = this.getIdentityRequest(member);
    const login = await customerData.login(request);
    const isStillSignedIn = this.userIdentityRequest === request;
    if (!login || !isStillSignedIn) return;

    this.currentUser = login.profile;
    if (login.previous && login.previous !== login.profile) {
      linkProfiles(login.previous, login.profile);
    }
    this.setUserDetailsForMparticleProfile(member);
  }

  async logoutUser() {
    this.resetInstance();
    customerData.logout();
  }

  setUserDetailsForMparticleProfile(member: Member) {
    this.setMparticleProfileAttributes(memberAttributes(member, new Date()));
    this.setProfileAttributesAndSuperProperties({
      [USER_ATTRIBUTES.TotalWorkoutsFavourited]: member.favourite_workouts?.length,
    });
    this.setEventSuperProperties(memberSuperProperties(member));
  }

  setMparticleProfileAttributes(values: Values) {
    if (!this.currentUser) return;
    for (const [name, value] of Object.entries(cleanAttributes(values))) {
      customerData.setAttribute(this.currentUser, name, String(value));
    }
  }

  setProfileAttributesAndSuperProperties(values: Values) {
    this.setEventSuperProperties(values);
    this.setMparticleProfileAttributes(values);
  }

  incrementAttribute(name: string, amount: number) {
    if (!this.currentUser) return;
    customerData.incrementAttribute(this.currentUser, name, amount);
    const value = this.eventSuperProperties[name];
    if (typeof value === 'number') this.setEventSuperProperties({ [name]: value + amount });
  }

  unsetAttributesAndEventSuperProperties(names: string[]) {
    if (!this.currentUser) return;
    for (const name of names) {
      customerData.removeAttribute(this.currentUser, name);
      delete this.eventSuperProperties[name];
    }
  }
}

/** Before a member signed in, the platform kept what she did under a profile without a name. */
async function linkProfiles(sourceMpid: string, destinationMpid: string) {
  const { first, last } = await customerData.seen(sourceMpid);
  customerData.aliasUsers({
    sourceMpid,
    destinationMpid,
    startTime: String(first - 1000),
    endTime: String(last - 1000),
  });
}
