// What the chat bot calls a member's product and source system. Not part of `MiddlewareTypes`.

export enum ChatBotMappedMedicaidProductCode {
  MEDICAID = "Medicaid",
  INDIANA_HIP = "HIP",
}

export enum ChatBotMappedMappedSourceSystem {
  FACETS = "ZUVFACETS",
  TRQ = "TRQ",
}
