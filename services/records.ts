let lastId = 1000;

/** A number for something new; those of the seeds are smaller. */
export function newId(): number {
  lastId += 1;
  return lastId;
}

/** Records of one kind, by number. A subclass whose records have everyday values fills them in at `add`. */
export class Records<T extends { id: number }> {
  constructor(public list: T[] = []) {}

  /** Takes the number also as a text, as paths and forms bring it. */
  find(id: unknown): T | undefined {
    return this.list.find((record) => record.id === Number(id));
  }

  add(record: T): T {
    this.list.push(record);
    return record;
  }

  remove(record: T): void {
    this.list = this.list.filter((other) => other !== record);
  }
}
