namespace Vexa.Desktop.Framework;

/// <summary>Which of the three passes is shown.</summary>
public sealed record MpBattlePassArgs(BattlePass.BattlePassType Type) : INavigationArgs;
