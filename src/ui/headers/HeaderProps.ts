/** What a stack's header may know of its stack. */
export interface HeaderProps {
  scene: { descriptor: { options: { title?: string } } };
  navigation: {
    state: { index: number; routes: { key: string; name: string; params?: object }[] };
    pop(): void;
    goBack(): void;
  };
}
