using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>What was said between the coach and a player; the coach's own words stand at the right.</summary>
public sealed partial class PlayerTalkCell : CalvornComponent
{
    public PlayerTalkCell() => InitializeComponent();

    public void SetMessage(string text, BasketballTeam coachTeam, BasketballPlayer player, bool isFromCoach)
    {
        MessageText.Text = text;
        MessageAuthor.Text = isFromCoach ? coachTeam.coachName : string.IsNullOrEmpty(player.nickname) ? player.name : player.nickname;
        Face.IsVisible = !isFromCoach;
        if (!isFromCoach)
        {
            Face.SetPlayer(player, coachTeam);
        }

        Words.HorizontalAlignment = isFromCoach ? HorizontalAlignment.Right : HorizontalAlignment.Left;
        MessageAuthor.HorizontalAlignment = Words.HorizontalAlignment;
        Bubble.Classes.Set("own", isFromCoach);
    }
}
