namespace Vexa.Game.Sports;

/// <summary>
/// The turning points of a year. Here the calendar moves on; what happens at each of them belongs to the rules that move it
/// (<see cref="Playoffs"/>, <see cref="Summer"/>, <see cref="Preseason"/>), and to the sport what it adds to them.
/// </summary>
public abstract partial class Season
{
    public void OpenPlayoffs()
    {
        ArePlayoffsFinished = false;
        PlayoffsChampionTeamId = null;
        SeasonType = SeasonTypePlayoffs;
        PlayoffsDay = 1;
        PlayoffRoundNumber = 1;
    }

    public virtual void StartNextPlayoffsStep() => PlayoffRoundNumber++;

    public void ClosePlayoffs(string championTeamId)
    {
        PlayoffsChampionTeamId = championTeamId;
        ArePlayoffsFinished = true;
    }

    public void OpenOffseason()
    {
        OffseasonDay = 0;
        IsOffseason = true;
    }

    public void PassOffseasonDay() => OffseasonDay++;

    public void CloseOffseason()
    {
        IsOffseason = false;
        OffseasonDay = 0;
        CurrentDay = 0;
    }

    public void OpenPreseason() => IsPreseason = true;

    public void ClosePreseason() => IsPreseason = false;

    public void ReturnToFirstDay() => CurrentDay = 0;

    /// <summary>Fills the first round, or all that have teams from the start.</summary>
    public abstract void SeedPlayoffs();

    public virtual void OnPlayoffsFinished(bool isCoachChampion)
    {
    }

    /// <summary>The coach's team has won its conference.</summary>
    public virtual void OnConferenceWon()
    {
    }

    /// <summary>The coach's team has won the cup.</summary>
    public virtual void OnCupWon()
    {
    }

    /// <summary>What the player has decided comes true once the titles are given. He may lead another team afterwards.</summary>
    public virtual void ApplyChoices(SeasonChoices choices)
    {
    }

    /// <summary>The season's records are complete. They go into the history, and are cleared next. Who retires by choice plays until then.</summary>
    public virtual void OnYearEnding(SeasonChoices choices)
    {
    }

    /// <summary>Everybody is a year older, but the champion is still known.</summary>
    public virtual void OnYearEnded()
    {
    }

    /// <summary>The offseason has begun.</summary>
    public virtual void OnOffseasonBegun()
    {
    }

    /// <summary>The last word on the season that was closed.</summary>
    public virtual void OnSeasonClosed(SeasonChoices choices)
    {
    }

    public virtual void OnFreeAgencyOpening()
    {
    }

    public virtual void OnFreeAgencyOpened()
    {
    }

    public virtual void OnOffseasonEnded()
    {
    }

    public virtual void OnPreseasonBegun()
    {
    }

    /// <summary>Whether he goes when free agency opens, whatever his contract says.</summary>
    public virtual bool HasToLeave(SportsPlayer player) => false;

    /// <summary>Draws and stores the year's prospects.</summary>
    public virtual Task<DraftClass> GenerateDraftClass() => throw new NotSupportedException($"There is no draft in {Career.Sport.Name}.");

    /// <summary>Newcomers take the places without which the team can't play.</summary>
    public abstract void FillRoster(SportsTeam team);
}
