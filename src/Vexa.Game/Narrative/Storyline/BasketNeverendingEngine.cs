namespace Vexa.Game.Narrative;

/// <summary>The story of a basketball career.</summary>
public class BasketNeverendingEngine : BaseNeverendingEngine
{
    private const string ZuzovaCoach = "Regina Zuzova";
    private const string SpecialFirstName = "Valentine";
    private const string SpecialName = "Ostravel";
    private const string SpecialNickname = "Four Seconds";
    private const int SpecialAge = 38;
    private const int SpecialDraftYear = 1956;
    private const int SpecialContractYears = 8;

    protected override void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam)
    {
        rivalTeam.coachName = ZuzovaCoach;
        if (GetFreeLegends().MaxBy(legend => legend.GetPlayerRating()) is { } player)
        {
            SignLegend(rivalTeam, player);
            (player.FirstName, player.name, player.nickname, player.uniqueId) = (SpecialFirstName, SpecialName, SpecialNickname, SpecialName);
            (player.age, player.DraftYear) = (SpecialAge, SpecialDraftYear);
            player.currentContract = new SportsContract(SpecialContractYears, 0, false, false);
        }
    }

    protected override void AddLegendaryPlayerToRivalTeam(SportsTeam rivalTeam)
    {
        if (GetFreeLegends().Sample() is { } player)
        {
            SignLegend(rivalTeam, player);
        }
    }

    /// <summary>Nobody jokes about Ostravel, who would be the best player for years.</summary>
    protected override SportsPlayer? FindPlayerForLetters(SportsTeam rivalTeam) =>
        rivalTeam.GetListAllPlayers().Where(player => player.uniqueId != SpecialName).MaxBy(player => player.GetPlayerRating());

    private static BasketballSeason GetSeason() =>
        BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");

    /// <summary>Nobody meets a legend who plays for another club already.</summary>
    private static List<BasketballPlayer> GetFreeLegends()
    {
        HashSet<string?> playing = [.. GetSeason().GetAllListPlayers().Select(player => player.uniqueId)];
        return BasketballDataContainer.Instance.GetExistingPlayers().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME)?.FindAll(player => !playing.Contains(player.uniqueId)) ?? [];
    }

    /// <summary>On the terms of the shop: five years, for nothing.</summary>
    private static void SignLegend(SportsTeam rivalTeam, BasketballPlayer player) =>
        Legends.Sign(GetSeason(), rivalTeam, player, isFromShop: true);
}
