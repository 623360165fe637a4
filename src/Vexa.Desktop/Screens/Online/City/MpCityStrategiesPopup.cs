/*
 * Lets the coach change the four plays of a city club in a bottom sheet. GamePlanView works on a
 * BasketballTeam, so Show fills a temporary one from the club, and every change is copied back at
 * once through TakePlays. Open it with the overload that takes a club, since OnStrategySelected
 * needs one.
 */
namespace Vexa.Desktop.Screens.Online;

/// <summary>The four plays of a city club. Whoever opened the sheet sends them when it closes.</summary>
public sealed class MpCityStrategiesPopup : GameBottomSheet
{
    private readonly GamePlanView plays = new() { ShouldSave = false };
    private MpCityTeam mpCityTeam = null!;

    public MpCityStrategiesPopup()
    {
        Title = GetString("city_plays");
        Content = plays;
        plays.StrategyChanged += OnStrategySelected;
    }

    public void Show(MpCityTeam cityTeam)
    {
        // Set before CoachTeam, so that a change raised by that assignment would already find its
        // club.
        mpCityTeam = cityTeam;
        plays.CoachTeam = new BasketballTeam("", cityTeam.TeamName, cityTeam.MainColor)
        {
            MainOffenseStrategy = cityTeam.MainOffenseStrategy,
            SecondaryOffenseStrategy = cityTeam.SecondaryOffenseStrategy,
            MainDefenseStrategy = cityTeam.MainDefenseStrategy,
            SecondaryDefenseStrategy = cityTeam.SecondaryDefenseStrategy,
        };
        Show();
    }

    private void OnStrategySelected()
    {
        if (plays.CoachTeam is { } plan)
        {
            mpCityTeam.TakePlays(plan);
        }
    }
}
