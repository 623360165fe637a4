/*
 * Shows one event player with his picture, texts, grades and a button with his price. SetPlayer
 * fills the cell from an offer and keeps it; RaiseBlind uses the kept offer later to play the
 * unveiling of a secret player. The cell decides nothing about buying and only passes a click on
 * through Clicked.
 */
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>An event player at his window, what he can do, and his price. Some have the blind down until the coach has them.</summary>
public sealed partial class MpLiveShopCell : StackPanel
{
    private static readonly TimeSpan TimeOfBlind = TimeSpan.FromMilliseconds(400);

    /// <summary>
    /// Null until SetPlayer has run; RaiseBlind does nothing before that.
    /// </summary>
    private EventPlayerOffer? offer;

    public MpLiveShopCell() => InitializeComponent();

    /// <summary>The coach wants him.</summary>
    public event Action? Clicked;

    /// <summary>
    /// Avalonia looks for styles by the exact type, so without this the styles meant for a
    /// StackPanel would not reach the cell.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(StackPanel);

    public void SetPlayer(EventPlayerOffer offered)
    {
        offer = offered;
        MpEventPlayer player = offered.Player;
        Seat.Source = Draw(offered, offered.IsHidden);
        JerseyNumber.Text = Figures.Whole(player.JerseyNumber);
        PlayerName.Text = offered.ShownName;
        // A nickname would give a hidden player away, so its place is closed for him as well as
        // for those who have none.
        NicknamePlace.IsVisible = !offered.IsHidden && player.Nickname.Length > 0;
        PlayerNickname.Text = Figures.Nickname(player.Nickname);
        PlayerSubtitle.Text = GetSubtitle(player);
        ShowGrades(player);
        PromoBadge.IsVisible = offered.IsPromo;
        AlreadyCollectedLabel.IsVisible = offered.IsOwned;
        CellButton.Name = "Sign" + player.EventId;
        // A price below 1 means there is nothing to buy, so the button goes and with it the way to
        // Clicked.
        CellButton.IsVisible = offered.Price >= 1;
        CellButton.Content = Figures.Grouped(offered.Price);
        // Made with ShownName, so that a screen reader doesn't tell a name that the cell still
        // hides.
        AutomationProperties.SetName(CellButton, $"{offered.ShownName}, {Figures.Grouped(offered.Price)}");
    }

    /// <summary>He has just signed, and has nothing to hide any more.</summary>
    public async Task RaiseBlind()
    {
        // IsHidden would not do here, since it is already false once the offer counts as owned.
        // Secrecy and promo are asked directly, and without full motion the blind is skipped
        // altogether.
        if (offer is not { Player.IsSecret: true, IsPromo: false } signed || !Motion.Instance.IsFull)
        {
            return;
        }

        (Blind.Source, Blind.Height) = (Draw(signed, isHidden: true), Glass.Height);
        // Shown only after the blind has its picture and height, so that it covers the window from
        // the first frame.
        BlindPlace.IsVisible = true;
        await new Animation
        {
            Duration = TimeOfBlind,
            Easing = new CubicEaseInOut(),
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(HeightProperty, Glass.Height) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(HeightProperty, 0.0) } },
            },
        }.RunAsync(BlindPlace);
        // When the animation ends, the height goes back to what it was before, so the blind has to
        // be hidden or it would cover the player again.
        BlindPlace.IsVisible = false;
    }

    private static string GetSubtitle(MpEventPlayer player)
    {
        TranslationService words = TranslationService.Instance;
        // The position is an index into the translated names. Index 0 counts as a position too, as
        // only null leads to the text for any position.
        return player.FindPosition() is { } position
            ? words.GetString("mp_live_shop_subtitle_formatter", player.Age, words.GetStringArray("player_positions")[position])
            : words.GetString("mp_live_shop_any_position", player.Age);
    }

    /// <summary>With the face and the jersey that he will have in the club.</summary>
    private static TravelerPicture Draw(EventPlayerOffer offer, bool isHidden)
    {
        BasketballTeam? club = CoachedTeam.Find();
        (Color paint, Color stripe) = TravelArt.GetColors(offer.Collection);
        // The last argument is what covers a hidden player: a hint in the club's colours, or null
        // when he may be seen.
        return new TravelerPicture(
            TeamUiUtils.GetPortrait(Person.Of(offer.Player), club, hasGround: false),
            paint,
            stripe,
            isHidden ? ScenePicture.Of(TravelArt.GetHint(offer.Player), club) : null);
    }

    /// <summary>Those that he will have on his card.</summary>
    private void ShowGrades(MpEventPlayer player)
    {
        int[] ratings = BasketballRatingHelper.ListRatings(CompactPlayer.CreatePlayer(player.ToCompactPlayer()));
        Grades.Children.Clear();
        // Ratings and titles are paired by their place, so both lists must keep the same order;
        // Zip stops at the end of the shorter one.
        foreach ((int rating, string title) in ratings.Zip(RatingLine.ListTitles()))
        {
            LetterChip chip = new() { Grade = BasketballRatingHelper.GetRatingLetter(rating) };
            ToolTip.SetTip(chip, title);
            Grades.Children.Add(chip);
        }
    }

    private void OnCellClick(object? sender, RoutedEventArgs e) => Clicked?.Invoke();
}
