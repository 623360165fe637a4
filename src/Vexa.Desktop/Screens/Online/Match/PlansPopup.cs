using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What both teams will play, where one meets a team without a page of its own. The player may change his plays, or his mind.</summary>
public sealed class PlansPopup : QuestionPopup<bool>
{
    private const double BoardWidth = 280;
    private const double BoardHeight = 154;

    public PlansPopup(BasketballTeam own, BasketballTeam other)
        : base(false)
    {
        Title = other.ToString();
        DialogWidth = 2 * BoardWidth + 60;
        Content = new StackPanel
        {
            Orientation = Avalonia.Layout.Orientation.Horizontal,
            Spacing = 20,
            Margin = new Avalonia.Thickness(0, 8, 0, 0),
            Children = { CreateBoard(own, isOwn: true), CreateBoard(other, isOwn: false) },
        };
        AddButton(GetString("mp_live_shop_not_now"));
        AddButton(GetString("mp_tip_off"), () => Answer(true), isMain: true);
    }

    public new Task<bool> Show() => Ask();

    private static StackPanel CreateBoard(BasketballTeam team, bool isOwn)
    {
        PlanBoard board = new() { Width = BoardWidth, Height = BoardHeight };
        board.Show(team, isOwn);
        return new StackPanel { Spacing = 8, Children = { new TextBlock { Text = team.CityOrName(), Classes = { "body", "strong" } }, board } };
    }
}
