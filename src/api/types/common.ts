/** Ids, counts and quantities travel as text or as a number. */
export type Id = string | number;

/** Members that are texts. What the service does not know is absent, also where it wrote null: see `http_client.ts`. */
export type Texts<Name extends string> = { [name in Name]?: string };

export type Ids<Name extends string> = { [name in Name]?: Id };

export type Flags<Name extends string> = { [name in Name]?: boolean };

export interface Named {
  value?: string;
}

export interface Coded extends Named {
  code?: string;
}
