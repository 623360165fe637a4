using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Online;

/// <summary>What the seasons of each pass bring, one after the other and over again.</summary>
public sealed class BattlePassSeasons
{
    /// <summary>Of the passes of careers; the online pass lasts a week.</summary>
    public const int DaysOfSeason = 90;

    public List<Season> ListSeasons { get; init; } = [];

    /// <summary>A copy, to which whoever asked adds its number and its end.</summary>
    public BattlePassMetadatas Get(PassType type, int number)
    {
        List<Season> seasons = ListSeasons.FindAll(season => season.Type == type);
        Season season = seasons[number % seasons.Count];
        return new BattlePassMetadatas
        {
            Type = type,
            BattlePassTitle = season.Title,
            BattlePassMessage = season.Message,
            PremiumProductName = season.PremiumName,
            XpMultiplier = 1,
            ListBattlePasses = [new BattlePass { ListSteps = season.Free }, new BattlePass { IsPremium = true, ListSteps = season.Premium }],
        };
    }

    /// <param name="Type">The kind of pass.</param>
    /// <param name="Title">The key of its name.</param>
    /// <param name="Message">The key of what it is about.</param>
    /// <param name="PremiumName">The key of what the premium track is called.</param>
    /// <param name="Free">As many steps as the other track.</param>
    /// <param name="Premium">Open to everybody, too.</param>
    public sealed record Season(PassType Type, string Title, string Message, string PremiumName, List<BattlePassStep> Free, List<BattlePassStep> Premium);
}
