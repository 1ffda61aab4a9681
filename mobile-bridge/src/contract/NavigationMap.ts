/** A request from the package to open one of the host's screens. */
export class NavigationMap {
  constructor(
    readonly destination: string,
    readonly params: Map<string, string>,
  ) {}

  toJson = () => JSON.stringify({ destination: this.destination, params: Object.fromEntries(this.params) });
}
