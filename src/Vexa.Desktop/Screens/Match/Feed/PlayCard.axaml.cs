/*
 * Fills one card from a told play, hiding the clock and detail when their texts are empty.
 */
namespace Vexa.Desktop.Screens.Match;

/// <summary>The latest play, with the face of the player it is about.</summary>
public sealed partial class PlayCard : GameControl
{
    public PlayCard() => InitializeComponent();

    internal void Show(ToldPlay play)
    {
        Clock.Text = play.Clock;
        Clock.IsVisible = play.Clock.Length > 0;
        Ground.Classes.Set("horn", play.Team is null);
        // When SetPlayer answers false, the team's emblem stands in for the face; a play without a
        // team has no emblem either.
        if (!Portrait.SetPlayer(play.Player, play.Team) && play.Emblem is { } emblem)
        {
            Portrait.IsVisible = true;
            Portrait.SetDefaultAvatar(emblem);
        }

        Headline.Text = play.Headline;
        Detail.Text = play.Detail;
        Detail.IsVisible = play.Detail.Length > 0;
        Score.Text = play.Score;
    }
}
