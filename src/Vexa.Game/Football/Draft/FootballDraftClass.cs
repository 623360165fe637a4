namespace Vexa.Game.Football;

/// <summary>The year's prospects, for any position or for none that a club needs.</summary>
[SavedRecord]
public class FootballDraftClass : DraftClass<FootballPlayer>
{
    private const int FreshProspects = 130;

    public override double GetDraftPickQuality(SportsPlayer player, int draftRound) => 20 * draftRound + (player.GetDraftRating() ?? 0);

    public override int GetPlayersCount() => FreshProspects;

    /// <summary>The best come first: clubs go through the list from its head.</summary>
    public override List<SportsPlayer> GeneratePlayers()
    {
        ListPlayers = [.. FootballGenerator.GenerateListPlayers(FreshProspects, SportsPlayer.PlayerLevelRookie).OrderByDescending(player => player.GetPlayerRating())];
        return [.. ListPlayers];
    }
}
