// Each file of tests begins on the same morning, whatever day it is, and the time goes on from there.
const { now } = Date;
const ahead = Date.parse('2026-12-25T10:00') - now();

Date.now = () => now() + ahead;
globalThis.Date = new Proxy(Date, {
  construct: (date, given, made) =>
    Reflect.construct(date, given.length > 0 ? given : [now() + ahead], made),
});
