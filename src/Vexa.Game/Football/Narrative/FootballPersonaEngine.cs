/*
 * Turns the result of a game into tags and hands them to PostAboutGame of the base class with the
 * score and both teams. The tags say whose side the coach is on, how clear the win was and, in the
 * playoffs, what it settled. The vote for the season's best player takes its own path, through
 * AddGenericRewardMessage.
 */
namespace Vexa.Game.Football;

/// <summary>The feed of a football league.</summary>
public sealed class FootballPersonaEngine : BasePersonaEngine
{
    /// <summary>A touchdown decides it.</summary>
    private const int LargestCloseMargin = 7;

    private const int LargestOrdinaryMargin = 21;

    public override string AwardSender => GameAssets.Get<FootballArticleTexts>().AwardSender;

    /// <summary>What fans, commentators and the team itself say after the coach's game.</summary>
    public void GenerateMessagesForGame(FootballSeason season, FootballGameScore gameScore, FootballTeam homeTeam, FootballTeam awayTeam, string? playerTeamId)
    {
        // Away also stands for a null playerTeamId, or one that is neither team's.
        List<PersonaSample.SampleTag> tags = [homeTeam.Id == playerTeamId ? PersonaSample.SampleTag.Home : PersonaSample.SampleTag.Away];
        int margin = gameScore.GetWinnerScore() - gameScore.GetLoserScore();
        // A margin of 7 is still close and 22 is one-sided; from 8 to 21 the game gets no tag for
        // its margin.
        if (margin is <= LargestCloseMargin or > LargestOrdinaryMargin)
        {
            tags.Add(margin <= LargestCloseMargin ? PersonaSample.SampleTag.CloseGame : PersonaSample.SampleTag.OneSided);
        }

        if (season.IsInPlayoffs)
        {
            // There is no second game.
            bool isFinal = season.PlayoffRoundNumber == season.PlayoffRounds.Count;
            tags.AddRange([PersonaSample.SampleTag.Playoffs, isFinal ? PersonaSample.SampleTag.Title : PersonaSample.SampleTag.SeriesOver]);
        }

        PostAboutGame(gameScore, homeTeam, awayTeam, playerTeamId, tags);
    }

    public void AddMvpMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListMvpMessages, "season_mvp_election", false);
}
