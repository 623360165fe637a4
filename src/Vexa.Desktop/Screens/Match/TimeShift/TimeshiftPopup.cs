/*
 * Puts one situation of the game to the coach, with a header, a description and a button for each
 * choice. Show fills these from the situation and returns the task of Ask; a click on a button
 * passes its choice to Answer.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using static Vexa.Game.Basketball.BasketTimeShiftSituation;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Tells a situation of the match and lets the coach decide. Closing it leaves the decision to the player with the ball.</summary>
public sealed class TimeshiftPopup : QuestionPopup<BasketTimeShiftChoice?>
{
    private const double Wide = 560;

    private readonly TimeshiftHeader header = new();
    private readonly LinkableText text = new() { FontSize = 16, LineHeight = 23 };
    private readonly StackPanel choices = new() { Spacing = 8, Margin = new(0, 18, 0, 0) };

    public TimeshiftPopup()
        : base(null)
    {
        IsUnasked = true;
        DialogWidth = Wide;
        Content = new StackPanel { Children = { header, text, choices } };
    }

    public Task<BasketTimeShiftChoice?> Show(BasketballTeam coachTeam, BasketballGame currentGame, BasketTimeShiftSituation situation)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(coachTeam));
        header.Show(situation.Name, coachTeam, currentGame.BallOwner);
        text.Markup = TimeShiftTeller.Describe(situation, currentGame);
        // The panel lives as long as the popup, so old buttons must go before a new situation is
        // shown. The numbering below also counts on an empty panel.
        choices.Children.Clear();
        foreach (BasketTimeShiftChoice choice in situation.ListChoices)
        {
            // The count is read before the button is added, so the choices are numbered from 1.
            AnswerButton button = new(TimeShiftTeller.Describe(choice, currentGame), choices.Children.Count + 1)
            {
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                Padding = new(18, 10),
            };
            // Each turn of the loop has its own choice variable, so every button answers with the
            // one it was made for.
            button.Click += (_, _) => Answer(choice);
            choices.Children.Add(button);
        }

        return Ask();
    }
}
