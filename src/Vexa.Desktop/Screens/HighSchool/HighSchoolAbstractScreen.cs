using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The base of the high school's screens that lead to its players.</summary>
public abstract class HighSchoolAbstractScreen : AbstractPlayerScreen
{
    protected static HighSchoolEngine Engine => HighSchoolEngine.GetInstance();

    /// <summary>Nothing while the coach runs no high school.</summary>
    protected static HighSchoolSeason? School => Engine.GetSeason();

    /// <summary>How many can come is part of the budget.</summary>
    protected void OnFreeAgentsClick(object? sender, RoutedEventArgs e)
    {
        if (School?.CoachHighSchoolTeam?.HasDecidedTheBudget == true)
        {
            NavigateToScreen<HighSchoolLineupScreen>(new LineupArgs { IsFreeAgents = true });
        }
        else
        {
            ToastWithTranslation("highschool_free_agents_error_budget");
        }
    }
}
