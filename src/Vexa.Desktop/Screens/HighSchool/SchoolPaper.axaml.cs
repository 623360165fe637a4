/*
 * Fills a newspaper popup with the results and other news that the finished season holds, under
 * the title and issue line from the high school data.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The town's paper on the day after the final.</summary>
public sealed partial class SchoolPaper : GamePopup
{
    public SchoolPaper() => InitializeComponent();

    /// <summary>
    /// The other constructor runs first, because the named controls exist only once the component
    /// is initialised.
    /// </summary>
    public SchoolPaper(HighSchoolSeason school, BasketballTeam team, int year)
        : this()
    {
        HighSchoolMetadatas data = HighSchoolEngine.GetInstance().HighSchoolMetadatas;
        NewspaperTitle.Text = data.NewspaperTitle;
        // The formatter receives the city as argument 0 and the year as argument 1.
        NewspaperIssueNumber.Text = string.Format(CultureInfo.InvariantCulture, data.NewspaperIssueFormatter, data.CoachTeamCity, year);
        NewspaperTeamLogo.Source = TeamUiUtils.GetTeamLogo(team);
        (NewspaperResultsTitle.Text, NewspaperResultsText.Text) = (school.SeasonEndResultTitle?.WithoutWidow(), school.SeasonEndResultText);
        (NewspaperMiscNewsTitle.Text, NewspaperMiscNewsText.Text) = (school.SeasonEndMiscNewsTitle, school.SeasonEndMiscNewsText);
        AddButton(GetString("close"), isMain: true);
    }
}
