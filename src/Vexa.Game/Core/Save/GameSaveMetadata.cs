namespace Vexa.Game.Core;

/// <summary>One career in the list of saves: enough to show it without opening it.</summary>
[SavedRecord]
public class GameSaveMetadata(string gameId)
{
    public string GameId { get; private set; } = gameId;
    public string? TeamLogo { get; set; }
    public string? TeamName { get; set; }
    public string? TeamColor { get; set; }
    public int SeasonDay { get; set; }
    public bool IsSummer { get; set; }
    public bool IsHardMode { get; set; }
    public bool IsExtremeMode { get; set; }
    public bool IsDynamicDifficultyOn { get; set; }
    public bool IsCareerMode { get; set; }
    public bool IsGodMode { get; set; }
    public bool IsMyPlayerMode { get; set; }
    public SeasonConfig.SeasonDifficulty Difficulty;
    public SeasonConfig.SpecialGameMode SpecialSelectedGameMode;
    public string? ScenarioId { get; set; }
    public string? CustomModName { get; set; }

    /// <summary>Unix milliseconds.</summary>
    public double LastModificationDate;

    public int SeasonsCount;

    /// <summary>What a race was worth that is over; 0 in all other careers.</summary>
    public int FinalScore { get; set; }

    /// <summary>The coach was told that it's over for good: nobody can go on with it.</summary>
    public bool HasEnded { get; set; }

    /// <summary>A challenge shows as a regular career.</summary>
    public GameMode Mode => CareerMode.Find(IsMyPlayerMode, IsCareerMode, SpecialSelectedGameMode);

    /// <summary>Takes over what the list shows of the career as it stands now.</summary>
    public void Refresh(Season season, SportsTeam team, PlayerProfile? coach)
    {
        SeasonConfig config = season.GetSeasonConfig();
        TeamLogo = team.Logo;
        TeamName = $"{team}";
        TeamColor = team.Color;
        SeasonDay = season.CurrentDay;
        IsSummer = season.IsSummer();
        IsHardMode = season.IsHardMode();
        IsExtremeMode = season.IsExtremeMode();
        IsDynamicDifficultyOn = config.IsDynamicDifficultyOn;
        ScenarioId = config.ScenarioId;
        CustomModName = config.ModName;
        IsCareerMode = config.IsCoachCareerMode;
        IsGodMode = config.IsGodMode;
        IsMyPlayerMode = config.IsMyFranchisePlayerMode;
        SpecialSelectedGameMode = config.SpecialSelectedGameMode;
        Difficulty = config.Difficulty;
        SeasonsCount = coach?.SeasonsCount ?? 0;
        HasEnded = coach?.Verdict is not null;
        FinalScore = season.Mode.IsRace ? coach?.Verdict?.Score ?? 0 : 0;
        LastModificationDate = TimeUtils.GetCurrentTimestamp();
    }
}
