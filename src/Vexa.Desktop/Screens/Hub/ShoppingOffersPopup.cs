/*
 * Builds a popup for one offer step and returns the coach's answer: true to accept, false to
 * refuse, null when left open. The constructor turns the step into a name, a scene and a list of
 * selling points; the name is then built into the keys of title, subtitle and main button, so a
 * new step needs texts under the same pattern. Show hands on the task of Ask, which the buttons
 * end through Answer.
 */
using Avalonia.Controls;
using Material.Icons;
using Step = Vexa.Game.Core.ShoppingPlayerProfile.FanhoodStep;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>One of the offers for new coaches: what it is, and what speaks for it. It answers nothing while the coach leaves it for later.</summary>
public sealed class ShoppingOffersPopup : QuestionPopup<bool?>
{
    private const double PictureSize = 132;

    /// <summary>
    /// Icons with text keys, not texts: the constructor translates them each time a popup is made.
    /// </summary>
    private static readonly (MaterialIconKind Icon, string Text)[] FanClub =
    [
        (MaterialIconKind.MessageTextOutline, "shopping_newsletter_post"),
        (MaterialIconKind.ForumOutline, "shopping_newsletter_answers"),
        (MaterialIconKind.Poll, "shopping_newsletter_polls"),
        (MaterialIconKind.DramaMasks, "shopping_newsletter_fan"),
    ];

    private static readonly (MaterialIconKind Icon, string Text)[] Online =
    [
        (MaterialIconKind.Earth, "shopping_mp_opponents"),
        (MaterialIconKind.AccountGroupOutline, "shopping_mp_team"),
        (MaterialIconKind.PodiumGold, "shopping_mp_ranks"),
        (MaterialIconKind.ShieldCheckOutline, "shopping_mp_safe"),
    ];

    public ShoppingOffersPopup(BasketballTeam coachTeam, Step step)
        : base(null)
    {
        (string name, string scene, (MaterialIconKind Icon, string Text)[] sellingPoints) = step switch
        {
            Step.FAN_CLUB_OFFER => ("newsletter", "press.microphones", FanClub),
            Step.MP_OFFER => ("mp", "ball.big", Online),
            _ => ("tp_welcome", "item.gift", []),
        };
        // The offer may wait until another season, whose table knows of no game yet.
        string mood = step != Step.TP_WELCOME ? "" : coachTeam.Streak.StartsWith('W') ? "_win" : "_loss";
        Title = GetString($"shopping_{name}_title");
        StackPanel words = new() { Spacing = 12 };
        // Only the welcome has a mood in its key: a streak of "W3" gives
        // shopping_tp_welcome_subtitle_win, while the fan club stays at
        // shopping_newsletter_subtitle.
        words.Children.Add(new TextBlock { Text = GetString($"shopping_{name}_subtitle{mood}", FirstOffers.WelcomePoints), Classes = { "body", "second" } });
        words.Children.AddRange(sellingPoints.Select(point => new IconLine(point.Icon, GetString(point.Text))));
        SceneView picture = new() { Scene = scene, Covers = true, Width = PictureSize, Height = PictureSize };
        Content = PictureGround.Beside(words, picture);
        if (step == Step.TP_WELCOME)
        {
            // No action, so neither true nor false is answered: the caller can tell "later" from
            // "no".
            AddButton(GetString("shopping_later"));
        }
        else
        {
            // A definite no, unlike the welcome's "later".
            AddButton(GetString("shopping_no"), () => Answer(false));
        }

        AddButton(GetString($"shopping_{name}_subtitle_button"), () => Answer(true), isMain: true);
    }

    public new Task<bool?> Show() => Ask();
}
