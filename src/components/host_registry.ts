import { useLayoutEffect } from 'react';

/** The mounted hosts of one kind, through which code outside of React reaches the one on the screen. */
export class HostRegistry<Handle> {
  private refs: Handle[] = [];

  addNewRef(handle: Handle): void {
    this.refs.push(handle);
  }

  removeOldRef(handle: Handle): void {
    this.refs = this.refs.filter((ref) => ref !== handle);
  }

  /** The host that was mounted or redrawn last. */
  getRef(): Handle | undefined {
    return this.refs.at(-1);
  }
}

/** Registers a host. Runs after every redraw, which passes a new handle. */
export const useHost = <Handle>(registry: HostRegistry<Handle>, handle: Handle): void =>
  useLayoutEffect(() => {
    registry.addNewRef(handle);
    return () => registry.removeOldRef(handle);
  });
