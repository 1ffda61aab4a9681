/** A request of the package that its host open one of the host's own screens. */
export class NavigationMap {
  constructor(
    readonly destination: string,
    readonly params: Map<string, string>,
  ) {}

  toJson = () => JSON.stringify({ destination: this.destination, params: Object.fromEntries(this.params) });
}
