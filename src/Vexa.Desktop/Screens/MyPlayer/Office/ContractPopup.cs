/*
 * Puts the club's offer to the player and returns his decision: false accepts the proposed amount,
 * true asks for the raised one, and null leaves the matter open. It only reads from the engine;
 * the caller has to carry out the negotiation.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The club's offer for the new season. Answers whether he asks for more, or nothing while he thinks it over, or trains.</summary>
internal sealed class ContractPopup : QuestionPopup<bool?>
{
    /// <summary>
    /// A last price of 0 or less means there was no earlier contract, and picks the texts for a
    /// first one. With canTrain the hint grows by a sentence and a third button appears.
    /// </summary>
    public ContractPopup(string name, int last, bool canTrain)
        : base(null)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        // From a fraction to whole percent, cut off and not rounded: 0.456 is shown as 45.
        int chance = (engine.GetRaiseChance() * 100).TruncateToInt();
        Title = GetString("my_player_negotiate_title");
        string hint = GetString(last > 0 ? "my_player_negotiate_hint" : "my_player_negotiate_hint_first", name, last);
        Content = new StackPanel
        {
            Spacing = 12,
            Margin = new Thickness(0, 8, 0, 0),
            Children =
            {
                new TextBlock { Text = canTrain ? $"{hint} {GetString("my_player_negotiate_train_hint")}" : hint, Classes = { "body" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap },
                new ExplainedButton(GetString("my_player_negotiate_accept", engine.GetProposedContractAmount()), GetString("my_player_negotiate_accept_details"), Material.Icons.MaterialIconKind.Draw, () => Answer(false)),
                new ExplainedButton(GetString("my_player_negotiate_raise", engine.GetRaisedContractAmount()), GetString(last > 0 ? "my_player_negotiate_raise_details" : "my_player_negotiate_raise_details_first", chance, last), Material.Icons.MaterialIconKind.Cash, () => Answer(true)),
            },
        };
        if (canTrain)
        {
            // Has no action of its own, unlike the two answers above, so it passes neither true
            // nor false.
            AddButton(GetString("my_player_negotiate_train"));
        }
    }

    public new Task<bool?> Show() => Ask();
}
