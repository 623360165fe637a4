/*
 * Leads through a chapter in three states, of which Show makes one visible at a time: the speech,
 * the offer and the record. ChoosePage goes straight to the record once the chapter has been
 * accepted; otherwise it cuts the speech into parts, queues them, and SpeakOn tells one per click
 * until the offer follows. Accepting saves the player and runs ChoosePage again, refusing closes
 * the screen. The record is drawn from the profile each time, so a retry just changes the profile
 * and redraws.
 */
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Rivalry;

/// <summary>
/// The last chapter of the story, in an empty gym: an old man tells what he wants, offers ten games, and from then on a lamp hangs there for
/// each of them.
/// </summary>
public sealed partial class RedezazavaScreen : AbstractPlayerScreen
{
    /// <summary>
    /// In characters. It is a limit for joining sentences, not for a single one.
    /// </summary>
    private const int LongestSpeech = 190;
    /// <summary>
    /// Both numbers serve twice in AddAnswer, as the button's key and as its column in the grid.
    /// </summary>
    private const int AcceptKey = 1;
    private const int RefuseKey = 2;

    private static readonly Color Coat = Color.FromRgb(0x2B, 0x2F, 0x3A);

    /// <summary>What he hasn't said yet.</summary>
    private readonly Queue<string> speech = new();

    public RedezazavaScreen()
    {
        InitializeComponent();
        AddAnswer("redezazava_accept", AcceptKey, OnAcceptClick);
        AddAnswer("redezazava_refuse", RefuseKey, OnRefuseClick);
    }

    private static StorylineData Data => GameAssets.Get<StorylineData>();

    public override string GetScreenNameForAnalytics() => "SCREEN_REDEZAZAVA";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (PlayerProfile is { } profile && CoachTeam is { } team)
        {
            ChoosePage(profile, team);
        }
    }

    private void ChoosePage(PlayerProfile profile, BasketballTeam team)
    {
        if (profile.HasAcceptedToPlayRedezazava)
        {
            ShowRecord(profile);
            return;
        }

        // Coming back to the screen starts the speech from the beginning; without this, parts left
        // from an earlier visit would be told first.
        speech.Clear();
        CutSpeech(Career.Storyline.GetRedezazavaFirstDialog(team)).ForEach(speech.Enqueue);
        SpeakOn();
    }

    /// <summary>Nobody reads more than a few lines at once from somebody who is talking.</summary>
    private static List<string> CutSpeech(string text)
    {
        List<string> parts = [];
        foreach (string paragraph in LineBreaks().Split(text))
        {
            // Starts anew for each paragraph, so a part doesn't run across a line break.
            string part = "";
            foreach (string sentence in SentenceEnd().Split(paragraph.Trim()))
            {
                // A part of 150 characters and a sentence of 60 make 210, over 190, so the part is
                // closed and the sentence starts the next. The joining space isn't counted. The
                // test for an empty part lets a sentence longer than the limit through whole.
                if (part.Length > 0 && part.Length + sentence.Length > LongestSpeech)
                {
                    parts.Add(part);
                    part = "";
                }

                part = part.Length == 0 ? sentence : $"{part} {sentence}";
            }

            // Takes what the loop has left over; without it the end of each paragraph would be
            // lost.
            parts.Add(part);
        }

        return parts;
    }

    private void SpeakOn()
    {
        // The first part is shown by ChoosePage and the others by clicks, so with three parts the
        // third click finds the queue empty and brings the offer.
        if (speech.TryDequeue(out string? words))
        {
            Show(ContinueButton, words, "parted");
        }
        else
        {
            ShowOffer();
        }
    }

    private void ShowOffer()
    {
        Terms.Children.Clear();
        // Each translated term can use {0} for the number of games and {1} for the reward. The old
        // terms are cleared first because the offer can be shown again on a later visit.
        Terms.Children.AddRange(GetStringArray("redezazava_terms").Select(term => new TextBlock
        {
            Text = string.Format(null, term, BaseStorylineEngine.RedezazavaGames, Figures.Grouped(Data.RedezazavaTrainingPointsReward)),
            Classes = { "small" },
            TextWrapping = TextWrapping.Wrap,
        }));
        Show(Offer, GetString("redezazava_offer"), "smirk");
        // Follows Show, because a control that isn't visible can't take the focus.
        Offer.Children[1].Focus();
    }

    private void ShowRecord(PlayerProfile profile)
    {
        bool isLost = Career.Storyline.HasLostRedezazavaChapter(profile);
        int played = profile.GetRedezazavaGamesPlayed();
        // Held at zero, so that more games than the chapter has can't give a negative count, which
        // HangLamps couldn't repeat.
        int left = Math.Max(0, BaseStorylineEngine.RedezazavaGames - played);
        RetryButton.IsVisible = isLost;
        Record.Text = $"{profile.RedezazavaWins}-{profile.RedezazavaLoses}";
        // As long as games are left their number is shown, even if the chapter counts as lost; the
        // outcome is named when none remain.
        GamesLeft.Text = left > 0 ? GetString("redezazava_left", left) : GetString(isLost ? "redezazava_lost" : "redezazava_won");
        Show(Standing, GetStringArray("redezazava_record_messages")[ChooseMessage(profile, played, isLost)], isLost ? "smile" : "parted");
        HangLamps(profile.RedezazavaWins, profile.RedezazavaLoses, left);
        // Reached whenever the record of a won chapter is drawn, not just after the last game.
        if (left == 0 && !isLost)
        {
            UnlockAchievement(Milestone.EighthChapter, true);
        }
    }

    private static int ChooseMessage(PlayerProfile profile, int played, bool isLost)
    {
        // A tie isn't ahead: at 2-2 after four games the message is 2, at 3-1 it is 1.
        bool isAhead = profile.RedezazavaWins > profile.RedezazavaLoses;
        // The arms are tried from the top, so each covers what the ones before leave: up to three
        // games, four to six, then up to the last but one. The lost flag matters only once all
        // games are played. The translated array needs seven messages, 0 to 6, in this order.
        return played switch
        {
            < 4 => 0,
            < 7 => isAhead ? 1 : 2,
            < BaseStorylineEngine.RedezazavaGames => isAhead ? 3 : 4,
            _ => isLost ? 6 : 5,
        };
    }

    private void HangLamps(int won, int lost, int left)
    {
        Lamps.Children.Clear();
        // Wins hang first, open games in the middle, losses last: 3-2 with five left gives three
        // lit lamps, five dark ones and two lost ones.
        Lamps.Children.AddRange(
            Enumerable.Repeat("lamp.on", won).Concat(Enumerable.Repeat("lamp.off", left)).Concat(Enumerable.Repeat("lamp.lost", lost))
                .Select(scene => new SceneView { Scene = scene }));
    }

    /// <summary>He speaks, and one part of the lower bar answers.</summary>
    private void Show(Control part, string words, string expression)
    {
        (ContinueButton.IsVisible, Offer.IsVisible, Standing.IsVisible) = (part == ContinueButton, part == Offer, part == Standing);
        // The host is cast again for each speech from the same name and role; the callers vary
        // just his words and expression.
        Person host = PersonaAuthor.Cast(Data.RedezazavaCharacterName, Role.Staff);
        HostFace.Source = Faces.Turn(new PortraitPicture(Casting.GetFace(host), Outfit.For(host, Coat, Tones.Paper), null), Faces.Left, expression);
        Speech.Say(words);
    }

    private void AddAnswer(string text, int key, EventHandler<RoutedEventArgs> answer)
    {
        AnswerButton button = new(GetString(text), key);
        button.Click += answer;
        Grid.SetColumn(button, key);
        Offer.Children.Add(button);
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => SpeakOn();

    private void OnAcceptClick(object? sender, RoutedEventArgs e)
    {
        if (PlayerProfile is { } profile && CoachTeam is { } team)
        {
            // Accepted and saved before ChoosePage, which reads the flag from the profile again
            // and so shows the record instead of the speech.
            profile.AcceptsToPlayRedezazavaChapter();
            SavePlayer();
            ChoosePage(profile, team);
        }
    }

    private void OnRefuseClick(object? sender, RoutedEventArgs e)
    {
        // Without a profile this step is skipped, but the toast and the closing of the screen
        // still follow.
        PlayerProfile?.DisableRedezazava();
        SavePlayer();
        ToastWithTranslation("redezazava_refuse_success");
        Finish(true);
    }

    private void OnRetryClick(object? sender, RoutedEventArgs e)
    {
        if (PlayerProfile is { } profile)
        {
            // ShowRecord then asks anew whether the chapter is lost, which decides if the retry
            // button stays.
            Career.Storyline.RetryRedezazavaChapter(profile);
            SavePlayer();
            ShowRecord(profile);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    /// <summary>
    /// A run of breaks counts as one, so a blank line between two paragraphs doesn't make an empty
    /// one.
    /// </summary>
    [GeneratedRegex(@"(?:<br/>|\n)+")]
    private static partial Regex LineBreaks();

    /// <summary>
    /// The lookbehind leaves the mark, and a quote closing after it, with the sentence; only the
    /// space is removed. "Go! Now." becomes "Go!" and "Now.", while 3.5 stays whole because no
    /// space follows its dot.
    /// </summary>
    [GeneratedRegex(@"(?<=[.?!]""?)\s+")]
    private static partial Regex SentenceEnd();
}
