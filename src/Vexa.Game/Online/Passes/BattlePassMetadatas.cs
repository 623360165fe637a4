namespace Vexa.Game.Online;

/// <summary>A season of one kind of pass: its two tracks, of equal length and both open to everybody.</summary>
[SavedRecord]
public sealed class BattlePassMetadatas
{
    public int SeasonIndex;
    public List<BattlePass> ListBattlePasses = [];

    /// <summary>In milliseconds since 1970; 0 when no end is shown.</summary>
    public long EndTime;

    public string BattlePassTitle = "";
    public string BattlePassMessage = "";
    public string PremiumProductName = "";
    public float XpMultiplier;
    public BattlePass.BattlePassType Type;

    /// <summary>What had been earned in it when the studio was asked.</summary>
    public int Xp;

    /// <summary>An earlier season, as long as something that was earned there waits to be taken.</summary>
    public BattlePassMetadatas? Earlier;

    public BattlePass? GetFreeBattlePass() => ListBattlePasses.Find(pass => !pass.IsPremium);

    public BattlePass? GetPremiumBattlePass() => ListBattlePasses.Find(pass => pass.IsPremium);
}
