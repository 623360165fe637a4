/*
 * Lets the user look through candidates for the coaching job, five to a side of the stand, and
 * hire one. ShowSide hangs up the packets of a side and chooses the middle one; Choose moves the
 * packets and shows that coach in the offer. The choice lives in the packets' IsChosen flags,
 * where hiring looks it up, so turning the stand or refreshing the candidates replaces it.
 */
using Avalonia;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>Who would like to coach the minor team hangs on a stand that can be turned.</summary>
public sealed partial class MinorTeamCoachesScreen : AbstractPlayerScreen
{
    private const int PacketsOfSide = 5;
    private const double Raised = 24;

    private static readonly Rect FirstPacket = new(47, 62, 212, 432);
    private static readonly Vector PacketStep = new(231, 0);

    /// <summary>
    /// How many children the stand has from its markup. They come before the packets and must
    /// survive when those are exchanged.
    /// </summary>
    private readonly int scenery;
    private int side;

    public MinorTeamCoachesScreen()
    {
        InitializeComponent();
        scenery = Stand.Children.Count;
        Offer.HireWanted += OnHireWanted;
    }

    private static BasketballMinorTeam? Team => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();

    private MinorCoach? Chosen => Stand.Children.OfType<SeedPacket>().FirstOrDefault(packet => packet.IsChosen)?.Coach;

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM_COACHES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Team is { } minorTeam)
        {
            Look.SetTeamColor(Room, TeamUiUtils.ParseColor(minorTeam.Color));
            RefreshButton.Content = GetString("minor_team_refresh", MinorTeamOffice.RefreshPrice);
            ShowSide(0);
        }
    }

    /// <summary>A legend hangs in front.</summary>
    private void ShowSide(int shown)
    {
        // The sort is stable, so legends come first and the others keep their order. Seven
        // candidates make sides of five and two.
        List<MinorCoach[]> sides = [.. MinorTeamOffice.ListCandidates().OrderByDescending(coach => coach.IsLegendary).Chunk(PacketsOfSide)];
        // Turning past the last side leads back to the first: with two sides, 2 becomes 0. There
        // must be at least one candidate, or the division by zero throws.
        side = shown % sides.Count;
        TurnButton.IsVisible = sides.Count > 1;
        Stand.Children.RemoveRange(scenery, Stand.Children.Count - scenery);
        // Zip ends with the shorter list, so a coach without a colour would get no packet.
        foreach ((MinorCoach coach, Color color) in sides[side].Zip(MinorTeamCoachCell.Colors))
        {
            SeedPacket packet = new(coach, color);
            packet.Clicked += () => OnCoachClick(packet);
            Stand.Children.Add(packet);
        }

        // Of five packets the one at index 2 is chosen, of two the one at index 1.
        Choose(Stand.Children.OfType<SeedPacket>().ElementAt(sides[side].Length / 2));
    }

    /// <summary>The packet is taken off its hook.</summary>
    private void Choose(SeedPacket chosen)
    {
        int place = 0;
        foreach (SeedPacket packet in Stand.Children.OfType<SeedPacket>())
        {
            packet.IsChosen = packet == chosen;
            // Places are counted from the left for all packets, chosen or not, so that raising one
            // leaves the gaps alone. The third packet stands at x = 47 + 2 * 231 = 509, and at y =
            // 38 instead of 62 when chosen.
            PlanPanel.SetPlace(packet, FirstPacket.Translate(PacketStep * place++ - new Vector(0, packet.IsChosen ? Raised : 0)));
        }

        // Without a coached team the offer is shown as if there were no training points.
        Offer.Show(chosen.Coach!, CoachTeam?.TrainingPoints ?? 0);
    }

    private void OnCoachClick(SeedPacket packet)
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        Choose(packet);
    }

    private async void OnHireWanted()
    {
        if (Chosen is not { } coach || Team is not { } minorTeam || CoachTeam is not { } team)
        {
            return;
        }

        // Both coaches are held before the dialog opens, so the question and the hiring concern
        // the same candidate.
        MinorCoach former = minorTeam.GetCurrentCoach();
        if (!await new ConfirmPopup(
            GetString("coaches_replace_title", former.GetCompleteName()),
            GetString("minor_team_recruit_confirm", coach.GetCompleteName(), coach.GetPrice()),
            GetString("coaches_replace_keep", former.GetFirstName()),
            GetString("coaches_replace_act", coach.GetFirstName()),
            person: AvatarView.Cast(former)).Show())
        {
            return;
        }

        // Only here is the coach really taken on. A refusal is reported as too high a price, and
        // the screen stays open for another choice.
        if (!MinorTeamOffice.Hire(team, coach))
        {
            Toast(GetString("coaches_too_dear", coach.GetFirstName()));
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("minor_team_recruit_success", coach.GetCompleteName()));
        SendEvent("EVENT_MINOR_COACH_RECRUIT");
        Finish(true);
    }

    private async void OnRefreshCandidatesClick(object? sender, RoutedEventArgs e)
    {
        // Ask gets the price and the action that draws new candidates; the stand is rebuilt from
        // its first side only when it returns true.
        if (CoachTeam is { } team && await OtherCandidates.Ask(team, MinorTeamOffice.RefreshPrice, MinorTeamOffice.RefreshCandidates))
        {
            ShowSide(0);
        }
    }

    /// <summary>
    /// ShowSide wraps the number, so no upper limit is needed here.
    /// </summary>
    private void OnTurnClick(object? sender, RoutedEventArgs e) => ShowSide(side + 1);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
