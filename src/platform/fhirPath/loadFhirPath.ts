/** The values of a FHIRPath expression that reads only variables. Throws when the expression can't be read. */
export type EvaluateFhirPath = (expression: string, variables: Record<string, unknown>) => unknown[];

/** The engine is large, so nothing but this function may import it. A browser fetches it now, which can fail. */
export async function loadFhirPath(): Promise<EvaluateFhirPath> {
  const { compile } = await import("fhirpath");
  // Parsing takes far longer than evaluating.
  const parsed = new Map<string, (resource: object, variables: Record<string, unknown>) => unknown[]>();
  return (expression, variables) => {
    // `trace()` would write the member's answers to the console.
    const evaluate = parsed.get(expression) ?? compile(expression, undefined, { async: false, traceFn: () => {} });
    parsed.set(expression, evaluate);
    return evaluate({}, variables);
  };
}
