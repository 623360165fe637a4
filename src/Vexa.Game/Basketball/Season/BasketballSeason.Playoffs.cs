/*
 * Takes the league from the regular season through the bracket. SeedPlayoffs closes the players'
 * regular season and fills the list of teams, StartNextPlayoffsStep moves on a round, and
 * OnPlayoffsFinished settles what the result means for the university, the relationships and the
 * tier.
 */
namespace Vexa.Game.Basketball;

/// <summary>The bracket, and what basketball adds to the playoffs.</summary>
public partial class BasketballSeason
{
    public override void SeedPlayoffs()
    {
        // Closed before the vote, so the triple crowns are judged on finished seasons.
        GetEveryone().ForEach(player => player.CloseRegularSeason());
        Guard.Run("the triple crowns", () => BasketballAwarder.VoteForTripleCrowns(this));
        CurrentPlayoffsStep = PlayoffsStep.Wildcard;
        ListPlayoffsTeamIds.Clear();
        ListPlayoffsTeamIds.AddRange(BasketballPlayoffsEngine.GetSeededTeams(this).Select(team => team.Id));
        ListPlayoffsWildcardTeamIds.AddRange(ListPlayoffsTeamIds);
    }

    public override void StartNextPlayoffsStep()
    {
        // The base runs while CurrentPlayoffsStep still names the round just played.
        base.StartNextPlayoffsStep();
        CurrentPlayoffsStep++;
    }

    public override void OnPlayoffsFinished(bool isCoachChampion)
    {
        if (Mode.IsCollege)
        {
            Guard.Run("the university's season", () => FinishCollegeSeason(Career.Team));
        }

        Guard.Run("the relationships", () => FeelingsEngine.GetInstance().OnSeasonEnded(Career.Team, isCoachChampion));
        if (Mode.HasTiers)
        {
            // In modes with tiers, anything but the title costs a level.
            ChangeDdaLevel(isCoachChampion ? 1 : -1);
        }
    }

    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() =>
        Array.ConvertAll(BasketballPlayoffsEngine.Rounds, step => new PlayoffRound(
            BasketballPlayoffsEngine.GetRound(this, step)!, BasketballPlayoffsEngine.GetWinsRequired(this, step)));

    /// <summary>
    /// The place counts from zero: the leader of the standings passes 0, and a team not found there
    /// passes -1.
    /// </summary>
    private void FinishCollegeSeason(SportsTeam coachTeam) => UniversityEngine.GetInstance().OnCollegeSeasonFinished(
        GetStandings().ListTeams.FindIndex(team => team == coachTeam),
        ListPlayoffsTeamIds.Contains(coachTeam.Id),
        PlayoffsChampionTeamId == coachTeam.Id);
}
