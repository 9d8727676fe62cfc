/** A base for immutable records that derive values: the class is built from, and exposes, the given fields. */
export const withFields = <Fields extends object>() =>
  class {
    constructor(fields: Fields) {
      Object.assign(this, fields);
    }
  } as new (
    fields: Fields,
  ) => Readonly<Fields>;
