import type { ComponentProps } from "react";
import { MedicaidHeader } from "../../ui/headers";
import type { HeaderProps } from "../../ui/headers/HeaderProps";

type Options = Partial<ComponentProps<typeof MedicaidHeader>>;

/** Title and back arrow. On the first page of a stack the arrow closes the whole stack. */
export const titleHeader = (header: HeaderProps, options?: Options) => (
  <MedicaidHeader headerProps={header} onPressBackButton={header.navigation.pop} {...options} />
);

export const isFirstPage = (header: HeaderProps) => header.navigation.state.index === 0;
