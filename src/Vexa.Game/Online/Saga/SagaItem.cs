namespace Vexa.Game.Online;

/// <summary>What helps on the road: the ids under which it lies in the wallet.</summary>
public static class SagaItem
{
    public const string Reset = "reset";
    public const string AutoWin = "autowin";
    public const string EasyMode = "easy_mode";
    public const string Legend = "legend";
}
