/*
 * Extends the numbered answer button with what the chef knows of a dish. The constructor takes the
 * content that the base class has made and puts it into a new panel, above a line of text and a
 * row for the difficulty. A dish he has not cooked shows a question mark and a hint there, so its
 * difficulty stays hidden.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A dish that the chef may cook now, and whether he has done so before.</summary>
public sealed class MealButton : AnswerButton
{
    private const double HatWidth = 22;
    private const double Missing = 0.25;

    public MealButton(StadiumMeal meal, StadiumChef chef, int number, GameControl texts) : base(meal.Name.UcFirst(), number)
    {
        bool isKnown = chef.KnowsMeal(meal);
        Control words = (Control)Content!;
        // A control can have only one parent, so the words must leave the button before they join
        // the panel.
        Content = null;
        StackPanel difficulty = new() { Orientation = Orientation.Horizontal, Spacing = 4, VerticalAlignment = VerticalAlignment.Bottom };
        if (isKnown)
        {
            // Draws a hat for every level up to Hard, and those above the dish's own level are
            // faint, so the scale can be read as well as the value.
            for (int i = 0; i <= (int)StadiumMeal.MealDifficulty.Hard; i++)
            {
                difficulty.Children.Add(new SceneView { Scene = "show.hat", Width = HatWidth, Opacity = i <= (int)meal.Difficulty ? 1 : Missing, VerticalAlignment = VerticalAlignment.Center });
            }
        }
        else
        {
            difficulty.Children.Add(new Icon { Kind = MaterialIconKind.HelpCircleOutline });
        }

        difficulty.Children.Add(new TextBlock
        {
            Text = isKnown ? texts.GetStringArray("chef_difficulties")[(int)meal.Difficulty] : texts.GetString("chef_challenge_unknown_hint"),
            Classes = { "small", "second" },
            Margin = new Thickness(4, 0, 0, 0),
            VerticalAlignment = VerticalAlignment.Center,
        });
        DockPanel.SetDock(words, Dock.Top);
        DockPanel.SetDock(difficulty, Dock.Bottom);
        // The text in the middle comes last, because a DockPanel gives its last child the space
        // that is left.
        Content = new DockPanel
        {
            Children =
            {
                words,
                difficulty,
                new TextBlock { Text = texts.GetString(isKnown ? "chef_challenge_known" : "chef_challenge_unknown", chef.FirstName), Classes = { "body", "second" }, Margin = new Thickness(0, 4, 0, 0) },
            },
        };
    }
}
