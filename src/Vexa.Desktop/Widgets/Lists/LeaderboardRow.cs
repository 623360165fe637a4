namespace Vexa.Desktop.Widgets;

/// <summary>A player's team on an online leaderboard.</summary>
public sealed record LeaderboardRow(int Rank, string TeamName, Picture? Emblem, string Value) : ListRow<LeaderboardCell>
{
    private const string TeamSeparator = ":/:";
    private const int PartsOfTeam = 4;
    private const int RewardedRanks = 25;
    private const int Medals = 3;

    /// <summary>The rank wins a reward at the end.</summary>
    public bool HasTrophy { get; private init; }

    public bool IsKing { get; private init; }

    /// <summary>What he is and whom he belongs to.</summary>
    public IReadOnlyList<LeaderboardTitle> Titles { get; private init; } = [];

    public bool HasMedal => Rank is > 0 and <= Medals;

    public bool IsFirst => Rank == 1;

    public bool IsSecond => Rank == 2;

    /// <summary>An entry of the hosted backend.</summary>
    /// <param name="teamAddress">Where the backend keeps city, name, colour and logo of the player's team.</param>
    /// <param name="position">Counted from 0.</param>
    public static LeaderboardRow Of(string? teamAddress, int position, int statValue, bool isOwn)
    {
        string[] team = (teamAddress ?? "").Split(TeamSeparator);
        bool isKnown = team.Length >= PartsOfTeam;
        return new LeaderboardRow(
            position + 1,
            isKnown ? $"{team[0]} {team[1]}".Trim() : TranslationService.Instance.GetString("leaderboards_unknown_team"),
            isKnown ? TeamUiUtils.GetTeamLogo(team[3]) : null,
            Figures.Grouped(statValue))
        {
            IsOwn = isOwn,
        };
    }

    /// <summary>A player of the online franchises.</summary>
    /// <param name="isRewarded">Whether the ranking pays its best.</param>
    public static LeaderboardRow Of(string teamName, string logo, int rank, int score, bool isOwn, bool isRewarded, bool isKing, bool isVip, LeaderboardTitle? franchise)
    {
        TranslationService texts = TranslationService.Instance;
        List<LeaderboardTitle> titles = [];
        if (franchise is not null)
        {
            titles.Add(franchise);
        }

        if (isKing || isVip)
        {
            titles.Add(new LeaderboardTitle(texts.GetString(isKing ? "mp_king" : "mp_vip"), LeaderboardTitle.Gold));
        }

        bool hasTrophy = isRewarded && rank <= RewardedRanks;
        return new LeaderboardRow(rank, teamName, TeamUiUtils.GetTeamLogo(logo), Figures.Grouped(score))
        {
            IsOwn = isOwn,
            HasTrophy = hasTrophy,
            Hint = hasTrophy ? texts.GetString("leaderboards_reward_hint") : null,
            IsKing = isKing,
            Titles = titles,
        };
    }
}
