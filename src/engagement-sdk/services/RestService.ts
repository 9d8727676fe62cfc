import type { Client, Operations } from "../api/createClient";
import { restClient, type ServiceContext } from "./ServiceContext";

/** A base for services that send the requests of one client table. */
export const restService = <Table extends Operations>(table: Table) => {
  class RestService {
    protected readonly api: Client<Table>;
    readonly mbrUid: string | undefined;

    constructor(protected readonly context: ServiceContext) {
      this.api = restClient(table, context);
      this.mbrUid = context.params.mbrUid;
    }
  }
  return RestService;
};
