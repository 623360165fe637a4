/*
 * Takes the coach's wishes on a form, has AllStarMaker make a player from them, and shows him for
 * signing. OnMakeClick calls Receive, which stores the player and turns from the form to the
 * summary, then waits and calls ShowPlayer, which fills in face and ratings and brings up the
 * button for OnSignClick. A player found waiting when the screen opens goes through the same two
 * methods without the delay.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The machine in the cellar: the coach says what he wants, and an all-star steps out of the tube.</summary>
public sealed partial class ProdigyAllStarMakerScreen : AbstractPlayerScreen
{
    private const double Fog = 0.9;

    private static readonly TimeSpan WorkingTime = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Null while the form is open. Once set, it keeps OnMakeClick from making a second player, and
    /// OnSignClick does nothing without it.
    /// </summary>
    private BasketballPlayer? generatedPlayer;

    public ProdigyAllStarMakerScreen()
    {
        InitializeComponent();
        Skills.ItemsSource = GetStringArray("prodigy_skills");
        Skills.SelectedIndex = 0;
        PositionStep.Position = 0;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_ALL_STAR_MAKER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            Face.Source = new SilhouettePicture(false);
            OnFormChanged(null, null);
            // The lambda looks at the field when it runs, after this method, so with a waiting
            // player the focus goes to the sign button.
            Dispatcher.UIThread.Post(() => (generatedPlayer is null ? (Control)NameField : SignButton).Focus());
            if (AllStarMaker.FindMade() is { } waiting && CoachTeam is { } team)
            {
                Receive(waiting);
                ShowPlayer(waiting, team);
            }
        }
    }

    private void OnFormChanged(object? sender, TextChangedEventArgs? e) =>
        MakeButton.IsEnabled = PlayerNaming.CanBeCalled(NameField.Text ?? "", NicknameField.Text ?? "");

    private async void OnMakeClick(object? sender, RoutedEventArgs e)
    {
        if (Season is not { } current || CoachTeam is not { } team || generatedPlayer is not null)
        {
            return;
        }

        SendEvent("EVENT_PRODIGY_ALL_STAR_MAKER_LAST_STEP");
        // NumberStyles.None takes digits only: "17" gives 17, while an empty field, "-5" or " 17"
        // gives null, a wish without an age.
        int? age = int.TryParse(AgeField.Text, NumberStyles.None, CultureInfo.InvariantCulture, out int years) ? years : null;
        BasketballPlayer made = AllStarMaker.Make(
            new AllStarMaker.Wish(NameField.Text ?? "", NicknameField.Text ?? "", PositionStep.Position, age, Skills.SelectedIndex), current.IsWomenLeague);
        // Comes before the delay, so that a click during it finds the player set and stops at the
        // check above.
        Receive(made);
        SummaryHint.Text = GetString("prodigy_maker_summary_loading");
        Ratings.IsVisible = SignHint.IsVisible = SignButton.IsVisible = false;
        Steam.Opacity = Fog;
        // With motion off, the player appears without the wait.
        await Task.Delay(Motion.Instance.IsOff ? TimeSpan.Zero : WorkingTime);
        ShowPlayer(made, team);
    }

    private void Receive(BasketballPlayer player)
    {
        generatedPlayer = player;
        SummaryName.Text = player.Name;
        (FormPage.IsVisible, SummaryPage.IsVisible) = (false, true);
    }

    private void ShowPlayer(BasketballPlayer player, BasketballTeam team)
    {
        Face.Source = Faces.Turn(TeamUiUtils.GetPortrait(player, team, hasGround: false), 0, "smirk");
        SummaryHint.Text = GetString("prodigy_maker_summary_hint", PlayerUiHelper.GetLevelAndPositionLabel(this, player), player.Age);
        // Adds to the lines already there, so a second run on the same screen would list the
        // ratings twice.
        Ratings.Children.AddRange(RatingLine.ListAll(player));
        // When there is no rest to name, zero is shown.
        SignHint.Text = GetString("prodigy_maker_sign_hint", ClubhouseRooms.GetMakerRest(PlayerProfile!) ?? TimeSpan.Zero);
        Ratings.IsVisible = SignHint.IsVisible = SignButton.IsVisible = true;
        AnimationUtils.FadeIn(Ratings).Watch();
        AnimationUtils.FadeOut(Steam, WorkingTime.TotalSeconds / 2).Watch();
        SignButton.Focus();
    }

    private void OnSignClick(object? sender, RoutedEventArgs e)
    {
        if (generatedPlayer is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        AllStarMaker.Sign(team, player);
        SendEvent("EVENT_PRODIGY_ALL_STAR_MAKER_SUCCESS");
        BackendAccount.Instance.SendEvent(
            "EVENT_PRODIGY_ALL_STAR_MAKER_SUCCESS",
            new Dictionary<string, object> { ["Name"] = player.Name, ["Position"] = player.Position, ["TeamId"] = team.Id });
        Toast(GetString("prodigy_maker_summary_validate_success", player.Name));
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
