/*
 * Shows a chat as up to five speakers seated side by side. Listen fetches the messages on
 * navigation, every eight seconds while the screen is in the visual tree, and right after the
 * player has sent one. If the words have changed, Seat hands out the places and has Show draw
 * those whose holder has something to say. Two things last between rounds: seats holds who sits
 * where, and heard holds the conversation last drawn.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The front steps. Whoever spoke last sits there, and the player may join in.</summary>
public sealed partial class MpBlacktopStreetScreen : AbstractMpScreen
{
    private const double SeatWidth = 246;
    private const double FirstMiddle = 124;
    private const double FaceSize = 300;
    private const double FaceTop = 476;
    private const double WordsWidth = 228;
    private const double WordsTop = 84;

    /// <summary>They look at whoever sits in the middle.</summary>
    private static readonly double[] Turns = [0.5, 0.6, 0.1, -0.5, -0.6];

    /// <summary>
    /// Read by seat number, as Turns is, and Turns sets how many seats there are; a seat added
    /// there needs a mouth here too.
    /// </summary>
    private static readonly string[] Mouths = ["smile", "laugh", "frown", "smirk", "grin"];
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(8);

    private readonly int scenery;
    private readonly string?[] seats = new string?[Turns.Length];
    private readonly DispatcherTimer clock;
    private string heard = "";

    public MpBlacktopStreetScreen()
    {
        InitializeComponent();
        // Counts what the markup put there. It has to be read before anybody is drawn, because
        // Seat removes whatever comes after this index.
        scenery = Steps.Children.Count;
        // This constructor starts the timer by itself, so it is switched off here and runs only
        // from attachment to detachment.
        clock = new DispatcherTimer(Pause, DispatcherPriority.Background, (_, _) => Listen().Watch()) { IsEnabled = false };
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_BLACKTOP_STREET";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        Listen().Watch();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }

    /// <summary>What can't be heard is heard later.</summary>
    private async Task Listen()
    {
        if (await StudioApi.GetChatMessages(GetSessionId()).OrNothing() is { } messages && IsOnTop)
        {
            // Tags and texts joined together serve as a fingerprint, so an unchanged chat isn't
            // drawn again every eight seconds. No messages at all give "", which equals the
            // initial value of heard, so nothing is drawn then either.
            string all = string.Join('\n', messages.Select(message => message.GamerTag + message.Text));
            if (all != heard)
            {
                heard = all;
                Seat(messages);
            }
        }
    }

    /// <summary>Who sits there keeps his place; a new voice takes that of whoever has been silent longest.</summary>
    private void Seat(List<MpChatMessage> messages)
    {
        // The newest message stands last in the list, so it is turned round to get the latest
        // speakers first, at most five of them.
        List<string> speakers = [.. Enumerable.Reverse(messages).Select(message => message.GamerTag).Distinct().Take(seats.Length)];
        foreach (string speaker in speakers.Except(seats.OfType<string>()).ToList())
        {
            // Takes the first seat that is empty or whose holder isn't among the latest speakers.
            // With A, B, C, D, E seated and F, A, B, C, D speaking, F gets the seat of E. An index
            // is always found: there are at most five speakers and this one has no seat yet, so
            // the others hold four at most.
            seats[Array.FindIndex(seats, seated => seated is null || !speakers.Contains(seated))] = speaker;
        }

        Steps.Children.RemoveRange(scenery, Steps.Children.Count - scenery);
        for (int i = 0; i < seats.Length; i++)
        {
            // Somebody whose messages have left the list isn't drawn, but keeps his seat until a
            // new voice takes it.
            List<MpChatMessage> said = messages.FindAll(message => message.GamerTag == seats[i]);
            if (said.Count > 0)
            {
                Show(i, said);
            }
        }
    }

    private void Show(int seat, List<MpChatMessage> said)
    {
        MpChatMessage last = said[^1];
        // The player's club comes from his own game; for anybody else one is put together from
        // what the message carries.
        SportsTeam club = last.GamerTag == CurrentMpProfile?.GamerTag && CoachTeam is { } own
            ? own
            : new BasketballTeam("", "", last.Color) { Logo = last.Logo, Id = last.UserId, CoachName = last.CoachName };
        double middle = FirstMiddle + seat * SeatWidth;
        PictureView face = new() { Source = Faces.Turn(TeamUiUtils.GetPortrait(Person.CoachOf(club), club, hasGround: false), Turns[seat], Mouths[seat]) };
        Steps.Add(face, new Rect(middle - FaceSize / 2, FaceTop, FaceSize, FaceSize));

        StackPanel words = new() { Spacing = 10, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Bottom, IsHitTestVisible = false };
        if (said.Count > 1)
        {
            words.Children.Add(new MpChatCell(said[^2], club, isLast: false));
        }

        words.Children.Add(new MpChatCell(last, club, isLast: true));
        // The words fill the space from 84 down to the face at 476 and are aligned to its bottom,
        // so a short message still sits right above the head.
        Steps.Add(words, new Rect(middle - WordsWidth / 2, WordsTop, WordsWidth, FaceTop - WordsTop));
    }

    private async void OnSayClick(object? sender, RoutedEventArgs e)
    {
        string text = (TextField.Text ?? "").Trim();
        // The field is emptied only after a reply, so a message that failed can be sent again.
        // Listening at once saves waiting for the clock.
        if (text.Length > 0 && await Ask(GetString("talk_loading"), () => StudioApi.SendChatMessage(GetSessionId(), text)) is not null)
        {
            TextField.Text = null;
            TextField.Focus();
            await Listen();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
