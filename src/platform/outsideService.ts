/** The calls of an outside service. One that fails in its library costs the member nothing: it does not throw. */
export const outsideService = <Service extends object>(service: Service) =>
  Object.fromEntries(
    Object.entries(service).map(([name, call]) => [
      name,
      (...args: unknown[]) => {
        try {
          return call(...args);
        } catch (error) {
          console.warn(`An outside service failed: ${name}`, error);
          return undefined;
        }
      },
    ]),
  ) as Service;
