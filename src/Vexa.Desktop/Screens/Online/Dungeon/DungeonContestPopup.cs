/*
 * Asks which of two players goes into a dungeon's small contest. The step names both by their
 * places in the team's list, and each becomes a button with a portrait and the skill that counts.
 * A click answers with that player, which completes the task that Show returns. GetFace stands
 * apart from the question and draws the opponent's portrait.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Somebody in a room asks for a small contest, and the coach sends one of two. He may also come back later.</summary>
public sealed class DungeonContestPopup : QuestionPopup<BasketballPlayer?>
{
    private const double FaceHeight = 130;
    private const int AgeOfOpponent = 31;

    public DungeonContestPopup(DungeonStep step, BasketballTeam team)
        : base(null)
    {
        (Title, DialogWidth) = (GetStringArray("my_player_friends_actions")[(int)step.MiniGameType], 560);
        UniformGrid two = new() { Rows = 1, ColumnSpacing = 12 };
        // Both indexes must lie within the team's list, or the constructor throws.
        foreach (BasketballPlayer player in new[] { team.ListPlayers[step.MiniGameFirstPlayerIndex], team.ListPlayers[step.MiniGameSecondPlayerIndex] })
        {
            // A shooting contest shows the rating for threes, rounded to a whole number; the other
            // games show the overall rating.
            int skill = step.MiniGameType == DungeonStep.MiniGame.ShootingContest ? (int)Math.Round(player.GetTrainedRating3()) : player.GetTrainedRating();
            Button send = new()
            {
                Name = "Send" + two.Children.Count,
                Padding = new Thickness(12),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Center,
                Content = new StackPanel
                {
                    Spacing = 6,
                    Children =
                    {
                        new PictureView { Source = TeamUiUtils.GetPortrait(player, team), Height = FaceHeight, CornerRadius = new CornerRadius(8) },
                        new TextBlock { Classes = { "body", "strong" }, Text = player.Name, HorizontalAlignment = HorizontalAlignment.Center },
                        new TextBlock { Classes = { "figure" }, Text = Figures.Whole(skill), HorizontalAlignment = HorizontalAlignment.Center },
                    },
                },
            };
            // The content is a panel and not plain text, so a screen reader gets the name and the
            // figure from here.
            Avalonia.Automation.AutomationProperties.SetName(send, $"{player.Name}, {Figures.Whole(skill)}");
            send.Click += (_, _) => Answer(player);
            two.Children.Add(send);
        }

        Content = new StackPanel
        {
            Spacing = 14,
            Children =
            {
                new TextBlock { Classes = { "body", "second" }, Text = GetString(step.FlavorText), TextWrapping = Avalonia.Media.TextWrapping.Wrap },
                two,
            },
        };
        AddButton(GetString("cancel"));
    }

    /// <summary>Whoever challenges them has lived down there for a while, in whatever colours.</summary>
    public static Picture GetFace(CompactPlayer opponent)
    {
        // The opponent takes the gender of the run's own player data. Without such data the
        // portrait is that of a man.
        bool isWoman = DungeonEngine.GetInstance().GetDungeonPlayerData()?.Gender == SportsPlayer.GenderFemale;
        // The event id goes before the name as the person's identity; the name serves when there
        // is no id.
        return TeamUiUtils.GetPortrait(new Person(opponent.EventId ?? opponent.Name, isWoman, AgeOfOpponent, Role.Player), null, hasGround: true);
    }

    /// <summary>
    /// Hides the Show of the base, so it is reached only through a variable of this type.
    /// </summary>
    public new Task<BasketballPlayer?> Show() => Ask();
}
