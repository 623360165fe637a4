namespace Vexa.Game.Sports;

/// <summary>The year's prospects as the coach sees them: his favourites, what scouting has revealed, the reports and the titles.</summary>
[SavedRecord]
public abstract partial class DraftClass
{
    public const int TitleAllStar = 0;
    public const int TitleAmericanPlayer = 1;
    public const int TitleTexasPlayer = 2;
    public const int TitleCoachesChoice = 3;
    public const int TitleCaliforniaPlayer = 4;
    public const int TitleNewYorkPlayer = 5;
    public const int TitleEuropePlayer = 6;
    public const int TitleOxfordPlayer = 7;

    /// <summary>Training points to reveal a prospect at once on draft day.</summary>
    public const int DraftRevealPrice = 500;

    /// <summary>Training points needed to invite a prospect to a workout.</summary>
    public const int DraftInvitationPrice = 400;

    /// <summary>In the order in which they are scouted.</summary>
    public List<string> ListFavoritePlayers = [];

    public List<string> ListRevealedPlayers = [];
    public List<ScoutingReport> ListScoutingReports = [];
    public Dictionary<string, int> MapPlayerIdAndTitles { get; private set; } = [];
    public bool HasUsedAutoScouting { get; set; }

    /// <summary>A d100 roll below this reveals the next favourite.</summary>
    public virtual int ChanceToRevealProspect() => 75;

    public abstract T? GetPlayerById<T>(string playerId) where T : SportsPlayer;

    /// <summary>The value of taking this prospect in this round, for the clubs led by the computer.</summary>
    public abstract double GetDraftPickQuality(SportsPlayer player, int draftRound);

    public abstract int GetPlayersCount();

    /// <summary>Those not drafted yet.</summary>
    public abstract IReadOnlyList<SportsPlayer> GetProspects();

    /// <summary>These are the class, in place of those whom it has.</summary>
    public abstract void TakePlayers(List<SportsPlayer> players);

    /// <summary>Fills the class with fresh prospects and returns them.</summary>
    public abstract List<SportsPlayer> GeneratePlayers();

    /// <summary>The scouts take the favourites in random order.</summary>
    public void AddFavoritePlayer(SportsPlayer player)
    {
        ListFavoritePlayers.Add(player.Id);
        ListFavoritePlayers.Shuffle();
    }

    public void RemoveFavoritePlayer(SportsPlayer player) => ListFavoritePlayers.Remove(player.Id);

    public bool IsFavorite(SportsPlayer player) => ListFavoritePlayers.Contains(player.Id);

    public bool IsRevealed(SportsPlayer player) => ListRevealedPlayers.Contains(player.Id);

    public int GetFavoritesCount() => ListFavoritePlayers.Count;

    public int GetRevealedPlayersCount() => ListRevealedPlayers.Count;

    public bool HasMorePlayersToScout() => GetRevealedPlayersCount() < GetFavoritesCount();

    /// <summary>The prospect's title code, or -1.</summary>
    public int GetPlayerTitleId(string playerId) => MapPlayerIdAndTitles.GetValueOrDefault(playerId, -1);

    public void AddScoutingReport(ScoutingReport report) => ListScoutingReports.Add(report);

    public ScoutingReport? GetProspectScoutingReport(SportsPlayer player) =>
        ListScoutingReports.Find(report => report.PlayerId == player.Id);

    /// <summary>Reveals a prospect at once and makes him a favourite.</summary>
    public void ForceRevealPlayer(SportsTeam? coachTeam, SportsPlayer player)
    {
        if (!IsRevealed(player))
        {
            Reveal(coachTeam, player);
        }

        if (!IsFavorite(player))
        {
            ListFavoritePlayers.Add(player.Id);
        }
    }

    /// <summary>The day's chance of revealing the next favourite; answers whether it was taken.</summary>
    public bool PotentiallySendScoutReport(SportsTeam? coachTeam)
    {
        string? next = ListFavoritePlayers.Find(playerId => !ListRevealedPlayers.Contains(playerId));
        if (next is null || RandomExtension.RollD100() >= ChanceToRevealProspect() || GetPlayerById<SportsPlayer>(next) is not { } player)
        {
            return false;
        }

        Reveal(coachTeam, player);
        return true;
    }

    private void Reveal(SportsTeam? coachTeam, SportsPlayer player)
    {
        ListRevealedPlayers.Add(player.Id);
        if (ScoutingEngine.GetInstance().OnDraftProspectScouted(player, coachTeam) is { } report)
        {
            AddScoutingReport(report);
        }
    }
}
