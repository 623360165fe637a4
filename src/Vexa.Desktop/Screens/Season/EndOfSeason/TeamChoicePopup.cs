using Avalonia;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Lets the player pick his next club from those that want him.</summary>
public sealed class TeamChoicePopup : QuestionPopup<BasketballTeam?>
{
    private TeamChoicePopup(string title, List<BasketballTeam> teams, BasketballSeason season)
        : base(null)
    {
        Title = title;
        DialogWidth = 560;
        // The place is that in the conference: a number that only counts the offers would make the worst team the first.
        StandingsCalculator<BasketballTeam> standings = season.GetStandings();
        List<StandingsRow> rows = teams.ConvertAll(team =>
            StandingsRow.Of(team, season.GetTeamStatsById(team.Id) ?? new SportsTeamStats(team.Id), false, standings.GetConferenceRank(team.Id)));
        StandingsTable table = new() { Title = GetString("career_mode_last_season"), Rows = rows, Margin = new Thickness(0, 8, 0, 0) };
        table.AddHandler(RowList.RowOpenedEvent, (_, e) => Answer(teams.Find(team => team.Id == (e.Item as StandingsRow)?.TeamId)));
        Content = table;
        AddButton(GetString("cancel"));
    }

    /// <summary>Nothing when he picks none.</summary>
    public static Task<BasketballTeam?> Ask(string title, List<BasketballTeam> teams, BasketballSeason season) =>
        new TeamChoicePopup(title, teams, season).Ask();
}
