type Registered<Service> = {create: () => Service; instance?: Service};

/** Builds each service when it is first asked for, and only once. */
export class Container<Services extends object> {
  private services: {[Name in keyof Services]?: Registered<Services[Name]>} = {};

  register<Name extends keyof Services>(name: Name, create: () => Services[Name]) {
    this.services[name] = {...this.services[name], create};
  }

  resolve<Name extends keyof Services>(name: Name): Services[Name] {
    const service = this.services[name];
    if (!service) throw new Error(`Service ${String(name)} not registered`);
    service.instance ??= service.create();
    return service.instance;
  }

  clear() {
    this.services = {};
  }
}
