/*
 * Fills in the steps of the shared cup screen for a cup whose squad is gathered from players of
 * one university. The base class decides which step is drawn. An offer hands its place in
 * cup.ListTeams to OnSelectTeamClick, and the squad page then lists that team's players, each with
 * a button to dismiss him. To add one, the coach chooses a club and then a player on the lineup
 * screen, whose result comes back through OnPlayerPicked. A change to the roster is saved only if
 * the cup accepts it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Cups;

/// <summary>The cup of the six best universities and of those who once played for them.</summary>
public sealed class AlumniCupScreen : WorldCupScreen
{
    protected override string Words => "alumni_cup";

    protected override BasketWorldCup? Cup => AlumniCup;

    /// <summary>
    /// Asked of the engine at each use and not kept in a field, so a cup that is opened or closed
    /// meanwhile is noticed.
    /// </summary>
    private static BasketAlumniCup? AlumniCup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketAlumniCup>();

    public override string GetScreenNameForAnalytics() => "SCREEN_ALUMNI_CUP";

    /// <summary>
    /// Null when the cup isn't available this season; OnNavigateTo then finishes the screen instead
    /// of drawing it.
    /// </summary>
    protected override BasketWorldCup? GetWorldCupOrCancel(BasketballSeason current) =>
        current.IsAlumniCupAvailable() ? WorldCupEngine.GetInstance().OpenWorldCup<BasketAlumniCup>(current) : null;

    protected override Control DisplayTeamOffers(BasketWorldCup cup)
    {
        StackPanel offers = new() { Orientation = Orientation.Horizontal, Spacing = 20 };
        // Each entry is an index into cup.ListTeams and not a team id. The same number later
        // reaches AcceptToCoachTeam, so it must be passed on unchanged even if the offers are
        // sorted or filtered.
        offers.Children.AddRange(AlumniCup!.GetListInterestedTeamsForCoach().Select(place => CreateOffer(cup.ListTeams[place], place)));
        return offers;
    }

    protected override Control DisplaySquad(BasketWorldCup cup)
    {
        // UpdateUi asks for the squad only once the cup has a coached team, which is what the
        // null-forgiving operator relies on.
        BasketballTeam own = cup.GetCoachTeam<BasketballTeam>()!;
        AddWay("world_cup_pick_lineup_add", MaterialIconKind.AccountPlusOutline, () => PickAlumnus().Watch());
        AddWay("nav_lineup", MaterialIconKind.AccountGroup, () => NavigateToScreen<LineupScreen>(new LineupArgs { WorldCupTeamId = own.Id }));
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        CardList squad = new()
        {
            Classes = { "striped" },
            ItemsSource = own.ListPlayers.ConvertAll(player => LineupRow.Of(player, own, StatsDisplay.Grades, profile, LineupRow.RowButton.Clear)),
        };
        // One handler on the list serves all rows, and the event's item tells which player was
        // meant.
        squad.AddHandler(LineupCell.ButtonPressedEvent, (_, e) => RemovePlayer(own, ((LineupRow)e.Item).PlayerId));
        LineupTableHeaderCell header = new();
        header.UpdateUi(StatsDisplay.Grades, profile);
        DockPanel.SetDock(header, Dock.Top);
        return new Border { Classes = { "panel", "flush" }, Width = 720, Child = new DockPanel { Children = { header, squad } } };
    }

    protected override void OnPlayerPicked(LineupResultArgs result)
    {
        // The result carries only an id, so the player is looked up in the season. If he or the
        // cup can't be found, the pick is dropped silently.
        if (Season?.GetPlayerById(result.PlayerId) is not { } player || AlumniCup is not { } cup)
        {
            return;
        }

        // No redraw is needed here, because OnNavigateTo calls UpdateUi right after this method.
        if (cup.InvitePlayer(player))
        {
            WorldCupEngine.GetInstance().SaveWorldCup();
        }
        else
        {
            Toast(GetString("alumni_cup_pick_lineup_there", player.Name));
        }
    }

    protected override void OnCupWon() => SendEvent("EVENT_ALUMNI_CUP_WIN");

    private Button CreateOffer(BasketballTeam team, int place)
    {
        CupSign sign = new() { HorizontalAlignment = HorizontalAlignment.Center };
        sign.Show(team, 110);
        Button offer = new()
        {
            Classes = { "primary" },
            Width = 270,
            Height = 260,
            Content = new StackPanel
            {
                Spacing = 8,
                Children =
                {
                    sign,
                    new TextBlock { Text = team.CityOrName(), FontSize = 18, FontWeight = FontWeight.Bold, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap, Margin = new Thickness(0, 8, 0, 0), MaxWidth = 230 },
                    new TextBlock { Text = GetString("coaching_coach_formatter", team.CoachName), Classes = { "body" }, TextAlignment = TextAlignment.Center },
                },
            },
        };
        Look.SetTeamColor(offer, TeamUiUtils.GetTeamColor(team));
        // The click passes on the index and not the team, as the cup is told its coach's choice by
        // place.
        offer.Click += (_, _) => OnSelectTeamClick(place);
        return offer;
    }

    private void RemovePlayer(BasketballTeam own, string playerId)
    {
        // Read before the dismissal, since the roster may not know the player afterwards and the
        // toast still needs his name.
        string name = own.GetBasketballPlayerById(playerId)?.Name ?? "";
        // A refused dismissal returns before the save and the redraw, so the page stays as it is.
        if (!AlumniCup!.DismissPlayer(playerId))
        {
            ToastWithTranslation("world_cup_pick_lineup_least");
            return;
        }

        Toast(GetString("world_cup_pick_lineup_remove_success", name));
        WorldCupEngine.GetInstance().SaveWorldCup();
        UpdateUi();
    }

    /// <summary>Only clubs are listed for which somebody plays who could come and isn't there yet.</summary>
    private async Task PickAlumnus()
    {
        int university = AlumniCup!.CoachUniversityId;
        BasketballTeam own = AlumniCup.GetCoachTeam<BasketballTeam>()!;
        // A club with two players of the university is listed while one of them is missing from
        // the squad, and drops out when both are in it.
        List<BasketballTeam> clubs = Season!.ListTeams.FindAll(club =>
            club.ListPlayers.Exists(player => player.UniversityId == university && own.GetBasketballPlayerById(player.Id) is null));
        if (clubs.Count == 0)
        {
            ToastWithTranslation("alumni_cup_pick_lineup_all");
        }
        else if (await new TeamPickerPopup().Show(clubs) is { } team)
        {
            // The university goes along with the request, next to the club. A popup that yields no
            // team never gets here, and the squad stays unchanged.
            NavigateToScreen<LineupScreen>(new LineupArgs { IsPlayerPicker = true, TeamId = team.Id, UniversityToFieldId = university });
        }
    }
}
