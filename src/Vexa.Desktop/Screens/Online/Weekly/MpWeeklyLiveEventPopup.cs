/*
 * Asks whether the player wants to go to the new weekly event. The constructor sets the buttons,
 * and Show fills in the event's picture and texts and then asks.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Announces the event of a new week, as its train comes in.</summary>
public sealed class MpWeeklyLiveEventPopup : QuestionPopup<bool>
{
    private const double PictureHeight = 300;

    public MpWeeklyLiveEventPopup()
        : base(false)
    {
        DialogWidth = 560;
        AddButton(GetString("weekly_later"));
        // The one button that answers true; the other has no action of its own.
        AddButton(GetString("weekly_get_on"), () => Answer(true), isMain: true);
    }

    /// <summary>Whether the player wants to get on.</summary>
    public Task<bool> Show(MpWeeklyLiveEvent ride)
    {
        // Title and content depend on the event, so they are made here and have to be in place
        // before Ask. The reward line takes the guest's name, or null if he isn't found.
        Title = GetString(ride.Name);
        Content = new StackPanel
        {
            Spacing = 12,
            Children =
            {
                new PictureView { Source = MpWeeklyLiveEventScreen.Draw(ride), Covers = true, Height = PictureHeight, CornerRadius = new Avalonia.CornerRadius(8) },
                new TextBlock { Text = GetString(ride.ShortDescription), Classes = { "body" } },
                new TextBlock { Text = GetString(ride.RewardLabel, EventPlayers.Find(ride.FeaturedPlayerId)?.Name), Classes = { "body", "strong" } },
            },
        };
        return Ask();
    }
}
