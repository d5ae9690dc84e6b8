/** The SDK comes without types; these are the parts that `customerData` uses. */
declare module 'react-native-mparticle' {
  class IdentityRequest {
    setCustomerID(id: string): this;
    setEmail(email: string): this;
  }

  class User {
    constructor(userId: string);
    setUserAttribute(name: string, value: string): void;
    incrementUserAttribute(name: string, amount: number): void;
    removeUserAttribute(name: string): void;
    /** Android answers with the time alone, iOS with null before it. */
    getFirstSeen(onAnswer: (...answer: unknown[]) => void): void;
    getLastSeen(onAnswer: (...answer: unknown[]) => void): void;
  }

  type OnIdentity = (error: unknown, userId: string, previousUserId?: string) => void;

  const MParticle: {
    IdentityRequest: typeof IdentityRequest;
    User: typeof User;
    Identity: {
      login(request: IdentityRequest, onAnswer: OnIdentity): void;
      logout(request: IdentityRequest, onAnswer: OnIdentity): void;
      aliasUsers(link: Record<string, string>, onAnswer: () => void): void;
    };
    logEvent(name: string, type: number, attributes: Record<string, unknown>): void;
    logScreenEvent(name: string, attributes: Record<string, unknown>): void;
  };
  export default MParticle;
}
