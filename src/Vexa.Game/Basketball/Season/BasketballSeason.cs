namespace Vexa.Game.Basketball;

/// <summary>
/// The basketball league of one career: its teams and their records, the free agents, the schedule and the playoff bracket.
/// Every rule that goes through the league takes the teams in the order of <see cref="LeagueSeason{TTeam, TDay, TScore}.ListTeams"/>.
/// </summary>
[SavedRecord]
public partial class BasketballSeason : LeagueSeason<BasketballTeam, BasketballGameDay, BasketballGameScore>
{
    private const int HighestDdaLevel = 10;
    private const int LowestDdaLevel = -5;

    /// <summary>The brackets: the teams at places 0 and 1, 2 and 3 and so on play each other, the first of a pair always at home.</summary>
    public List<string> ListPlayoffsWildcardTeamIds { get; set; } = [];

    public List<string> ListPlayoffsFirstRoundTeamIds { get; set; } = [];
    public List<string> ListPlayoffsSecondRoundTeamIds { get; set; } = [];
    public PlayoffsStep CurrentPlayoffsStep { get; set; }
    public bool IsEasyMode { get; set; }

    public string? MvpPlayerId { get; set; }
    public string? CupMvpPlayerId { get; set; }

    /// <summary>How much harder the coach's shots fall than usual; easier below 0.</summary>
    public int DdaLevel { get; set; }

    [SavedRecord]
    public enum PlayoffsStep
    {
        None = 0,
        Wildcard = 1,
        FirstRound = 2,
        SecondRound = 3,
        Finale = 4,
        Finished = 5,
    }

    public override int DaysInSeason => Mode.DaysInSeason;

    /// <summary>What every club plays in a year, without the playoffs. In a short season every other day is free.</summary>
    public override int GamesInSeason => GetSeasonConfig().IsShortSeason ? DaysInSeason / 2 : DaysInSeason;

    public override bool IsMvp(SportsPlayer player) => player.Id == MvpPlayerId;

    /// <summary>With the last day's match they are over: whoever coaches it has no other chance to trade.</summary>
    public override bool AreTradesOpen() => base.AreTradesOpen()
        && !(CurrentDay == GameConsts.TradePeriodEndDay - 1 && BasketballDataContainer.Instance.GetCurrentGame() is not null);

    public BasketballTeam? GetPlayerTeamById(string? playerId)
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.GetBasketballPlayerById(playerId) is not null)
            {
                return team;
            }
        }

        return null;
    }

    /// <summary>Looks among the league's players, the free agents and the hall of fame, in this order.</summary>
    public BasketballPlayer? GetPlayerById(string? playerId)
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.GetBasketballPlayerById(playerId) is { } player)
            {
                return player;
            }
        }

        return GetFreeAgentsTeam().GetBasketballPlayerById(playerId)
            ?? MapHallOfFame.Values.SelectMany(inducted => inducted).OfType<BasketballPlayer>().FirstOrDefault(player => player.Id == playerId);
    }

    /// <summary>The history speaks of everybody by the name that he bears today. Who has left keeps the one that was written down.</summary>
    public string GetNameToday(string? playerId, string? writtenName) => GetPlayerById(playerId)?.Name ?? writtenName ?? "";

    public List<BasketballPlayer> GetAllListPlayers()
    {
        List<BasketballPlayer> players = [];
        foreach (BasketballTeam team in ListTeams)
        {
            players.AddRange(team.ListPlayers);
        }

        return players;
    }

    public void ChangeToRegularDifficulty() => SetDifficulty(isHard: false, isChampion: false, isExtreme: false);

    public void ChangeToHardDifficulty() => SetDifficulty(isHard: true, isChampion: false, isExtreme: false);

    public void ChangeToChampionDifficulty() => SetDifficulty(isHard: true, isChampion: true, isExtreme: false);

    public void ChangeToExtremeDifficulty() => SetDifficulty(isHard: false, isChampion: false, isExtreme: true);

    public void ChangeDdaLevel(int bonus)
    {
        bool hasTiers = Mode.HasTiers;
        int highest = hasTiers ? GameAssets.Get<EpicTiersMetadata>().MaxLevel : HighestDdaLevel;
        DdaLevel = Math.Clamp(DdaLevel + bonus, hasTiers ? 0 : LowestDdaLevel, highest);
    }

    public bool AreSkillsEnabled() => Mode.HasSkills || GetSeasonConfig().AreSkillsForcedEnabled;

    private void SetDifficulty(bool isHard, bool isChampion, bool isExtreme) =>
        (IsHard, IsChampionDifficulty, IsExtreme) = (isHard, isChampion, isExtreme);
}
