/** Tells the platform how far a new player has come. pending: the posts */
export class PhpStatisticsUtil {
  static delayPost_BeforeRegister(_step: string): void {}
  static post_StartLoadDefResJson(): void {}
  static post_StartLoading(): void {}
  /** May be called every frame; it counts once. */
  static post_FinishLoading(): void {}
  static post_StartLoadTheme(): void {}
  static post_FinishLoadTheme(): void {}
  static post_FinishLoadUIGrp(): void {}
}
