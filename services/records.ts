let lastId = 1000;

/** Returns an id for a new record. Ids up to 1000 are free for seeds. */
export function newId(): number {
  lastId += 1;
  return lastId;
}

/** All records of one kind. A subclass can fill in default values in its `add`. */
export class Records<T extends { id: number }> {
  constructor(public list: T[] = []) {}

  /** Finds a record by its id. The id can be a string, because paths and forms contain only strings. */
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
