/*
 * Makes one cell for each entry of JamOffer.All in the constructor and later only refreshes these
 * cells. OnNavigateTo leaves the screen again unless the season's mode bends the rules; otherwise
 * UpdateUi asks a new JamBackRoom what stands in the way and what can be paid, and builds the
 * fuses. A click on a cell passes through refusal, deal and deed in OnActivityClick, and after a
 * deed UpdateUi runs again so that cells and fuses show the new state.
 */
using Avalonia;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Jam;

/// <summary>The back room of a jam career: nine things that bend the rules, and the fuse box of the league.</summary>
public sealed partial class JamModeScreen : AbstractPlayerScreen
{
    private static readonly Size CellSize = new(272, 250);

    private readonly Dictionary<JamOffer, JamActivityCell> cells = [];

    public JamModeScreen()
    {
        InitializeComponent();
        foreach (JamOffer offer in JamOffer.All)
        {
            JamActivityCell cell = new() { Scene = offer.Scene };
            cell.Clicked += () => OnActivityClick(offer);
            cells.Add(offer, cell);
            Shelves.Add(cell, new Rect(offer.Corner, CellSize));
        }
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season?.Mode.BendsRules != true)
        {
            // Posted rather than called, so that Finish runs from the dispatcher's queue once this
            // method has returned, not inside the navigation call. A missing season ends here too,
            // because null is not true.
            Dispatcher.UIThread.Post(() => Finish(true));
            return;
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_JAM";

    private void UpdateUi()
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        bool isClosed = HasGameInProgress();
        RoomSubtitle.Text = GetString(isClosed ? "jam_game_progress_error" : "jam_subtitle");
        JamBackRoom room = new(current, team);
        foreach ((JamOffer offer, JamActivityCell cell) in cells)
        {
            string? obstacle = room.GetObstacle(offer.Activity);
            // An obstacle takes the place of the hint. For the key jam_merge the title is
            // jam_merge_title and, with nothing in the way, the text is jam_merge_hint.
            cell.SetActivity(GetString($"{offer.Key}_title"), GetString(obstacle ?? $"{offer.Key}_hint"), JamBackRoom.Prices[offer.Activity]);
            cell.SetState(room.CanPay(offer.Activity), !isClosed && obstacle is null);
        }

        // Unlike the activity cells, the fuse cells are made anew on each refresh, so the old ones
        // must go first or each fuse would stand twice.
        Fuses.Children.Clear();
        foreach (JamFuse fuse in JamFuse.All)
        {
            JamConfigCell cell = new();
            cell.SetCellData(
                GetString(fuse.TitleKey),
                GetString(fuse.ConditionKey),
                fuse.IsOn(current),
                fuse.CanSwitch(current, team),
                Figures.OutOf(fuse.Count(team), fuse.Needed),
                isNowOn => Switch(fuse, isNowOn));
            Fuses.Children.Add(cell);
        }
    }

    private static void Switch(JamFuse fuse, bool isOn)
    {
        if (Season is { } current)
        {
            fuse.Switch(current, isOn);
        }
    }

    private async void OnActivityClick(JamOffer offer)
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        JamBackRoom room = new(current, team);
        if (room.GetRefusal(offer.Activity) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        // Null means that the deal ended without a deed: nothing is run, announced or sent.
        if (await new JamDeal(this, offer, room, current, team).Close() is not { } deed)
        {
            return;
        }

        CareerStepResult result = CareerStepResult.Done;
        string wait = offer.Activity == JamActivity.TimeTravel ? "jam_time_travel_wait" : "busy_working";
        await BusyOverlay.Instance.Run(GetString(wait), async _ => result = await deed.Act());
        if (result.IsDone)
        {
            Toast(deed.Describe());
            SendEvent(offer.Event);
            BackendAccount.Instance.SendEvent(offer.Event);
        }
        else
        {
            ToastWithTranslation("error_unexpected");
        }

        UpdateUi();
    }
}
